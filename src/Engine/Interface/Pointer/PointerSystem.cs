using System.Numerics;

namespace LarderLane.Engine;

/// <summary>Turns touches into events of the objects below them.</summary>
sealed class PointerSystem(InterfaceSystem system)
{
    /// <summary>A finger that moved less than this, in world units, still taps.</summary>
    const float TapReach = 7;
    const int Mouse = 0;

    /// <summary>Two clicks that come faster on one place are one double click.</summary>
    const double DoubleClickSeconds = 0.4;

    readonly Dictionary<int, PointerEvent> _pointers = [];
    Vector2 _hover = new(float.NaN);

    public void Step()
    {
        for (int i = 0; i < Input.Touches.Count; i++)
        {
            var touch = Input.Touches[i];
            var e = Pointer(touch.Id);
            MoveTo(e, touch.Position);
            switch (touch.Phase)
            {
                case TouchPhase.Began: Press(e); break;
                case TouchPhase.Moved: Drag(e); break;
                case TouchPhase.Ended: Release(e, true); break;
                case TouchPhase.Cancelled: Release(e, false); break;
            }
        }
        if (Input.Touches.Count == 0 && Input.PointerPosition != _hover) Look(Pointer(Mouse), Input.PointerPosition);
        _hover = Input.PointerPosition;
        if (Input.Wheel != 0)
        {
            var e = Pointer(Mouse);
            // beside the column lies nothing to scroll, and no player aims with the wheel
            var place = Input.PointerPosition;
            MoveTo(e, place.X >= 0 && place.X < Picture.Width ? place : place with { X = Picture.Width / 2 });
            for (var at = e.Over; at != null; at = at.Parent)
                if (at.Get<IPointerScroll>() is { } receiver)
                {
                    receiver.OnPointerScroll(e, Input.Wheel);
                    break;
                }
        }
    }

    public bool Tap(SceneObject target)
    {
        var middle = target.Transform is RectTransform rect ? rect.ToWorld(new(rect.Rect.Center, 0)) : target.Position;
        var e = new PointerEvent { Id = -1 };
        MoveTo(e, InterfaceSystem.ToScreen(middle));
        var wanted = Receiver<IPointerClick>(target);
        if (wanted == null || wanted != Receiver<IPointerClick>(e.Over)) return false;
        Press(e);
        Release(e, true);
        return true;
    }

    PointerEvent Pointer(int id) => _pointers.TryGetValue(id, out var known) ? known : _pointers[id] = new PointerEvent { Id = id };

    void Look(PointerEvent e, Vector2 pixel)
    {
        MoveTo(e, pixel);
        ChangeEntered(e, e.Over);
    }

    void MoveTo(PointerEvent e, Vector2 pixel)
    {
        var position = InterfaceSystem.FromScreen(pixel);
        e.Delta = position - e.Position;
        e.Position = position;
        e.ScreenPosition = pixel;
        e.Over = system.TopmostAt(position);
    }

    void Press(PointerEvent e)
    {
        e.PressPosition = e.Position;
        e.Delta = Vector3.Zero;
        e.Pressed = e.Over;
        e.Dragged = null;
        e.DragDecided = false;
        if (system.Focus is { } field && Receiver<IPointerClick>(e.Over) != field.Object) field.Unfocus();
        ChangeEntered(e, e.Over);
        e.ClickReceiver = Receiver<IPointerClick>(e.Over);
        e.DownReceiver = Receiver<IPointerDown>(e.Over);
        if (IsStray(e)) e.ClickReceiver = e.DownReceiver = null;
        else (e.LastClicked, e.LastPress, e.LastPressTime) = (e.ClickReceiver, e.Position, Time.RealNow);
        for (var at = e.Over; at != null; at = at.Parent)
            if (at.Get<ScrollView>()?.Hold() == true) e.ClickReceiver = e.DownReceiver = null;
        Send<IPointerDown>(e.DownReceiver, e, static (c, e) => c.OnPointerDown(e));
    }

    /// <summary>A double click belongs to one thing: its second half must not buy what the first one has just opened.</summary>
    static bool IsStray(PointerEvent e) => e.LastClicked != null && e.LastClicked != e.ClickReceiver
        && Time.RealNow - e.LastPressTime < DoubleClickSeconds && Vector3.Distance(e.Position, e.LastPress) < TapReach;

    void Drag(PointerEvent e)
    {
        ChangeEntered(e, e.Over);
        if (!e.DragDecided && Vector3.Distance(e.Position, e.PressPosition) > TapReach) BeginDrag(e);
        if (e.Dragged != null) Send<IDrag>(e.Dragged, e, static (c, e) => c.OnDrag(e));
    }

    void BeginDrag(PointerEvent e)
    {
        e.DragDecided = true;
        for (var at = e.Pressed; at != null && e.Dragged == null; at = at.Parent)
            if ((Takes<IDrag>(at) || Takes<IDragBegin>(at)) && (at.Get<IDragFilter>()?.WantsDrag(e) ?? true)) e.Dragged = at;
        if (e.Dragged == null) return;
        // what is dragged away from under the finger is no longer being pressed
        if (e.ClickReceiver != e.Dragged)
        {
            Let(e);
            e.ClickReceiver = null;
        }
        Send<IDragBegin>(e.Dragged, e, static (c, e) => c.OnDragBegin(e));
    }

    void Release(PointerEvent e, bool clicks)
    {
        Let(e);
        var (click, dragged) = (e.ClickReceiver, e.Dragged);
        (e.ClickReceiver, e.Dragged) = (null, null);
        if (clicks && click != null && click == Receiver<IPointerClick>(e.Over)) Send<IPointerClick>(click, e, static (c, e) => c.OnPointerClick(e));
        Send<IDragEnd>(dragged, e, static (c, e) => c.OnDragEnd(e));
        e.Pressed = null;
        if (e.Id != Mouse) ChangeEntered(e, null);
    }

    static void Let(PointerEvent e)
    {
        // Whoever took the press hears of its end, else whoever is there.
        Send<IPointerUp>(e.DownReceiver ?? Receiver<IPointerUp>(e.Pressed), e, static (c, e) => c.OnPointerUp(e));
        e.DownReceiver = null;
    }

    static void ChangeEntered(PointerEvent e, SceneObject? over)
    {
        var entered = e.Entered;
        if ((entered.Count > 0 ? entered[0] : null) == over) return;
        for (int i = entered.Count - 1; i >= 0; i--)
        {
            var left = entered[i];
            if (IsAbove(left, over)) continue;
            entered.RemoveAt(i);
            Send<IPointerExit>(left, e, static (c, e) => c.OnPointerExit(e));
        }
        int known = entered.Count;
        for (var at = over; at != null; at = at.Parent)
        {
            if (known > 0 && entered.Contains(at)) break;
            entered.Insert(entered.Count - known, at);
            Send<IPointerEnter>(at, e, static (c, e) => c.OnPointerEnter(e));
        }
    }

    static bool IsAbove(SceneObject target, SceneObject? over)
    {
        for (; over != null; over = over.Parent)
            if (over == target) return true;
        return false;
    }

    static bool Takes<T>(SceneObject at) where T : class
    {
        foreach (var component in at.ComponentList)
            if (component is T && component.Enabled) return true;
        return false;
    }

    static SceneObject? Receiver<T>(SceneObject? from) where T : class
    {
        for (; from != null; from = from.Parent)
            if (Takes<T>(from)) return from;
        return null;
    }

    static void Send<T>(SceneObject? to, PointerEvent e, Action<T, PointerEvent> call) where T : class
    {
        if (to is not { IsActiveInHierarchy: true }) return;
        for (int i = 0; i < to.ComponentList.Count; i++)
        {
            if (to.ComponentList[i] is not T receiver || !to.ComponentList[i].Enabled) continue;
            try { call(receiver, e); }
            catch (Exception fault) { World.Current.Report(fault, receiver as Component); }
        }
    }
}
