using static LarderLane.RemoteConfigVideoAndBilling;

namespace LarderLane;

/// <summary>
/// A wheel that spins for a video. What it stops on is drawn before it starts; then it speeds up, runs for a while, and slows down onto
/// exactly that segment.
/// </summary>
public sealed class LuckyTurntable : Component
{
    public enum State { None, Start, Prepared, End }

    const float SlowingDown = 2, RestsWithin = 0.5f, WinsWithin = 2, SecondsOfHop = 0.5f;
    const int FirstPrizeEver = 10, EntryWithoutChances = 1;
    const string Whirr = "sfx_ui_zhuanpan";

    static readonly Stored<int> hasSpun = new("FisrtLotterty");

    /// <summary>Full speed, in degrees a second. Each spin takes the nearest one from which it slows down without a jerk.</summary>
    public int velocity = 1400;

    /// <summary>Seconds until it runs at full speed, and until it begins to slow down.</summary>
    public float AcceleateTime = 1, _minTime = 3;

    /// <summary>What turns.</summary>
    public Transform node = null!;

    /// <summary>The button that is there before the first spin, and that after it.</summary>
    public Button btnRandom_play = null!, btnRandom = null!;

    /// <summary>Tells that the wheel has to rest when there is nothing more to press.</summary>
    public SceneObject resting = null!;
    public List<Lotteryitem> itemList = [];
    public WheelPopup lotterpop = null!;
    public int curChooseIdx = EntryWithoutChances;

    /// <summary>Spins since the popup was opened.</summary>
    public int showTime;

    public InterfaceParticles winSparks = null!;

    State _state;
    float _endAngle, _tmpAngle, _time, _speed;
    bool _hasWon;

    public State CurState
    {
        get => _state;
        set
        {
            _state = value;
            btnRandom.Interactable = lotterpop.CloseBtn.Interactable = value == State.None;
        }
    }

    /// <summary>Where it comes to rest: always more than a whole turn away.</summary>
    public float EndAngle { get => _endAngle; set => _endAngle = -720 - MathF.Abs(value) % 360; }

    /// <summary>Makes it ready for an opening of its popup.</summary>
    public void InitItem()
    {
        btnRandom_play.Object.Active = true;
        btnRandom.Object.Active = false;
        showTime = 0;
    }

    // ---- a spin and its video

    public void OnStartClick()
    {
        if (_state != State.None) return;
        btnRandom_play.Object.Active = false;
        if (RewardedVideo.IsReady(btnRandom.Object.Find("VideoLoadingMask")))
            XGlobal.instance.ShowRewardAd(() =>
            {
                btnRandom.Object.Active = false;
                LocalDB.UpdateaddShowToGetRemoteConfig(showTime == 0 ? Video_GameOver_Lottery_Enable : Video_GameOver_LotteryAgain_Enable);
                Spin();
            });
    }

    /// <summary>A spin without a video.</summary>
    public void Autostart()
    {
        showTime = 0;
        Spin();
    }

    void Spin()
    {
        EndAngle = GetEndAngle();
        lotterpop.OnDrawn(lotterpop.Entries[curChooseIdx]);
        _time = 0;
        _hasWon = false;
        _speed = SmoothSpeed();
        CurState = State.Prepared;
    }

    /// <summary>Draws an entry and answers where the wheel has to stop. The first spin ever wins ten gems.</summary>
    public float GetEndAngle()
    {
        XAudioPlayer.Instance.playSound(Whirr);
        var entries = lotterpop.Entries;
        var won = hasSpun == 0 ? entries.Find(static entry => entry is { type: CardType.Gem, rewardNum: FirstPrizeEver }) : null;
        if (won != null) hasSpun.Value = 1;
        won ??= XGlobal.PickByWeight(entries, static entry => entry.percentNum);
        curChooseIdx = won == null ? EntryWithoutChances : entries.IndexOf(won);
        return itemList[curChooseIdx].angle;
    }

    // ---- turning

    float Clockwise => (360 - node.LocalAngles.Z % 360) % 360;

    /// <summary>
    /// Slowing down begins with twice the rest of the way as its speed. Full speed is chosen so that the wheel has just that when the
    /// time has come, which leaves it one speed for every whole turn more or less.
    /// </summary>
    float SmoothSpeed()
    {
        float end = -_endAngle, seconds = _minTime - AcceleateTime / 2 + 1 / SlowingDown, step = 360 / seconds;
        float speed = (end - Clockwise) / seconds;
        speed += MathF.Round((Math.Clamp(velocity, SlowingDown * (end - 360) + step / 2, SlowingDown * end - step / 2) - speed) / step) * step;
        return speed;
    }

    protected override void Update()
    {
        resting.Active = _state == State.None && !btnRandom_play.Object.Active && !btnRandom.Object.Active;
        if (_state == State.None) return;
        _time += Time.Delta;
        if (_state == State.End) SlowDown();
        else node.LocalAngles -= new Vector3(0, 0, Time.Delta * Math.Min(_time / AcceleateTime, 1) * _speed);
        if (_state != State.Prepared || _time <= _minTime) return;
        _tmpAngle = -Clockwise;
        CurState = State.End;
    }

    void SlowDown()
    {
        _tmpAngle = Maths.Lerp(_tmpAngle, _endAngle, SlowingDown * Time.Delta);
        node.LocalAngles = new(0, 0, _tmpAngle);
        float rest = MathF.Abs(_tmpAngle - _endAngle);
        if (rest <= WinsWithin && !_hasWon)
        {
            _hasWon = true;
            Celebrate();
        }
        if (rest > RestsWithin) return;
        CurState = State.None;
        showTime++;
        lotterpop.OnFinish(lotterpop.Entries[curChooseIdx]);
    }

    /// <summary>It hardly moves any more: everybody sees what it gives.</summary>
    void Celebrate()
    {
        XAudioPlayer.Instance.playSound("sfx_ui_ding");
        winSparks.Play();
        var prize = itemList[curChooseIdx].Object;
        Tween.Value(0, 1, SecondsOfHop, share => prize.LocalScale = new(1 + 0.35f * MathF.Sin(share * MathF.PI)), null, true, prize);
    }

    protected override void OnDisable() => XAudioPlayer.Instance.stopSound(Whirr);
}
