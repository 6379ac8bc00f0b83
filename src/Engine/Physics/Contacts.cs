/*
 * Keeps the colliders that are on in one list and their world bounds in another at the same
 * indexes, and turns movement into enter and exit calls. A change only marks a collider; it is
 * measured when a step, a ray or a search for solids next needs it. A step stretches the bounds of
 * what moved over the way it came, looks for pairs around each mover, puts the bounds back and
 * drops pairs not found again. Notices are told last, when the loops over the lists are done, so
 * listeners may switch colliders.
 */
using System.Numerics;
using System.Runtime.InteropServices;

namespace LarderLane.Engine;

/// <summary>
/// All colliders that are on. Finds out which of them meet, and answers rays and moves. A street has about a thousand boxes and
/// a handful of movers, so a look through one flat list of bounds beats every cleverer order.
/// </summary>
public sealed class Contacts
{
    const float LongestWay = 60;            // what is further away was put there and has not travelled
    const float Reach = 0.05f;              // bodies that rest against each other touch

    /// <summary>
    /// Colliders on these layers take no part in meetings and stop no moves; a ray still finds them
    /// if its mask asks for them.
    /// </summary>
    static readonly int raysOnly = Layers.Mask(Layers.UI, Layers.Hud3D, Layers.Hud2D, Layers.PopupUI, Layers.PopupModels);

    /// <summary>
    /// Step is the last step in which the pair was found; an older number means that the two have
    /// parted.
    /// </summary>
    readonly record struct Touch(Collider Mover, Collider Other, int Step);
    readonly record struct Notice(Collider Mover, Collider Other, bool Enter, float Along);

    /// <summary>
    /// _changed waits to be measured, _moved has been measured since the last step, and _movers are
    /// those that look for contacts.
    /// </summary>
    readonly List<Collider> _all = [], _changed = [], _moved = [], _movers = [];
    readonly List<Bounds> _bounds = [];     // of _all, in the same order
    readonly List<Touch> _touching = [];
    readonly List<Notice> _notices = [];
    readonly List<RayHit> _hits = [];
    int _step, _nextId;

    // ---- who is there

    internal void Add(Collider collider)
    {
        if (collider.IsOn) return;
        collider.IsOn = true;
        collider.Index = _all.Count;
        // Unlike Index, which changes when others are removed, Id stays while the collider is on
        // and tells which of two was added first.
        collider.Id = _nextId++;
        var runner = collider.GetInParents<MotionController>();
        collider.Body = runner?.Object ?? collider.Object;
        collider.Finds = runner != null;
        collider.Transform.CarriesColliders = true;
        _all.Add(collider);
        // Only keeps the place; marking the collider below makes Refresh fill it in before the
        // bounds are read.
        _bounds.Add(default);
        if (collider.Finds) _movers.Add(collider);
        collider.IsFresh = true;
        MarkChanged(collider);
    }

    /// <summary>What is switched off parts from all others without a word.</summary>
    internal void Remove(Collider collider)
    {
        if (!collider.IsOn) return;
        int at = collider.Index;
        // The last collider fills the gap, which spares moving the rest. Its Index and its bounds
        // must move along, or the two lists would no longer match.
        _all[at] = _all[^1];
        _all[at].Index = at;
        _bounds[at] = _bounds[^1];
        _all.RemoveAt(_all.Count - 1);
        _bounds.RemoveAt(_bounds.Count - 1);
        _movers.Remove(collider);
        if (collider.IsChanged) _changed.Remove(collider);
        if (collider.HasMoved) _moved.Remove(collider);
        collider.IsOn = collider.IsChanged = collider.HasMoved = false;
        for (int i = _touching.Count - 1; i >= 0; i--)
            if (_touching[i].Mover == collider || _touching[i].Other == collider) _touching.RemoveAt(i);
    }

    internal void MarkChanged(Collider collider)
    {
        if (collider.IsChanged) return;
        collider.IsChanged = true;
        _changed.Add(collider);
    }

    /// <summary>Called by a transform that carries colliders when its place in the world has changed.</summary>
    internal void MarkChanged(SceneObject moved)
    {
        foreach (var component in moved.ComponentList)
            if (component is Collider { IsOn: true } collider) MarkChanged(collider);
    }

    /// <summary>
    /// Being fresh gives a collider no way in the next step, so it meets nothing that lies between
    /// the old place and the new. Children are carried along and need the same.
    /// </summary>
    internal void Teleported(SceneObject moved)
    {
        foreach (var component in moved.ComponentList)
            if (component is Collider { IsOn: true } collider)
            {
                collider.IsFresh = true;
                MarkChanged(collider);
            }
        foreach (var child in moved.ChildList) Teleported(child);
    }

    /// <summary>
    /// Must run before forms or bounds are used. Several changes between two steps may measure a
    /// collider more than once, but HasMoved puts it into _moved only once.
    /// </summary>
    void Refresh()
    {
        foreach (var collider in _changed)
        {
            collider.IsChanged = false;
            collider.Remeasure();
            _bounds[collider.Index] = collider.Shape.Bounds;
            if (collider.HasMoved) continue;
            collider.HasMoved = true;
            _moved.Add(collider);
        }
        _changed.Clear();
    }

    // ---- meeting and parting

    internal void Step()
    {
        Refresh();
        _step++;
        foreach (var collider in _moved)
        {
            var way = collider.IsFresh ? default : collider.Shape.Center - collider.Before;
            collider.Way = way.LengthSquared() > LongestWay * LongestWay ? default : way;
            var now = _bounds[collider.Index];
            // Covers the old place as well as the new, so that fast things are not missed: after a
            // way of 3 along x the box reaches 3 further back.
            _bounds[collider.Index] = now.With(new Bounds(now.Min - collider.Way, now.Max - collider.Way));
        }

        foreach (var mover in _movers)
            if (Takes(mover)) FindContacts(mover);

        // Ends the sweep: later rays must see the true bounds, and the next way is measured from
        // this place.
        foreach (var collider in _moved)
        {
            collider.HasMoved = collider.IsFresh = false;
            collider.Before = collider.Shape.Center;
            collider.Way = default;
            _bounds[collider.Index] = collider.Shape.Bounds;
        }
        _moved.Clear();

        for (int i = _touching.Count - 1; i >= 0; i--)
        {
            if (_touching[i].Step == _step) continue;
            var (mover, other, _) = _touching[i];
            _touching.RemoveAt(i);
            // Negative infinity sorts partings ahead of the meetings of the same step, although
            // they are found later.
            if (Takes(mover) && Takes(other)) Announce(new(mover, other, false, float.NegativeInfinity));
        }
        Tell();
    }

    void FindContacts(Collider mover)
    {
        var around = Wider(_bounds[mover.Index], Reach);
        var bounds = CollectionsMarshal.AsSpan(_bounds);
        for (int i = 0; i < bounds.Length; i++)
        {
            if (!bounds[i].Overlaps(around)) continue;
            var other = _all[i];
            if (other.Body == mover.Body || !(mover.IsTrigger || other.IsTrigger) || !Takes(other)) continue;
            // Two movers would otherwise find each other twice. The one added first keeps the
            // pair, so Find needs to look for it in one order only.
            if (other.Finds && other.Id < mover.Id) continue;                   // it has found this one
            int known = Find(mover, other);
            var way = known < 0 ? mover.Way - other.Way : default;              // who has met only needs to be there still
            if (!mover.Shape.Meets(other.Shape, way, Reach)) continue;
            var touch = new Touch(mover, other, _step);
            if (known >= 0)
            {
                _touching[known] = touch;
                continue;
            }
            _touching.Add(touch);
            var apart = bounds[i].Center - mover.Shape.Center;
            Announce(new(mover, other, true,
                way == default ? 0 : (Vector3.Dot(apart, way) - Vector3.Dot(bounds[i].Size / 2, Vector3.Abs(way))) / way.Length()));
        }
    }

    int Find(Collider mover, Collider other)
    {
        for (int i = 0; i < _touching.Count; i++)
            if (_touching[i].Mover == mover && _touching[i].Other == other) return i;
        return -1;
    }

    static bool Takes(Collider collider) =>
        (1 << collider.Object.Layer & raysOnly) == 0 && !collider.IsNothing && collider is not MotionController { DetectCollisions: false };

    static Bounds Wider(in Bounds bounds, float by) => new(bounds.Min - new Vector3(by), bounds.Max + new Vector3(by));

    /// <summary>Keeps the notices in the order in which a mover came past.</summary>
    void Announce(in Notice notice)
    {
        int at = _notices.Count;
        while (at > 0 && _notices[at - 1].Along > notice.Along) at--;
        _notices.Insert(at, notice);
    }

    /// <summary>
    /// A listener may switch off a collider whose notice is still waiting, so both are checked
    /// again for each notice.
    /// </summary>
    void Tell()
    {
        for (int i = 0; i < _notices.Count; i++)
        {
            var (mover, other, enter, _) = _notices[i];
            if (!mover.IsOn || !other.IsOn) continue;                   // an earlier call has switched one off
            Tell(mover, other, enter);
            Tell(other, mover, enter);
        }
        _notices.Clear();
    }

    static void Tell(Collider whom, Collider about, bool enter)
    {
        var listeners = whom.Object.ComponentList;
        for (int i = 0; i < listeners.Count; i++)
        {
            var listener = listeners[i];
            // Catching for each listener lets the others still hear of it when one fails.
            try
            {
                if (enter) listener.OnTriggerEnter(about);
                else listener.OnTriggerExit(about);
            }
            catch (Exception exception) { World.Current.Report(exception, listener); }
        }
    }

    // ---- rays and moves

    internal bool Raycast(Vector3 origin, Vector3 direction, float distance, out RayHit hit, int layerMask, bool triggersToo)
    {
        _hits.Clear();
        RaycastAll(origin, direction, distance, _hits, layerMask, triggersToo);
        hit = _hits.Count > 0 ? _hits[0] : default;
        return _hits.Count > 0;
    }

    /// <summary>
    /// Fills the list anew, nearest hit first. A zero direction has no way to go and leaves it
    /// empty.
    /// </summary>
    internal void RaycastAll(Vector3 origin, Vector3 direction, float distance, List<RayHit> into, int layerMask, bool triggersToo)
    {
        Refresh();
        into.Clear();
        if (direction == default) return;
        var way = Vector3.Normalize(direction) * distance;
        var point = new Shape { Center = origin };
        var along = new Bounds(Vector3.Min(origin, origin + way), Vector3.Max(origin, origin + way));
        for (int i = 0; i < _all.Count; i++)
        {
            if (!_bounds[i].Overlaps(along)) continue;
            var collider = _all[i];
            if (collider.IsTrigger && !triggersToo || (1 << collider.Object.Layer & layerMask) == 0 || collider.IsNothing) continue;
            // A collider that the ray already starts in does not count as hit.
            if (point.Distance(collider.Shape, out _) <= 0) continue;
            // The cast answers with a share of the way, and 1 or more is a miss: 0.25 of a
            // distance of 20 is a hit at 5.
            float share = point.Cast(way, collider.Shape, 0, out var normal);
            if (share >= 1) continue;
            var hit = new RayHit(collider, origin + way * share, normal, distance * share);
            int at = into.Count;
            while (at > 0 && into[at - 1].Distance > hit.Distance) at--;
            into.Insert(at, hit);
        }
    }

    /// <summary>The solids that a body may run into within some bounds.</summary>
    internal void FindSolids(in Bounds within, SceneObject body, List<Shape> into)
    {
        Refresh();
        into.Clear();
        var bounds = CollectionsMarshal.AsSpan(_bounds);
        for (int i = 0; i < bounds.Length; i++)
        {
            if (!bounds[i].Overlaps(within)) continue;
            var collider = _all[i];
            // Leaves out triggers and the body's own colliders, which would otherwise block its
            // every move.
            if (!collider.IsTrigger && collider.Body != body && Takes(collider)) into.Add(collider.Shape);
        }
    }
}
