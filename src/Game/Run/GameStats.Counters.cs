namespace LarderLane;

/// <summary>What the player did in this run. A counter that becomes anything but 0 tells the missions.</summary>
partial class GameStats
{
    int _coins, _score, _jumps, _rolls, _rollsLeftTrack, _rollsCenterTrack, _rollsRightTrack, _jumpsOverTrains, _jumpsOverSmallCar,
        _jumpBarrier, _dodgeBarrier, _trainHit, _movingTrainHit, _barrierHit, _pickedUpPowerups, _coinsCoinMagnet,
        _coinCollectedOnLeftTrack, _coinsCollectedOnCenterTrack, _coinsCollectedOnRightTrack, _coinsInAir, _coinsWithSpringJump,
        _powerJumperPickups;
    readonly Dictionary<PowerUpKind, int> _taken = [];
    bool _scoreBoosterActivated;

    public int trackChanges, jumpHighBarrier, grindedTrains, fallIntoWater, guardHitScreen, guardFallWater, superChestPickups, coinsNotTouchingGround;
    public int allCoinsInFlypack;

    /// <summary>Earned under a power-up. Its end, or that of the run, pays a character's trait skill by them.</summary>
    public int coinsGetMagnetActive, coinsGetSuperShoesActive, coinsGetFlyActive, scoresGetMagnetActive,
        scoresGetSuperShoesActive, scoresGetFlyActive;

    /// <summary>Stores a counter; true when the missions are to hear of it.</summary>
    static bool Counted(ref int counter, int value)
    {
        counter = value;
        return value != 0;
    }

    static void Count(ref int counter, int value, params ReadOnlySpan<MissionType> missions)
    {
        if (!Counted(ref counter, value)) return;
        foreach (var mission in missions) Report(mission);
    }

    /// <summary>How many of a kind were taken.</summary>
    public int this[PowerUpKind kind]
    {
        get => _taken.GetValueOrDefault(kind);
        set
        {
            _taken[kind] = value;
            if (value == 0) return;
            if (kind.IsPowerUp) Report(MissionType.OneOfEachPowerup);
            Report(kind.Taken);
            if (kind.Seconds != MissionType.None) Report(kind.Seconds, (int)PlayerInfo.Instance.GetPowerupDuration(kind.Type));
        }
    }

    public int flypackPickups { get => this[PowerUpKind.Jetpack]; set => this[PowerUpKind.Jetpack] = value; }
    public int superShoesPickups { get => this[PowerUpKind.Shoes]; set => this[PowerUpKind.Shoes] = value; }
    public int coinMagnetsPickups { get => this[PowerUpKind.Magnet]; set => this[PowerUpKind.Magnet] = value; }
    public int doubleMultiplierPickups { get => this[PowerUpKind.DoubleScore]; set => this[PowerUpKind.DoubleScore] = value; }
    public int doubleCoinsPickups { get => this[PowerUpKind.DoubleCoins]; set => this[PowerUpKind.DoubleCoins] = value; }
    public int chestPickups { get => this[PowerUpKind.Chest]; set => this[PowerUpKind.Chest] = value; }
    public int saveMeSymbolPickup { get => this[PowerUpKind.Gem]; set => this[PowerUpKind.Gem] = value; }

    public int coins
    {
        get => _coins;
        set
        {
            _coins = value;
            OnCoinsChanged?.Invoke();
            if (value == 0) return;
            OnCoinsIncreased?.Invoke();
            int worth = PlayerInfo.Instance.hasDoubleCoins ? 2 : 1;
            Report(MissionType.EarnCoin, worth);
            Report(MissionType.EarnCoinTask, worth);
            ClearProgress(MissionType.NoCoinsWithoutScore);
        }
    }

    public int score { get => _score; set => _score = Math.Max(0, value); }

    public int jumps
    {
        get => _jumps;
        set
        {
            _jumps = value;
            OnJumpsChanged?.Invoke();
            if (value == 0) return;
            Report(MissionType.Jump);
            if (SuperShoes.Instance.IsActive) Report(MissionType.JumpWithSuperShoes);
            ClearProgress(MissionType.NoJumpsWithoutScore);
        }
    }

    public int rolls
    {
        get => _rolls;
        set
        {
            _rolls = value;
            OnRollsChanged?.Invoke();
            if (value == 0) return;
            Report(MissionType.Roll);
            ClearProgress(MissionType.NoRollsWithoutScore);
        }
    }

    public int jumpBarrier
    {
        get => _jumpBarrier;
        set => Count(ref _jumpBarrier, value, MissionType.JumpBarriers, MissionType.DodgeBarriers);
    }

    public int dodgeBarrier
    {
        get => _dodgeBarrier;
        set => Count(ref _dodgeBarrier, value, MissionType.RollUnderBarriers, MissionType.DodgeBarriers);
    }

    public int movingTrainHit
    {
        get => _movingTrainHit;
        set => Count(ref _movingTrainHit, value, MissionType.DieToTrain, MissionType.CrashTrains);
    }

    public int pickedUpPowerups
    {
        get => _pickedUpPowerups;
        set
        {
            if (!Counted(ref _pickedUpPowerups, value)) return;
            PlayerInfo.Instance.stats[Stat.PickupPowerup]++;
            Report(MissionType.Powerups);
            ClearProgress(MissionType.NoPowerUpsWithoutScore);
        }
    }

    public int powerJumperPickups
    {
        get => _powerJumperPickups;
        set => Count(ref _powerJumperPickups, value, MissionType.PickUpPowerJumpers, MissionType.PickUpPowerJumpersSingleRun);
    }

    public bool scoreBoosterActivated
    {
        get => _scoreBoosterActivated;
        set
        {
            _scoreBoosterActivated = value;
            PlayerInfo.Instance.TriggerOnScoreMultiplierChanged();
        }
    }

    public int rollsLeftTrack { get => _rollsLeftTrack; set => Count(ref _rollsLeftTrack, value, MissionType.RollLeft); }
    public int rollsCenterTrack { get => _rollsCenterTrack; set => Count(ref _rollsCenterTrack, value, MissionType.RollCenter); }
    public int rollsRightTrack { get => _rollsRightTrack; set => Count(ref _rollsRightTrack, value, MissionType.RollRight); }
    public int jumpsOverTrains { get => _jumpsOverTrains; set => Count(ref _jumpsOverTrains, value, MissionType.JumpTrain); }
    public int jumpsOverSmallCar { get => _jumpsOverSmallCar; set => Count(ref _jumpsOverSmallCar, value, MissionType.JumpSmallCar); }
    public int trainHit { get => _trainHit; set => Count(ref _trainHit, value, MissionType.CrashTrains); }
    public int barrierHit { get => _barrierHit; set => Count(ref _barrierHit, value, MissionType.CrashBarriers); }
    public int coinsCoinMagnet { get => _coinsCoinMagnet; set => Count(ref _coinsCoinMagnet, value, MissionType.CoinsWithMagnet); }
    public int coinsWithFlypack { get => allCoinsInFlypack; set => Count(ref allCoinsInFlypack, value, MissionType.CoinsWithJetpack); }
    public int coinsCollectedOnLeftTrack
    {
        get => _coinCollectedOnLeftTrack;
        set => Count(ref _coinCollectedOnLeftTrack, value, MissionType.CollectCoinsLeftLane);
    }
    public int coinsCollectedOnCenterTrack
    {
        get => _coinsCollectedOnCenterTrack;
        set => Count(ref _coinsCollectedOnCenterTrack, value, MissionType.CollectCoinsCenterLane);
    }
    public int coinsCollectedOnRightTrack
    {
        get => _coinsCollectedOnRightTrack;
        set => Count(ref _coinsCollectedOnRightTrack, value, MissionType.CollectCoinsRightLane);
    }
    public int coinsInAir { get => _coinsInAir; set => Count(ref _coinsInAir, value, MissionType.EarnCoinWithoutTouchingGround); }
    public int coinsWithSpringJump
    {
        get => _coinsWithSpringJump;
        set => Count(ref _coinsWithSpringJump, value, MissionType.CollectCoinsWithPowerJumper);
    }
}
