namespace LarderLane;

/// <summary>
/// Rewards fly: icons burst out of the place they come from and are drawn to the counter that will show them. What shall happen with a
/// flight belongs to that flight alone, because a grant often hangs on it.
/// </summary>
public sealed class CoinsAnimation : Component, ISole<CoinsAnimation>
{
    /// <summary>One icon of a pool.</summary>
    public sealed class Coin
    {
        /// <summary>Seconds on its way to the counter; -1 when it has arrived.</summary>
        public float mMoveTime;
        public Transform mTransform = null!;

        /// <summary>Seconds of the burst.</summary>
        public float BombTime;

        /// <summary>It belongs to a flight that is under way.</summary>
        public bool IsTaken;
    }

    const int IconsOfMoney = 10, MostIcons = 20;
    const float PhaseSeconds = 0.5f, WorldUnitsPerTime = 250, OtherFlightTime = 2;

    public static CoinsAnimation? Instance => ISole<CoinsAnimation>.Instance;

    public Camera? sceneCamera, uiCamera;
    public Curve mMoveSpeedCurve = Curve.Linear(), mMoveCoinScaleCurve = Curve.Constant(1), mMoveCoinBombSpeedCurve = Curve.Constant(1);
    public int coinCount = 15;
    public float bombRange = 5;

    public List<Coin>? coins, gens, exps, Cereal, Meat, Vegetable, Dairy, Seafood, Egg, EpicBoxKey, LegendBoxKey, BuildIngredient,
        HeadSprint, HeadMultiple;

    // ---- starting

    /// <param name="complete">Runs when the flight starts, one frame from now; most rewards are granted there.</param>
    /// <param name="withGeteffect">The caller lets the counter sparkle himself, as the level and the result do; else the flight does.</param>
    /// <param name="backUpdateNum">Runs when the last icon has arrived.</param>
    /// <returns>The flight's time, by which the icons speed up on long ways.</returns>
    public static float Play(fly_type type, Vector3 source, Vector3 target, int count, float rate, Action? complete, bool withGeteffect,
        Action? backUpdateNum) =>
        Instance?.BeginAnimation(type, source, target, count, rate, withGeteffect, complete, backUpdateNum) ?? Settle(complete, backUpdateNum);

    /// <summary>The usual handful of icons.</summary>
    public static float Play(fly_type type, Vector3 source, Vector3 target, Action? complete = null, bool withGeteffect = false,
        Action? backUpdateNum = null) => Play(type, source, target, 8, 0.03f, complete, withGeteffect, backUpdateNum);

    /// <summary>Several things at once, each to its place.</summary>
    /// <param name="complete">Runs once, when they start.</param>
    /// <param name="landed">Runs once, when the last of them has arrived.</param>
    public static void PlayAll(IReadOnlyList<(fly_type Icon, Vector3 Target)> flights, Vector3 source, Action complete, Action landed)
    {
        if (flights.Count == 0) Settle(complete, landed);
        int inTheAir = flights.Count;
        for (int i = 0; i < flights.Count; i++)
            Play(flights[i].Icon, source, flights[i].Target, i == 0 ? complete : null, backUpdateNum: () =>
            {
                if (--inTheAir == 0) landed();
            });
    }

    /// <summary>The same for any number of icons.</summary>
    public static float Play_f(fly_type type, Vector3 source, Vector3 target, int count, float rate, Action? complete, bool withGeteffect,
        Action? backUpdateNum) =>
        Instance?.BeginAnimation_f(type, source, target, count, rate, withGeteffect, complete, backUpdateNum) ?? Settle(complete, backUpdateNum);

    /// <summary>Nobody is there to let anything fly, but a grant must not be lost.</summary>
    static float Settle(Action? complete, Action? backUpdateNum)
    {
        complete?.Invoke();
        backUpdateNum?.Invoke();
        return 0;
    }

    public float BeginAnimation(fly_type type, Vector3 source, Vector3 target, int count, float rate, bool withGeteffect, Action? complete = null,
        Action? backUpdateNum = null)
    {
        bool byDistance = IsMoney(type) || type is >= fly_type.Cereal and <= fly_type.Egg;
        return Begin(byDistance ? TimeFor(source, target) : OtherFlightTime, type, source, target, Math.Clamp(count, 1, MostIcons), withGeteffect,
            complete, backUpdateNum);
    }

    public float BeginAnimation_f(fly_type type, Vector3 source, Vector3 target, int count, float rate, bool withGeteffect, Action? complete = null,
        Action? backUpdateNum = null) =>
        Begin(TimeFor(source, target), type, source, target, count, withGeteffect, complete, backUpdateNum);

    float Begin(float flyTime, fly_type type, Vector3 source, Vector3 target, int count, bool withGeteffect, Action? complete, Action? backUpdateNum)
    {
        if (type == fly_type.None) flyTime = 0;         // nothing flies, but what was promised happens
        StartRoutine(OnAnimation(flyTime, type, source, target, count, withGeteffect, complete, backUpdateNum));
        return flyTime;
    }

    static float TimeFor(Vector3 source, Vector3 target) => Vector3.Distance(source, target) / WorldUnitsPerTime;
    static bool IsMoney(fly_type type) => type is fly_type.Coin or fly_type.Gem or fly_type.Exp;

    // ---- flying

    /// <summary>A bag or box is being opened. It has the stage to itself: what still flies to the counters then has arrived.</summary>
    static bool IsAtTreasure => UIScreenController.Instance?.GetCurrentPopupName() is nameof(UITypeName.OpenCard) or nameof(UITypeName.OpenCardPopup);

    IEnumerator OnAnimation(float flyTime, fly_type type, Vector3 source, Vector3 target, int count, bool withGeteffect, Action? complete,
        Action? backUpdateNum)
    {
        bool beganThere = IsAtTreasure;
        yield return null;
        complete?.Invoke();
        var pool = TakeIcons(type, IsMoney(type) ? IconsOfMoney : count);
        int next = pool.Count - 1;
        var flying = new List<Coin>();
        while (next >= 0 || flying.Count > 0)
        {
            if (IsAtTreasure && !beganThere)
            {
                foreach (var coin in flying) coin.mTransform.Object.Active = false;
                foreach (var coin in pool) coin.IsTaken = false;
                backUpdateNum?.Invoke();
                yield break;
            }
            if (next >= 0) flying.Add(addCoin(next--, source, pool));
            for (int i = flying.Count - 1; i >= 0; i--)
                if (!Move(flying[i], source, target, flyTime)) flying.RemoveAt(i);
            yield return null;
        }
        backUpdateNum?.Invoke();
        foreach (var coin in pool) coin.IsTaken = false;
        if (!IsMoney(type) || pool.Count == 0) yield break;
        if (!withGeteffect && UIEffectsManage.Instance?.GetCoin_Get(type) is { } sparks)
        {
            sparks.Object.Position = target;
            sparks.Play();
        }
        XAudioPlayer.Instance.playSound((type switch
        {
            fly_type.Coin => XGlobal.GameSound.sfx_ui_coinfly_get,
            fly_type.Gem => XGlobal.GameSound.sfx_ui_gemfly_get,
            _ => XGlobal.GameSound.sfx_ui_expfly_get,
        }).ToString());
    }

    /// <summary>False when the icon has arrived.</summary>
    bool Move(Coin coin, Vector3 source, Vector3 target, float flyTime)
    {
        var place = coin.mTransform.Position;
        if (coin.BombTime < PhaseSeconds)
        {
            coin.mTransform.Position = Maths.Lerp(place, place + (place - source) * bombRange,
                Time.Delta * 0.6f * mMoveCoinBombSpeedCurve.Evaluate(coin.BombTime * 2));
            coin.BombTime += Time.Delta;
            return true;
        }
        coin.mTransform.Position = Maths.Lerp(place, target, Time.Delta * 30 * mMoveSpeedCurve.Evaluate(coin.mMoveTime * 2) * flyTime);
        coin.mTransform.LocalScale = new(mMoveCoinScaleCurve.Evaluate(coin.mMoveTime * 2));
        coin.mMoveTime += Time.Delta;
        if (coin.mMoveTime < PhaseSeconds) return true;
        coin.mMoveTime = -1;
        coin.BombTime = 0;
        coin.mTransform.Object.Active = false;
        return false;
    }

    Coin addCoin(int index, Vector3 source, List<Coin> pool)
    {
        var coin = pool[index];
        coin.mTransform.Position = source + new Vector3(Rng.Looks.Range(-bombRange, bombRange), Rng.Looks.Range(-bombRange, bombRange), 0);
        coin.mTransform.Object.Active = true;
        coin.mMoveTime = coin.BombTime = 0;
        coin.mTransform.LocalScale = Vector3.One;
        return coin;
    }

    // ---- icons

    /// <summary>Those that no other flight moves: it would keep them, and this one's counter, in the air.</summary>
    List<Coin> TakeIcons(fly_type type, int count)
    {
        if (PoolOf(type) is not { } pool) return [];
        count = Math.Min(count, coinCount);
        if (pool.Count(static coin => !coin.IsTaken) < count) pool.AddRange(GetFlyobj(type) ?? []);
        List<Coin> icons = [.. pool.Where(static coin => !coin.IsTaken).Take(count)];
        foreach (var coin in icons) coin.IsTaken = true;
        return icons;
    }

    List<Coin>? PoolOf(fly_type type) => type switch
    {
        fly_type.Coin => coins,
        fly_type.Gem => gens,
        fly_type.Exp => exps,
        fly_type.Cereal => Cereal,
        fly_type.Meat => Meat,
        fly_type.Vegetable => Vegetable,
        fly_type.Dairy => Dairy,
        fly_type.Seafood => Seafood,
        fly_type.Egg => Egg,
        fly_type.EpicBoxKey => EpicBoxKey,
        fly_type.LegendBoxKey => LegendBoxKey,
        fly_type.BuildIngredient => BuildIngredient,
        fly_type.HeadSprint => HeadSprint,
        fly_type.HeadMultiple => HeadMultiple,
        _ => null,
    };

    /// <summary>Makes the icons. Those of other kinds have no picture that flies.</summary>
    public void COIN()
    {
        coins = GetFlyobj(fly_type.Coin);
        gens = GetFlyobj(fly_type.Gem);
        exps = GetFlyobj(fly_type.Exp);
        EpicBoxKey = GetFlyobj(fly_type.EpicBoxKey);
        LegendBoxKey = GetFlyobj(fly_type.LegendBoxKey);
        BuildIngredient = GetFlyobj(fly_type.BuildIngredient);
        Cereal = GetFlyobj(fly_type.Cereal);
        Meat = GetFlyobj(fly_type.Meat);
        Vegetable = GetFlyobj(fly_type.Vegetable);
        Dairy = GetFlyobj(fly_type.Dairy);
        Seafood = GetFlyobj(fly_type.Seafood);
        Egg = GetFlyobj(fly_type.Egg);
        XGlobal.CoinEffectLoaded = true;
    }

    public List<Coin>? GetFlyobj(fly_type type)
    {
        if (UIEffectsManage.Instance is not { } effects || effects.GetCoin_move(type) is not { } icon) return null;
        var pool = new List<Coin>(coinCount);
        for (int i = 0; i < coinCount; i++)
        {
            var copy = icon.Clone();
            copy.Active = false;
            copy.SetParent(effects.flyingLayer ?? effects.Object, false);
            pool.Add(new Coin { mTransform = copy.Transform });
        }
        return pool;
    }
}
