using System.Numerics;

namespace LarderLane.Engine;

/// <summary>A window on something larger, moved by dragging and by the wheel. Put a <see cref="ClipMask"/> beside it.</summary>
public class ScrollView : InterfacePart, IDragFilter, IDragBegin, IDrag, IDragEnd, IPointerScroll
{
    const float WheelStep = 110;            // canvas units for each notch
    const float SpeedLeftAfterSecond = 0.1f;
    const float SlowestSpeed = 8;

    Vector2 _dragPlace, _speed, _glide, _pull;
    bool _isDragged;

    /// <summary>What moves; a child of this object.</summary>
    public RectTransform? Content { get; set; }
    public bool Horizontal { get; set; }
    public bool Vertical { get; set; } = true;

    /// <summary>Goes on for a while after a throw.</summary>
    public bool Inertia { get; set; } = true;

    /// <summary>Can be pulled a little beyond its ends and comes back.</summary>
    public bool Elastic { get; set; } = true;

    /// <summary>Canvas units a second.</summary>

    /// <summary>Called with the normalized position after every move.</summary>
    public Action<Vector2>? Moved { get; set; }

    /// <summary>From (0, 0), left and bottom, to (1, 1), right and top. Values beyond can be set; an elastic view then comes back.</summary>
    public Vector2 NormalizedPosition
    {
        get
        {
            if (Content == null) return new(0, 1);
            Vector2 low = Area.Min, hidden = Area.Size - Rect.Size, view = Rect.Rect.Min;
            return new(hidden.X > 0 ? (view.X - low.X) / hidden.X : 0, hidden.Y > 0 ? (view.Y - low.Y) / hidden.Y : 1);
        }
        set
        {
            if (Content == null) return;
            Vector2 hidden = Vector2.Max(Area.Size - Rect.Size, Vector2.Zero), view = Rect.Rect.Min;
            var wanted = view - value * hidden - Area.Min;
            MoveBy(new(hidden.X > 0 ? wanted.X : 0, hidden.Y > 0 ? wanted.Y : 0));
        }
    }

    public float HorizontalPosition { get => NormalizedPosition.X; set => NormalizedPosition = new(value, NormalizedPosition.Y); }
    public float VerticalPosition { get => NormalizedPosition.Y; set => NormalizedPosition = new(NormalizedPosition.X, value); }

    /// <summary>Moves the content by canvas units, not beyond its ends.</summary>
    public void ScrollBy(Vector2 offset)
    {
        MoveBy(offset);
        // more than once, because rows that come into view may turn out to have another height
        for (int i = 0; i < 4 && Beyond() is var beyond && beyond != default; i++) MoveBy(-beyond);
    }

    /// <summary>Glides until a part of the content is in view.</summary>
    public void Reveal(RectTransform part, bool atOnce = false)
    {
        if (Content == null) return;
        var rect = part.Rect;
        Vector3 a = Transform.ToLocal(part.ToWorld(new(rect.Min, 0))), b = Transform.ToLocal(part.ToWorld(new(rect.Max, 0)));
        Rect view = Rect.Rect;
        var way = new Vector2(Way(a.X, b.X, view.X, view.X + view.Width), Way(a.Y, b.Y, view.Y, view.Y + view.Height));
        _speed = default;
        if (atOnce) ScrollBy(way);
        else _glide = way;

        static float Way(float low, float high, float from, float to) => low < from ? from - low : high > to ? Math.Max(to - high, from - low) : 0;
    }

    public void Stop() => _speed = _glide = default;

    // ---- what lists do differently

    /// <summary>The content's rectangle in this object's space.</summary>
    private protected virtual Rect Area
    {
        get
        {
            var (rect, scale, at) = (Content!.Rect, Content.LocalScale, Content.LocalPosition);
            return new(at.X + rect.X * scale.X, at.Y + rect.Y * scale.Y, rect.Width * scale.X, rect.Height * scale.Y);
        }
    }

    private protected virtual void OnMoved() { }

    // ---- pointer

    public virtual bool WantsDrag(PointerEvent e)
    {
        var way = e.Position - e.PressPosition;
        return IsActiveAndEnabled && (MathF.Abs(way.X) > MathF.Abs(way.Y) ? Horizontal : Vertical);
    }

    /// <summary>A touch stops what is still moving. True when it was fast: then the touch meant nothing else.</summary>
    internal bool Hold()
    {
        bool wasFast = _speed.Length() > 200;
        Stop();
        return wasFast;
    }

    public void OnDragBegin(PointerEvent e)
    {
        if (Content == null) return;
        _isDragged = true;
        Stop();
        _pull = default;
        _dragPlace = ToUnits(e.Position);
    }

    public void OnDrag(PointerEvent e)
    {
        if (!_isDragged) return;
        var at = ToUnits(e.Position);
        var way = Allowed(at - _dragPlace);
        _dragPlace = at;
        _pull += way;
        if (!Elastic)
        {
            ScrollBy(way);
            return;
        }
        // pulled beyond an end it follows less and less
        Vector2 beyond = Beyond(), size = Rect.Size;
        MoveBy(new(Follow(way.X, beyond.X, size.X), Follow(way.Y, beyond.Y, size.Y)));

        static float Follow(float way, float beyond, float size) =>
            beyond == 0 || MathF.Sign(way) != MathF.Sign(beyond) ? way : way * MathF.Max(0, 0.55f - MathF.Abs(beyond) / size);
    }

    public void OnDragEnd(PointerEvent e)
    {
        _isDragged = false;
        if (!Inertia) _speed = default;
    }

    public void OnPointerScroll(PointerEvent e, float notches)
    {
        var way = Vertical ? new Vector2(0, -notches * WheelStep) : new(notches * WheelStep, 0);
        _speed = default;
        _glide = Allowed(_glide + way);
    }

    Vector2 ToUnits(Vector3 world)
    {
        var local = Transform.ToLocal(world);
        return new(local.X, local.Y);
    }

    Vector2 Allowed(Vector2 way) => new(Horizontal ? way.X : 0, Vertical ? way.Y : 0);

    // ---- moving

    protected internal override void OnEnable()
    {
        _isDragged = false;
        Stop();
        base.OnEnable();
    }

    protected internal override void LateUpdate()
    {
        float seconds = Time.UnscaledDelta;
        if (Content == null || seconds <= 0) return;
        if (_isDragged)
        {
            // the speed of the last moments is that of the throw
            _speed = Vector2.Lerp(_speed, _pull / seconds, Math.Min(1, seconds * 14));
            _pull = default;
            return;
        }
        if (_glide != default)
        {
            var step = _glide * Math.Min(1, seconds * 14);
            _glide -= step;
            if (_glide.Length() < 0.5f) (step, _glide) = (step + _glide, default);
            ScrollBy(step);
        }
        var beyond = Beyond();
        if (_speed == default && beyond == default) return;
        if (!Elastic && beyond != default)
        {
            MoveBy(-beyond);
            _speed = default;
            return;
        }
        MoveBy(new(Settle(ref _speed.X, beyond.X, seconds), Settle(ref _speed.Y, beyond.Y, seconds)));
    }

    static float Settle(ref float speed, float beyond, float seconds)
    {
        if (beyond != 0)
        {
            float next = Maths.SmoothDamp(beyond, 0, ref speed, 0.09f, seconds);
            if (MathF.Abs(next) < 0.2f) (next, speed) = (0, 0);
            return next - beyond;
        }
        speed *= MathF.Pow(SpeedLeftAfterSecond, seconds);
        if (MathF.Abs(speed) < SlowestSpeed) speed = 0;
        return speed * seconds;
    }

    /// <summary>How far the content stands beyond where it belongs.</summary>
    Vector2 Beyond()
    {
        Rect area = Area, view = Rect.Rect;
        return Allowed(new(Over(area.X, area.Width, view.X, view.Width, false), Over(area.Y, area.Height, view.Y, view.Height, true)));

        // short content stays at the left or at the top
        static float Over(float at, float size, float from, float room, bool atEnd)
        {
            float low = Math.Min(from, from + room - size), high = size > room ? from : atEnd ? from + room - size : from;
            if (size <= room) low = high;
            float over = at < low ? at - low : at > high ? at - high : 0;
            return MathF.Abs(over) < 0.01f ? 0 : over;
        }
    }

    private protected void MoveBy(Vector2 way)
    {
        if (Content == null || way == default) return;
        Content.LocalPosition += new Vector3(way, 0);
        OnMoved();
        Moved?.Invoke(NormalizedPosition);
    }
}
