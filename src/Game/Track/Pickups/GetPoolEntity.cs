namespace LarderLane;

/// <summary>A place on a piece of track that shows a pickup from the pool.</summary>
public sealed class GetPoolEntity : BaseO
{
    /// <summary>What lies here; none where it is one of the things that only <see cref="curType"/> can say.</summary>
    public PowerUpKind? Kind;
    PickUPEntityType _other;

    static readonly PowerUpKind?[] kinds =
    [
        null, null, PowerUpKind.DoubleScore, PowerUpKind.Gem, PowerUpKind.Shoes, PowerUpKind.Chest, PowerUpKind.Jetpack, PowerUpKind.Magnet, null,
        PowerUpKind.DoubleCoins, null, PowerUpKind.CardBag,
    ];

    public PickUPEntityType curType
    {
        get => Kind == null ? _other : (PickUPEntityType)Math.Max(0, Array.IndexOf(kinds, Kind));
        set => (Kind, _other) = (kinds[(int)value], value);
    }

    public SceneObject? entity;
    IPickup? tempPickup;

    public void GetObject()
    {
        if (Path() is not { } path || GameLogic.EffectGet(path, true) is not { } found) return;
        entity = found;
        found.SetParent(Object, false);
        found.LocalPosition = Vector3.Zero;
        found.LocalScale = Vector3.One;
        found.LocalAngles = curType == PickUPEntityType.activityCollection ? new(0, 180, 0) : Vector3.Zero;
        if (curType == PickUPEntityType.pickup_basket && found.Children is [var first, ..]) first.Get<ParticleSystem>()?.Play();
        tempPickup = found.GetInChildren<IPickup>();
        if (tempPickup == null) return;
        tempPickup.SetTempPoolEntity(this);
        tempPickup.OnActivate();
    }

    /// <summary>Gives back what is still here; what was taken may be shown elsewhere by now.</summary>
    public void CacheObject()
    {
        if (entity?.Parent == Object) GameLogic.EffectCache(entity);
        Forget();
    }

    public void Forget()
    {
        entity = null;
        tempPickup = null;
    }

    string? Path() => curType switch
    {
        PickUPEntityType.pickup_basket => IsBasketDue() ? GameNode.Pickup_Basket_effect : null,
        PickUPEntityType.activityCollection => PathOfCollection(),
        PickUPEntityType.CardBag => GameNode.Pickup_CardBag,
        PickUPEntityType.Cards when PlayerInfo.Instance.tutorialCompleted && !SpawnUpgradeManager.Instance.IsCardBagDue(Transform.Position.Z) => null,
        _ => Kind?.Template,
    };

    /// <summary>
    /// None before the first room is built, since a box leads past that lesson. Who is then sent for one finds the first at once, in
    /// every run, and the next soon after those that he misses. None lies there for whom all four places at home are taken.
    /// </summary>
    static bool IsBasketDue()
    {
        const float secondsInLesson = 6;
        if (!Opens.Baskets) return false;
        var game = Game.Instance;
        float now = game.GetDuration(), last = game.inCityTime;
        if (TutorialStep.Basket.IsNow ? last > 0 && now < last + secondsInLesson : now <= last + GlobalData.Instance.FoodBasketShowTime) return false;
        if (PlayerInfo.Instance.IsBoxFull()) return false;
        game.inCityTime = Math.Max(now, float.Epsilon);
        return true;
    }

    static string? PathOfCollection() =>
        !Opens.Events || IngameScreen.instance is not { collectionReward.IsActiveInHierarchy: true } screen ? null
            : CollectionKind.All.ElementAtOrDefault(screen.curCollectionId)?.Template;
}
