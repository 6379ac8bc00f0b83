namespace LarderLane;

/// <summary>
/// The solid wheel behind its prizes: it turns as they do, its pointer clicks over every peg, and at full speed its colours run into
/// each other.
/// </summary>
public sealed class WheelBody : Component
{
    const int Segments = 8;
    const float Spacing = 360f / Segments, BlursFrom = 420, BlursFully = 1000, BetweenClicks = 0.045f;

    /// <summary>What turns, with the prizes on it.</summary>
    public Transform Node = null!;

    /// <summary>Lies over the segments while they can't be told apart.</summary>
    public Image Blur = null!;

    /// <summary>Whatever turns the pointer besides the pegs.</summary>
    public Transform? Pointer;

    /// <summary>How far the first segment's middle lies clockwise from the top, in degrees.</summary>
    public float FirstSegment;

    float _angle, _sinceClick;
    ClipState? _turn;
    SceneObject _pointer = null!;

    protected override void Start()
    {
        var view = Get<PropView>()!;
        var model = view.Thing!.Get<SkinnedRenderer>()!;
        for (int i = 1; i <= Segments; i++) model.Show("prize_" + i, false);
        _pointer = model.Bone("pointer")!;
        view.Player!.Play("turn");
        _turn = view.Player["turn"];
        _turn!.Speed = 0;
        _angle = Clockwise;
    }

    float Clockwise => (720 + FirstSegment - Node.LocalAngles.Z) % 360;

    protected override void LateUpdate()
    {
        float angle = Clockwise, way = (angle - _angle + 360) % 360;
        if (way > 350) way -= 360;                          // settling, it may go back a little
        float speed = Time.Delta > 0 ? way / Time.Delta : 0;
        _sinceClick += Time.Delta;
        if (way > 0 && Pegs(_angle + way) > Pegs(_angle) && _sinceClick > BetweenClicks)
        {
            _sinceClick = 0;
            XAudioPlayer.Instance.playSound("sfx_ui_peg");
        }
        _angle = angle;
        _turn!.Time = angle / Spacing;
        if (Pointer != null) _pointer.LocalAngles += Pointer.LocalAngles;
        Blur.Alpha = Maths.Clamp01((speed - BlursFrom) / (BlursFully - BlursFrom));

        // A peg stands between two segments.
        static float Pegs(float angle) => MathF.Floor(angle / Spacing + 0.5f);
    }
}
