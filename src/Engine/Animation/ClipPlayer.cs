namespace LarderLane.Engine;

/// <summary>
/// Plays clips by name on the bones and objects below it. Clips on one layer fade into each other, higher layers lie over lower ones.
/// With nothing playing the last pose stays.
/// </summary>
public sealed class ClipPlayer : Component, IAnimated
{
    const float UsualFade = 0.3f;
    const string QueuedEnding = " - Queued Clone";

    readonly record struct Queued(ClipState State, float Fade);

    readonly List<ClipState> _states = [], _playing = [], _now = [];
    readonly List<Queued> _queue = [];
    [NotCopied] List<ClipState>? _spareCopies;
    [NotCopied] Rig? _rig;
    bool _hasPosed;

    /// <summary>The clip that plays whenever the object is switched on; it is added by itself.</summary>
    public Clip? DefaultClip { get; set; }
    public bool PlaysDefault { get; set; } = true;

    /// <summary>Goes on while the game's time stands still.</summary>
    public bool RealTime { get; set; }

    /// <summary>
    /// For figures that are often interrupted: instead of mixing two clips during a fade, the bones go over to the new one from where
    /// they are, and take at least this many seconds. So no leg jumps in a quick move, and nobody comes out of a somersault both ways.
    /// A move that is asked for again begins again.
    /// </summary>
    public float CatchUp { get; set; }

    /// <summary>All clips with their names, in the order in which they were added.</summary>
    public IReadOnlyList<ClipState> States => _states;

    /// <summary>The clips as a plan; each is added under its own name.</summary>
    public IEnumerable<Clip> Clips { init { foreach (var clip in value) AddClip(clip); } }

    public bool IsPlaying => _playing.Count > 0;

    public ClipState? this[string name]
    {
        get
        {
            foreach (var state in _states)
                if (state.Name == name) return state;
            return null;
        }
    }

    public bool HasClip(string name) => this[name] != null;
    public Clip? GetClip(string name) => this[name]?.Clip;
    public bool IsPlayingClip(string name) => this[name] is { Enabled: true } || Copy(name) is { Enabled: true };

    /// <summary>Adds a clip under a name. The same clip may be there already; another one of that name is replaced.</summary>
    public ClipState AddClip(Clip clip, string? name = null)
    {
        name ??= clip.Name;
        if (this[name] is { } known)
        {
            if (known.Clip == clip) return known;
            RemoveClip(name);
        }
        var state = new ClipState(this, clip, name);
        _states.Add(state);
        return state;
    }

    public void RemoveClip(string name)
    {
        if (this[name] is not { } state) return;
        state.Enabled = false;
        _states.Remove(state);
        _queue.RemoveAll(q => q.State.Clip == state.Clip);
    }

    // ---- playing

    /// <summary>Plays a clip at once and stops all others on its layer. One that plays already goes on where it is.</summary>
    public bool Play(string name) => CrossFade(name, 0);

    /// <summary>Fades a clip in and all others on its layer out.</summary>
    public bool CrossFade(string name, float seconds = UsualFade)
    {
        if (this[name] is not { } state) return Missing(name);
        DropQueue(state.Layer);
        Begin(state, seconds);
        return true;
    }

    /// <summary>Fades a clip in once those on its layer have ended; behind a loop at its next turn.</summary>
    public bool CrossFadeQueued(string name, float seconds = UsualFade)
    {
        if (this[name] is not { } state) return Missing(name);
        var copy = CopyOf(state);
        (copy.Speed, copy.Layer, copy.WrapMode, copy.Weight) = (state.Speed, state.Layer, state.WrapMode, state.Weight);
        _states.Add(copy);
        _queue.Add(new(copy, seconds));
        return true;
    }

    /// <summary>Runs queue the same few clips again and again: a copy that has played is used once more.</summary>
    ClipState CopyOf(ClipState state)
    {
        for (int i = 0; _spareCopies != null && i < _spareCopies.Count; i++)
        {
            var spare = _spareCopies[i];
            if (spare.Clip != state.Clip || spare.MixingTransforms.Count + state.MixingTransforms.Count > 0) continue;
            _spareCopies.RemoveAt(i);
            spare.Time = 0;
            return spare;
        }
        var copy = new ClipState(this, state.Clip, state.Name + QueuedEnding) { IsQueuedCopy = true };
        copy.MixingTransforms.AddRange(state.MixingTransforms);
        return copy;
    }

    void Forget(int copy)
    {
        (_spareCopies ??= []).Add(_states[copy]);
        _states.RemoveAt(copy);
    }

    /// <summary>Stops everything; the pose stays as it is.</summary>
    public void Stop()
    {
        DropQueue(null);
        for (int i = _playing.Count - 1; i >= 0; i--) _playing[i].Rewind();
    }

    public void Stop(string name)
    {
        this[name]?.Rewind();
        Copy(name)?.Rewind();
    }

    /// <summary>Poses the bones and objects as the clips are now.</summary>
    public void Sample()
    {
        if (_playing.Count == 0) return;
        if (_rig == null || _rig.IsStale) Rebind();
        for (int first = 0, next; first < _playing.Count; first = next)
        {
            float whole = 0, sum = 0;
            for (next = first; next < _playing.Count && _playing[next].Layer == _playing[first].Layer; next++) whole += ShareOf(_playing[next]);
            for (int i = first; i < next; i++)
            {
                var state = _playing[i];
                float weight = ShareOf(state);
                if (weight <= 0) continue;
                var targets = state.Targets ??= new(state.Clip, Object, _rig!, state.MixingTransforms);
                _rig!.Mix(state.Clip, targets.Bones, state.ClipTime, weight);
                sum += weight;
                targets.Apply(state.ClipTime, sum <= weight ? MathF.Min(1, whole) : weight / sum);
            }
            _rig!.EndLayer();
        }
        _rig!.Apply();
        _hasPosed = true;
    }

    float ShareOf(ClipState state) => CatchUp <= 0 ? state.Weight * state.Fade : state.IsFadingOut ? 0 : state.Weight;

    /// <summary>Looks the bones and objects up again. To be called after objects below were exchanged.</summary>
    public void Rebind()
    {
        _rig = new Rig(Object);
        _spareCopies = null;
        foreach (var state in _states) state.Targets = null;
    }

    // ---- inner workings

    protected internal override void OnEnable()
    {
        World.Current.Animations.Add(this);
        if (DefaultClip == null) return;
        var state = AddClip(DefaultClip);
        if (PlaysDefault && !IsPlaying) Play(state.Name);
    }

    protected internal override void OnDisable() => World.Current.Animations.Remove(this);

    void IAnimated.Animate(float seconds)
    {
        if (seconds <= 0)
        {
            if (!_hasPosed) Sample();
            return;
        }
        foreach (var state in _playing) state.Advance(seconds);
        _rig?.Advance(seconds);
        Sample();
        _now.AddRange(_playing);                                                // events may play and stop others
        foreach (var state in _now)
        {
            if (!state.Enabled) continue;
            state.Clip.CallEvents(Object, state.Way.From, state.Way.To, state.WrapMode, state.IsNew);
            state.IsNew = false;
            if (state.WrapMode == WrapMode.Once && state.IsOver || state is { IsFadingOut: true, Fade: <= 0 }) state.Rewind();
        }
        _now.Clear();
        PlayNextInQueue();
        if (_states.Count > 0 && _states[^1] is { IsQueuedCopy: true }) DropFinishedCopies();
    }

    void Begin(ClipState state, float fade)
    {
        bool fadesIn = fade > 0 && _hasPosed;
        if (CatchUp > 0 && _hasPosed) _rig?.CatchUp(MathF.Max(CatchUp, fade));
        if (!state.Enabled)
        {
            state.Enabled = true;
            if (fadesIn) state.Fade = 0;
        }
        else if ((state.IsFadingOut || CatchUp > 0) && state.WrapMode == WrapMode.Once) state.Time = 0;
        if (fadesIn) state.FadeSpeed = (1 - state.Fade) / fade;
        else (state.Fade, state.FadeSpeed) = (1, 0);
        for (int i = _playing.Count - 1; i >= 0; i--)
        {
            var other = _playing[i];
            if (other == state || other.Layer != state.Layer) continue;
            if (fade > 0) other.FadeSpeed = -MathF.Max(other.Fade, 0.01f) / fade;
            else other.Rewind();
        }
    }

    /// <summary>Keeps the playing clips sorted by layer; among equals the newest is the last.</summary>
    internal void Switched(ClipState state)
    {
        _playing.Remove(state);
        if (!state.Enabled) return;
        if (!_states.Contains(state)) _states.Add(state);
        int at = _playing.Count;
        while (at > 0 && _playing[at - 1].Layer > state.Layer) at--;
        _playing.Insert(at, state);
    }

    void PlayNextInQueue()
    {
        for (int i = 0; i < _queue.Count; i++)
        {
            var (state, fade) = _queue[i];
            if (IsBusy(state.Layer) || IsBehindAnother(i)) continue;
            _queue.RemoveAt(i--);
            Begin(state, fade);
        }
    }

    bool IsBehindAnother(int place)
    {
        for (int i = 0; i < place; i++)
            if (_queue[i].State.Layer == _queue[place].State.Layer) return true;
        return false;
    }

    bool IsBusy(int layer)
    {
        foreach (var state in _playing)
            if (state.Layer == layer && !state.IsFadingOut && !state.HasTurned && !state.IsOver) return true;
        return false;
    }

    void DropQueue(int? layer)
    {
        for (int i = _queue.Count - 1; i >= 0; i--)
        {
            if (layer != null && _queue[i].State.Layer != layer) continue;
            Forget(_states.IndexOf(_queue[i].State));
            _queue.RemoveAt(i);
        }
    }

    void DropFinishedCopies()
    {
        for (int i = _states.Count - 1; i >= 0; i--)
            if (_states[i] is { IsQueuedCopy: true, Enabled: false } copy && !IsQueued(copy)) Forget(i);
    }

    bool IsQueued(ClipState state)
    {
        foreach (var queued in _queue)
            if (queued.State == state) return true;
        return false;
    }

    ClipState? Copy(string name)
    {
        foreach (var state in _playing)
            if (state.IsQueuedCopy && state.Name.Length == name.Length + QueuedEnding.Length
                && state.Name.StartsWith(name, StringComparison.Ordinal)) return state;
        return null;
    }

    bool Missing(string name)
    {
        Log.Write($"{Object.Path} has no clip \"{name}\".");
        return false;
    }
}
