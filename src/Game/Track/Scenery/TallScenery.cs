namespace LarderLane;

/// <summary>Hangs or stands where a flight has to pass. It makes room before one's eyes, so it fades.</summary>
public sealed class TallScenery : Component
{
    const float SecondsToFade = 0.35f, InTheHaze = 800;

    Fader[] _parts = [];
    float _alpha = 1;

    protected override void Awake() => Enabled = false;

    public void Vanish()
    {
        if (Enabled) return;
        if (!Object.IsActiveInHierarchy || Transform.Position.Y < TrackPiece.Hidden / 2 || Transform.Position.Z > Character.Instance.z + InTheHaze)
        {
            Object.Active = false;                                  // nobody sees it
            return;
        }
        if (_parts.Length == 0) _parts = [.. Object.GetAllInChildren<MeshRenderer>().Select(static part => new Fader(part))];
        Enabled = true;
    }

    public void Appear()
    {
        if (_alpha < 1) Show(1);
        Enabled = false;
        Object.Active = true;
    }

    protected override void Update()
    {
        Show(Maths.MoveTowards(_alpha, 0, Time.Delta / SecondsToFade));
        if (_alpha == 0) Object.Active = Enabled = false;
    }

    void Show(float alpha)
    {
        _alpha = alpha;
        foreach (var part in _parts) part.Show(alpha);
    }
}
