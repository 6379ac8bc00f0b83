namespace LarderLane;

/// <summary>The power-ups that help the runner now, each in a ring that empties. One that ends soon trembles.</summary>
public sealed class PowerupClocks : Component
{
    public const float SecondsOfWarning = 3;

    [CopiedWithOwner]
    public sealed class Clock
    {
        public SceneObject box = null!;
        public Image ring = null!, icon = null!;
        public ActiveProp? shown;
        public float seconds;
    }

    public List<Clock> clocks = [];

    protected override void Update()
    {
        int used = 0;
        foreach (var prop in GameStats.Instance.listOfActivePowerups)
            if (prop.timeLeft > 0 && used < clocks.Count) Show(clocks[used++], prop);
        for (; used < clocks.Count && clocks[used].shown != null; used++) (clocks[used].shown, clocks[used].box.Active) = (null, false);
    }

    static void Show(Clock clock, ActiveProp prop)
    {
        if (clock.shown != prop)
        {
            clock.shown = prop;
            clock.seconds = prop.timeLeft;
            clock.icon.Sprite = GlobalData.Instance.GetPropSprite(prop.type);
            clock.box.Active = true;
        }
        clock.ring.FillAmount = prop.timeLeft / clock.seconds;
        clock.box.LocalScale = new(prop.timeLeft < SecondsOfWarning ? 1 + 0.08f * MathF.Sin(prop.timeLeft * 16) : 1);
    }
}
