namespace LarderLane;

/// <summary>
/// The statistics of the current run: metres, points, coins and power-up clocks. What the player did is counted in
/// <c>GameStats.Counters.cs</c>, from where it also reaches the missions.
/// </summary>
public sealed partial class GameStats
{
    const int PickupScore = 30;
    const float HeadStartSeconds = 10;

    public static GameStats Instance => field ??= new();

    public float duration, meters, curveTotalRunMeters;
    public float metersRunLeftTrack, metersRunCenterTrack, metersRunRightTrack, metersFly, metersRunGround, metersRunTrain, metersRunStation;
    public float meterScore;
    public int metersLastUsedForScore;

    public readonly List<ActiveProp> listOfActivePowerups = [];

    /// <summary>The power-up clocks stand still, from a death to the revive.</summary>
    public bool pausePowerups;
    public bool PAUSEPOWERUPS { get => pausePowerups; set => pausePowerups = value; }

    public event Action? OnCoinsChanged, OnCoinsIncreased, OnScoreChanged, OnJumpsChanged, OnRollsChanged;
    public event Action? OnChoinsChangedIngame { add { } remove { } }       // nothing raises it

    /// <summary>From 1 down to 0 while the helmet cools down.</summary>
    public event Action<float>? OnHelmetInCooling;

    static int ScoreMultiplier => PlayerInfo.Instance.scoreMultiplier;

    public void Reset()
    {
        duration = meterScore = 0;
        metersLastUsedForScore = 0;
        score = 0;
        coins = 0;
        coinsCoinMagnet = allCoinsInFlypack = 0;
        scoreBoosterActivated = false;
        grindedTrains = jumps = 0;
        meters = curveTotalRunMeters = 0;
        metersRunLeftTrack = metersRunCenterTrack = metersRunRightTrack = 0;
        metersFly = metersRunGround = metersRunTrain = metersRunStation = 0;
        trackChanges = jumpsOverTrains = jumpsOverSmallCar = rolls = 0;
        rollsCenterTrack = rollsLeftTrack = rollsRightTrack = 0;
        dodgeBarrier = jumpBarrier = jumpHighBarrier = 0;
        fallIntoWater = trainHit = guardHitScreen = guardFallWater = barrierHit = 0;
        pickedUpPowerups = 0;
        _taken.Clear();
        coinsGetMagnetActive = coinsGetSuperShoesActive = coinsGetFlyActive = 0;
        scoresGetMagnetActive = scoresGetSuperShoesActive = scoresGetFlyActive = 0;
    }

    // ---- points

    /// <summary>Turns the metres run since the last call into points.</summary>
    public void CalculateScore()
    {
        int whole = (int)meters;
        if (metersLastUsedForScore >= whole) return;
        meterScore = meters - metersLastUsedForScore;
        metersLastUsedForScore = whole;
        int amount = (int)(meterScore * ScoreMultiplier);
        score += amount;
        var game = Game.Instance;
        switch (game.selectRunCharacterTriatSkill?.characterTraitSkill?.traitType)
        {
            case TraitType.SuperShoeScoreAdd when SuperShoes.Instance.IsActive: scoresGetSuperShoesActive += amount; break;
            case TraitType.FlyScoreAdd when Flypack.Instance.isActive: scoresGetFlyActive += amount; break;
        }
        OnScoreChanged?.Invoke();

        ReportScore(amount);
        if (listOfActivePowerups.Count == 0 || listOfActivePowerups is [{ type: PropType.helmet }])
            Report(MissionType.NoPowerUpsWithoutScore, amount);
        if (scoreBoosterActivated) Report(MissionType.ScoreWithScorebooster, amount);
        ReportMetres(game, (int)meterScore);
    }

    static void ReportMetres(Game game, int metres)
    {
        if (metres < 1) return;
        game.OnceRunMeterNum += metres;
        PlayerInfo.Instance.RunForSeason(metres);
        Report(MissionType.RunMeter, metres);
        Report(MissionType.QuilloRunMeter + PlayerInfo.Instance.currentCharacter, metres);
        if (game.character.isJumpingHigher) Report(MissionType.SneakerRunMeter, metres);
        if (game.trackController.currentTrack?.Profile?.Metres is { } inCity) Report(inCity, metres);
    }

    public void AddScoreForPickup(PropType type)
    {
        var kind = PowerUpKind.Of(type);
        if (kind is not { Scores: true } && type != PropType.letters) return;
        int amount = PickupScore * ScoreMultiplier;
        score += amount;
        ReportScore(amount);
        if (kind is not { IsPowerUp: true }) Report(MissionType.NoPowerUpsWithoutScore, amount);
    }

    static void ReportScore(int amount)
    {
        Report(MissionType.ScoreTask, amount);
        Report(MissionType.Score, amount);
        Report(MissionType.NoCoinsWithoutScore, amount);
        Report(MissionType.NoRollsWithoutScore, amount);
        Report(MissionType.NoJumpsWithoutScore, amount);
    }

    /// <summary>
    /// Pays what the runner's trait adds to the coins that were taken while a power-up was active; the power-up calls this when it
    /// ends. The missions count exactly the bonus.
    /// </summary>
    public void PayTraitBonus(ref int coinsTaken)
    {
        int bonus = (int)(coinsTaken * (Game.Instance.selectRunCharacterTriatSkill?.characterTraitSkill?.traitValue ?? 0));
        coinsTaken = 0;
        if (bonus == 0) return;
        coins += bonus;
        int alreadyReported = PlayerInfo.Instance.hasDoubleCoins ? 2 : 1;
        Report(MissionType.EarnCoin, bonus - alreadyReported);
        Report(MissionType.EarnCoinTask, bonus - alreadyReported);
    }

    /// <summary>The same for the points that were made meanwhile.</summary>
    public void PayTraitScore(ref int scored)
    {
        score += (int)(scored * (Game.Instance.selectRunCharacterTriatSkill?.characterTraitSkill?.traitValue ?? 0));
        scored = 0;
    }

    /// <summary>What is still due to whoever fell with a power-up on.</summary>
    public void PayTraits()
    {
        PayTraitBonus(ref coinsGetMagnetActive);
        PayTraitBonus(ref coinsGetSuperShoesActive);
        PayTraitBonus(ref coinsGetFlyActive);
        PayTraitScore(ref scoresGetSuperShoesActive);
        PayTraitScore(ref scoresGetFlyActive);
    }

    public static int CoinToScoreConversion(int coins) => coins * PlayerInfo.Instance.rawMultiplier * 2;

    static void Report(MissionType mission, int magnitude = 1) => TasksManager.Instance.PlayerDidThis(mission, magnitude);
    static void ClearProgress(MissionType mission) => TasksManager.Instance.RemoveProgressForThis(mission);

    // ---- clocks of the power-ups

    public ActiveProp RegisterPowerup(PropType type)
    {
        bool headStart = type is PropType.headstart500 or PropType.headstart2000 or PropType.headstartLong or PropType.headstart;
        var clock = new ActiveProp
        {
            type = type,
            timeActivated = Time.Now,
            timeLeft = headStart ? HeadStartSeconds : PlayerInfo.Instance.GetPowerupDuration(type),
        };
        listOfActivePowerups.RemoveAll(other => other.type == type);
        AddScoreForPickup(type);
        listOfActivePowerups.Add(clock);
        return clock;
    }

    public void ClearPowerups() => listOfActivePowerups.Clear();

    /// <summary>In the middle of a run; the helmet keeps its clock, which also ends its cooling.</summary>
    public void DropPowerups() => listOfActivePowerups.RemoveAll(static clock => clock.type != PropType.helmet);

    /// <summary>The helmet has taken a hit: its clock runs out, and it cools down.</summary>
    public void RemoveHoverHelmPowerup()
    {
        foreach (var clock in listOfActivePowerups)
            if (clock.type == PropType.helmet) clock.timeLeft = 0;
    }

    public void UpdatePowerupTimes(float deltaTime)
    {
        if (pausePowerups || listOfActivePowerups.Count == 0) return;
        var game = Game.Instance;
        bool inAir = game.IsInFlypackMode || game.IsInSpringJumpMode || game.IsInBoundJumpMode;
        for (int i = listOfActivePowerups.Count - 1; i >= 0; i--)
        {
            var clock = listOfActivePowerups[i];
            if (inAir && PowerUpKind.Of(clock.type) is { InFlight: PowerUpKind.Flight.PausesWithClock }) continue;
            clock.timeLeft -= deltaTime;
            if (clock.timeLeft >= 0 || clock.type == PropType.flypack && game.IsInFlypackMode) continue;
            if (clock.type == PropType.helmet && IsCooling(clock)) continue;
            listOfActivePowerups.RemoveAt(i);
        }
    }

    bool IsCooling(ActiveProp clock)
    {
        var helmet = Helmet.Instance;
        float cool = helmet.WaitForParticlesDelay + PlayerInfo.Instance.GetHelmCoolDown();
        if (clock.timeLeft > -cool)
        {
            OnHelmetInCooling?.Invoke(clock.timeLeft / cool + 1);
            return true;
        }
        OnHelmetInCooling?.Invoke(0);
        helmet.HardReset();
        return false;
    }
}
