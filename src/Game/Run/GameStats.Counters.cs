namespace LarderLane;

/// <summary>What the player did in this run. A counter that becomes anything but 0 tells the missions.</summary>
partial class GameStats
{
    int _coins, _score, _jumps, _rolls, _rollsLeftTrack, _rollsCenterTrack, _rollsRightTrack, _jumpsOverTrains, _jumpsOverSmallCar,
        _jumpBarrier, _dodgeBarrier, _trainHit, _movingTrainHit, _barrierHit, _chestPickups, _pickedUpPowerups, _flypackPickups,
        _superShoesPickups, _coinMagnetsPickups, _doubleMultiplierPickups, _doubleCoinsPickups, _coinsCoinMagnet,
        _coinCollectedOnLeftTrack, _coinsCollectedOnCenterTrack, _coinsCollectedOnRightTrack, _coinsInAir, _coinsWithSpringJump,
        _powerJumperPickups, _saveMeSymbolPickup;
    bool _scoreBoosterActivated;

    public int trackChanges, jumpHighBarrier, grindedTrains, fallIntoWater, guardHitScreen, guardFallWater, superChestPickups, coinsNotTouchingGround;
    public int allCoinsInFlypack;

    /// <summary>Earned under a power-up; the result pays a character's trait skill by them.</summary>
    public int coinsGetMagnetActive, coinsGetSuperShoesActive, coinsGetFlyActive, scoresGetMagnetActive, scoresGetSuperShoesActive, scoresGetFlyActive;

    /// <summary>Stores a counter; true when the missions are to hear of it.</summary>
    static bool Counted(ref int counter, int value)
    {
        counter = value;
        return value != 0;
    }

    static void ReportPowerup(MissionType pickup, MissionType seconds, PropType type)
    {
        Report(MissionType.OneOfEachPowerup);
        Report(pickup);
        Report(seconds, (int)PlayerInfo.Instance.GetPowerupDuration(type));
    }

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
        set
        {
            if (!Counted(ref _jumpBarrier, value)) return;
            Report(MissionType.JumpBarriers);
            Report(MissionType.DodgeBarriers);
        }
    }

    public int dodgeBarrier
    {
        get => _dodgeBarrier;
        set
        {
            if (!Counted(ref _dodgeBarrier, value)) return;
            Report(MissionType.RollUnderBarriers);
            Report(MissionType.DodgeBarriers);
        }
    }

    public int movingTrainHit
    {
        get => _movingTrainHit;
        set
        {
            if (!Counted(ref _movingTrainHit, value)) return;
            Report(MissionType.DieToTrain);
            Report(MissionType.CrashTrains);
        }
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

    public int flypackPickups
    {
        get => _flypackPickups;
        set { if (Counted(ref _flypackPickups, value)) ReportPowerup(MissionType.Jetpack, MissionType.JetpackSecond, PropType.flypack); }
    }

    public int superShoesPickups
    {
        get => _superShoesPickups;
        set { if (Counted(ref _superShoesPickups, value)) ReportPowerup(MissionType.SuperSneakers, MissionType.SuperSneakersSecond, PropType.supershoes); }
    }

    public int coinMagnetsPickups
    {
        get => _coinMagnetsPickups;
        set { if (Counted(ref _coinMagnetsPickups, value)) ReportPowerup(MissionType.Magnets, MissionType.MagnetSecond, PropType.coinmagnet); }
    }

    public int doubleMultiplierPickups
    {
        get => _doubleMultiplierPickups;
        set { if (Counted(ref _doubleMultiplierPickups, value)) ReportPowerup(MissionType.DoubleMultiplier, MissionType.DoubleMultiplierSecond, PropType.doubleMultiplier); }
    }

    public int doubleCoinsPickups
    {
        get => _doubleCoinsPickups;
        set
        {
            if (!Counted(ref _doubleCoinsPickups, value)) return;
            Report(MissionType.OneOfEachPowerup);
            Report(MissionType.DoubleCoins);
        }
    }

    public int powerJumperPickups
    {
        get => _powerJumperPickups;
        set
        {
            if (!Counted(ref _powerJumperPickups, value)) return;
            Report(MissionType.PickUpPowerJumpers);
            Report(MissionType.PickUpPowerJumpersSingleRun);
        }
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

    public int rollsLeftTrack { get => _rollsLeftTrack; set { if (Counted(ref _rollsLeftTrack, value)) Report(MissionType.RollLeft); } }
    public int rollsCenterTrack { get => _rollsCenterTrack; set { if (Counted(ref _rollsCenterTrack, value)) Report(MissionType.RollCenter); } }
    public int rollsRightTrack { get => _rollsRightTrack; set { if (Counted(ref _rollsRightTrack, value)) Report(MissionType.RollRight); } }
    public int jumpsOverTrains { get => _jumpsOverTrains; set { if (Counted(ref _jumpsOverTrains, value)) Report(MissionType.JumpTrain); } }
    public int jumpsOverSmallCar { get => _jumpsOverSmallCar; set { if (Counted(ref _jumpsOverSmallCar, value)) Report(MissionType.JumpSmallCar); } }
    public int trainHit { get => _trainHit; set { if (Counted(ref _trainHit, value)) Report(MissionType.CrashTrains); } }
    public int barrierHit { get => _barrierHit; set { if (Counted(ref _barrierHit, value)) Report(MissionType.CrashBarriers); } }
    public int chestPickups { get => _chestPickups; set { if (Counted(ref _chestPickups, value)) Report(MissionType.Chestes); } }
    public int coinsCoinMagnet { get => _coinsCoinMagnet; set { if (Counted(ref _coinsCoinMagnet, value)) Report(MissionType.CoinsWithMagnet); } }
    public int coinsWithFlypack { get => allCoinsInFlypack; set { if (Counted(ref allCoinsInFlypack, value)) Report(MissionType.CoinsWithJetpack); } }
    public int coinsCollectedOnLeftTrack { get => _coinCollectedOnLeftTrack; set { if (Counted(ref _coinCollectedOnLeftTrack, value)) Report(MissionType.CollectCoinsLeftLane); } }
    public int coinsCollectedOnCenterTrack { get => _coinsCollectedOnCenterTrack; set { if (Counted(ref _coinsCollectedOnCenterTrack, value)) Report(MissionType.CollectCoinsCenterLane); } }
    public int coinsCollectedOnRightTrack { get => _coinsCollectedOnRightTrack; set { if (Counted(ref _coinsCollectedOnRightTrack, value)) Report(MissionType.CollectCoinsRightLane); } }
    public int coinsInAir { get => _coinsInAir; set { if (Counted(ref _coinsInAir, value)) Report(MissionType.EarnCoinWithoutTouchingGround); } }
    public int coinsWithSpringJump { get => _coinsWithSpringJump; set { if (Counted(ref _coinsWithSpringJump, value)) Report(MissionType.CollectCoinsWithPowerJumper); } }
    public int saveMeSymbolPickup { get => _saveMeSymbolPickup; set { if (Counted(ref _saveMeSymbolPickup, value)) Report(MissionType.PickupKeys); } }
}
