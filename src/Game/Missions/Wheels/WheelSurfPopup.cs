namespace LarderLane;

/// <summary>
/// The prize wheel. Its prize is drawn and paid before it turns; it stops anywhere on that prize's arc, and then a popup confirms what
/// was won.
/// </summary>
public sealed partial class WheelSurfPopup : UIBaseScreen
{
    /// <summary>It never stops so close to a peg, in units of the arcs.</summary>
    const int Margin = 2;

    /// <summary>Keeps taps away from the start of a spin until its prize has been taken.</summary>
    public SceneObject mask = null!;
    public SceneObject resting = null!;
    public Button CloseBtn = null!;
    public Transform pointer = null!, wheel = null!;
    public bool willInitUI = true;

    /// <summary>The prizes' arcs, clockwise from the top.</summary>
    public int[] rewardDisplayWeights = [];
    public WheelReward[] rewardItems = [];
    public RewardUI[] rewardUIs = [];

    /// <summary>The way without the last part turn, in degrees; whole turns, long enough to speed up and slow down.</summary>
    public int targetAngel;
    public float targetVelocity, acc, dec;

    /// <summary>How far a peg pushes the pointer, and how many there are.</summary>
    public int pointerTargetAngel, pointerFrequency;
    public LotteryButtonHelp buttonHelp = null!;

    public double[] probability = [];
    public int currentId, total;
    public bool rotatoing;
    public float pointerDeltaAngel;
    Action? _taken;

    public override void Init()
    {
        base.Init();
        buttonHelp.OnButtonClick += OnStartRoll;
        total += rewardDisplayWeights.Sum();
        probability = [.. rewardItems.Select(static prize => prize.probability)];
        pointerDeltaAngel = 180f / pointerFrequency;
        CheckDataIsAdapter();
        if (!willInitUI) return;
        for (int i = 0; i < rewardUIs.Length; i++) rewardUIs[i].count!.SetNumber(rewardItems[i].count, "X");
    }

    public override void Show()
    {
        base.Show();
        rotatoing = false;
        Block(false);
        ShowSpinsLeft();
    }

    void Block(bool on)
    {
        mask.Active = on;
        CloseBtn.Interactable = !on;
    }

    void ShowSpinsLeft()
    {
        var player = PlayerInfo.Instance;
        bool canSpin = player.CheckIfLotteryCanWatchFreeView();
        buttonHelp.Object.Active = canSpin;
        resting.Active = !canSpin;
        buttonHelp.ShowAmount(player.LotteryViewsLeft);
    }

    public override void OnBack()
    {
        if (!mask.Active) base.OnBack();
    }

    // ---- a spin

    public void OnStartRoll()
    {
        rotatoing = true;
        Block(true);
        buttonHelp.Object.Active = false;
        currentId = new AliasMethod(probability, new Random((int)Time.UtcDate.Ticks)).next();
        List<GoodsData> prize = [rewardItems[currentId].Goods];
        XGlobal.instance.ClaimGoodsReward(prize);
        _taken = Purse.Await(prize);
        TreasureStage.Hush();
        int start = rewardDisplayWeights.Take(currentId).Sum();
        int place = Rng.Range(start + Margin, start + rewardDisplayWeights[currentId] - Margin);
        Rotato(wheel, targetVelocity, targetAngel - place * 360f / total, acc, dec, true);
    }

    void Confirm() => FreeRewardManager.Instance.SetFreeRewardType(rewardItems[currentId], () =>
    {
        Block(false);
        ShowSpinsLeft();
        _taken?.Invoke();                               // its icons fly now
    });

    // ---- turning

    /// <summary>Makes the way whole turns, and long enough.</summary>
    public void CheckDataIsAdapter()
    {
        float ramps = targetVelocity * targetVelocity / 2 * (1 / acc + 1 / dec);
        if (ramps + 360 > targetAngel) targetAngel = (int)MathF.Ceiling(ramps / 360) * 360 + 360;
        else if (targetAngel % 360 != 0) targetAngel += 360 - targetAngel % 360;
    }

    /// <summary>Turns something clockwise: faster and faster, then evenly, then slower until it rests.</summary>
    public void Rotato(Transform target, float speed, float distance, float acc, float dec, bool isClockWise) =>
        StartRoutine(Turn(target, speed, distance + (target.LocalAngles.Z + 360) % 360, acc, dec));

    IEnumerator Turn(Transform target, float speed, float distance, float acc, float dec)
    {
        float angle = target.LocalAngles.Z, speedUp = speed / acc, slowDown = speed / dec;
        float even = (distance - speed * (speedUp + slowDown) / 2) / speed;
        for (float time = 0; time < speedUp + even + slowDown; time += Time.Delta)
        {
            float now = SpeedAt(time + Time.Delta);
            target.LocalAngles = new(0, 0, angle - WayUntil(time + Time.Delta));
            pointer.LocalAngles = new(0, 0, now / speed * pointerTargetAngel * ClampAngel(target.LocalAngles.Z) / pointerDeltaAngel);
            yield return null;
        }
        target.LocalAngles = new(0, 0, angle - distance);
        pointer.LocalAngles = default;
        rotatoing = false;
        Confirm();

        float SpeedAt(float time) => Math.Clamp(Math.Min(time * acc, (speedUp + even + slowDown - time) * dec), 0, speed);

        float WayUntil(float time)
        {
            float rising = Math.Min(time, speedUp), steady = Math.Clamp(time - speedUp, 0, even);
            float falling = Math.Clamp(time - speedUp - even, 0, slowDown);
            return rising * rising * acc / 2 + steady * speed + falling * (speed - falling * dec / 2);
        }
    }

    /// <summary>How far the wheel is from the nearest peg.</summary>
    float ClampAngel(float angle)
    {
        if (pointerFrequency <= 0) return 0;
        float past = (angle + 360) % 360 % (2 * pointerDeltaAngel);
        return Math.Min(past, 2 * pointerDeltaAngel - past);
    }
}
