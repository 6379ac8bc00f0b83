namespace LarderLane;

/// <summary>The power-ups that help the runner now, each in a ring that empties. The last seconds of each are counted aloud.</summary>
public sealed class PowerupClocks : Component
{
    public const int SecondsOfWarning = 3;

    static readonly Color lasts = "6CCB4B", ends = "FF5A4E";

    [CopiedWithOwner]
    public sealed class Clock
    {
        public SceneObject box = null!;
        public Image ring = null!, icon = null!;
        public ActiveProp? shown;
        public float seconds;

        /// <summary>The last whole second that was counted.</summary>
        public int counted;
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
        bool soonOver = prop.timeLeft < SecondsOfWarning;
        clock.ring.Color = soonOver ? ends : lasts;
        clock.box.LocalScale = new(soonOver ? 1 + 0.08f * MathF.Sin(prop.timeLeft * 16) : 1);
        int second = (int)MathF.Ceiling(prop.timeLeft);
        if (second == clock.counted) return;
        clock.counted = second;
        if (soonOver) AudioPlayer.Instance?.PlaySound("power_ending", true);
    }
}
