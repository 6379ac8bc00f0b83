/*
 * Builds the things a runner can pick up, each as a scene object with a TrackObject, a trigger box
 * and a pickup component that holds references to its renderer and box. Coin, coin bag and cards
 * have builders of their own; the others go through Pickup, which wires any IPickup in the same
 * way. Make serves a whole family of paths by looking the path up in two tables. The pickups' own
 * shapes and boxes start disabled, so they are neither seen nor touched until something enables
 * them through those references.
 */
using static LarderLane.GameNode;

namespace LarderLane;

/// <summary>What lies on the track. All hover a little, turn, and are easy to touch: they fill their lane.</summary>
static class RandomPickup
{
    const float Hover = 2.5f;
    /// <summary>
    /// Width, height and depth of the trigger boxes; Touch makes each stand on the ground.
    /// </summary>
    static readonly Vector3 reach = new(12, 13, 6), coinReach = new(10, 10, 5);

    [Template(Pickup_Coin)]
    static SceneObject MakeCoin()
    {
        var face = Shape("coin");
        // The second shape hangs below the pivot at 0.8 of the size, so it hovers and turns with
        // the coin, while Coin holds the two apart and can switch them separately.
        var twice = Shape("token_coins");
        var touch = Touch(coinReach);
        var pivot = new SceneObject("Pivot")
        {
            LocalPosition = new(0, Hover, 0), Components = [face], Children = [new("Twice") { LocalScale = new(0.8f), Components = [twice] }]
        };
        var coin = new Coin { meshRenderer = face, pickupCollider = touch, doubleCoinRender = [twice] };
        // The target is the pivot and not the root, so turning it leaves the trigger box as it is.
        return new("Coin") { Components = [new TrackObject(), touch, coin, new PickupRotate { target = pivot.Transform }], Children = [pivot] };
    }

    [Template(Pickup_CardBag)]
    static SceneObject MakeCoinBag()
    {
        var face = Shape("coin_purse");
        var touch = Touch(reach);
        var pivot = new SceneObject("Pivot") { LocalPosition = new(0, Hover, 0), LocalScale = new(1.15f), Components = [face, new AutoRotate(), new StaysBehind()] };
        return new("Coin Bag")
        {
            Components =
            [
                new TrackObject(), touch, new CoinBag { meshRenderer = face, pickupCollider = touch },
                new PickupRotate { IsCoinbag = true, target = pivot.Transform },
                new AudioSource { Clip = Resources.Load<AudioClip>("Sounds/coinbag_burst") },
            ],
            Children = [pivot],
        };
    }

    /// <summary>One should see and hear it from far away: it stands in a column of light.</summary>
    [Template(Pickup_Cards)]
    static SceneObject MakeCards()
    {
        // The model is taken for CardBag1 and curbagType below says the same; change both
        // together, or the component holds another type than the bag it shows.
        var bag = new SkinnedRenderer { Model = CarBagPikckup.ModelOf(CardBagType.CardBag1), Hidden = ["glow"], Enabled = false };
        var shaft = new MeshRenderer { Model = Resources.Load<Model>("Models/Forest/light_search"), CastsShadow = false, Tint = new(0.9f, 0.55f, 0.1f) };
        ParticleSystem halo = Particles.Glow(), glitter = Particles.Sparkles();
        (halo.Size, halo.StartColor, halo.PlaysOnAwake) = ((13, 16), "FFC84A30", false);
        (glitter.Emission, glitter.FromSize, glitter.PlaysOnAwake) = (22, new(5, 7, 5), false);
        var glow = new Glow { meshRenderer = shaft };
        var call = new AudioSource
        {
            Clip = Resources.Load<AudioClip>("Sounds/cards_call"), Loop = true, SpatialBlend = 1, MinDistance = 18, MaxDistance = 260, Volume = 0.5f,
            StopsWithTime = true,
        };
        var touch = Touch(reach);
        // The face plays a clip of the bag's own model; if that model did not load, the ?. leaves
        // the player without a default clip instead of throwing.
        return new("Cards")
        {
            Components =
            [
                new TrackObject(), touch, call,
                new CarBagPikckup
                {
                    skinmeshRender = bag, pickupCollider = touch, glow = glow, particles = [halo, glitter],
                    curbagType = CardBagType.CardBag1, call = call
                },
            ],
            Children =
            [
                new("Face") { LocalPosition = new(0, Hover, 0), LocalAngles = new(0, 180, 0), Components = [bag, new ClipPlayer { DefaultClip = bag.Model?.Clip("idle_wobble") }, new StaysBehind()] },
                new("Light") { LocalScale = new(0.4f, 0.32f, 0.4f), Components = [glow, shaft, new StaysBehind()] },
                new("Halo") { LocalPosition = new(0, 8, 0), Components = [halo] },
                new("Glitter") { LocalPosition = new(0, 8, 0), Components = [glitter] },
            ],
        };
    }

    /// <summary>
    /// The size of 0.85 replaces the usual 1.2. This model and the raft lie in Props, so the
    /// default folder World would not find them.
    /// </summary>
    [Template(Pickup_Basket_effect)] static SceneObject MakeBasket() => Pickup("box_gold", new BoxPickUp(), "Props", 0.85f);
    [Template(Pickup_raft)] static SceneObject MakeRaft() => Pickup("raft", new RaftPickup(), "Props");

    /// <summary>Power-ups, and what events let the player collect: all that is special about them stands in their rows.</summary>
    [Template("Prefabs/RandomPickup/*")]
    static SceneObject? Make(string path)
    {
        // The row's index in CollectionKind.All becomes curActivityId, so reordering that table
        // changes the id a template gives. FindIndex returns -1 for a path that is not in it.
        int collected = Array.FindIndex(CollectionKind.All, kind => kind.Template == path);
        // A collection row wins if a path stands in both tables. A path in neither gives null, not
        // an empty object.
        return collected >= 0 ? Pickup(CollectionKind.All[collected].Model, new FoodBasketPickUp { curActivityId = collected }, "Props")
            : Array.Find(PowerUpKind.OnTrack, kind => kind.Template == path) is { } find ? Pickup(find.Model, find.MakePickup()) : null;
    }

    /// <summary>It belongs to its piece of track, not to the pool.</summary>
    public static SceneObject GreatChest()
    {
        var shaft = new MeshRenderer { Model = Resources.Load<Model>("Models/Forest/light_search"), CastsShadow = false, Tint = new(0.9f, 0.55f, 0.1f) };
        ParticleSystem glitter = Particles.Sparkles(), halo = Particles.Glow();
        (glitter.Emission, glitter.FromSize, halo.Size, halo.StartColor) = (30, new(9, 9, 7), (20, 24), "FFC84A38");
        var effect = new SuperChestEffect { particleSystems = [glitter, halo], glowRenderers = [shaft] };
        // StartEffect is handed over as a delegate, so the effect has to exist before the pickup,
        // and the pickup needs to know nothing of SuperChestEffect.
        var chest = Pickup("treasure_box", new PickupSuperChest { setVisibleAct = effect.StartEffect }, size: 2);
        // Light sits 9 below a parent that is 9 up, which puts the shaft back on the ground. The
        // glitter here comes on top of the one that Pickup has already added.
        return chest.Holding(
            new SceneObject("Splendour") { LocalPosition = new(0, 9, 0), Components = [glitter, effect] }.Holding(
                new SceneObject("Halo") { Components = [halo] },
                new SceneObject("Light") { LocalPosition = new(0, -9, 0), LocalScale = new(0.6f, 0.4f, 0.6f), Components = [shaft, new StaysBehind()] }));
    }

    /// <summary>
    /// Wires a pickup to a new face, box and glitter and returns the object that holds them. It
    /// writes these into the pickup passed in, so each call needs an instance of its own: a shared
    /// one would point at the last object only. SpringReward builds its rewards with it too, at a
    /// larger size.
    /// </summary>
    public static SceneObject Pickup(string model, IPickup pickup, string folder = "World", float size = 1.2f)
    {
        var face = Shape(model, folder);
        var glitter = Particles.Sparkles();
        glitter.PlaysOnAwake = false;
        pickup.meshRenderer = face;
        // Has to be set before the tree is made, as the Components list below reads the collider
        // back from the pickup.
        pickup.pickupCollider = Touch(reach);
        pickup.particle = glitter;
        // Only the face has the scale: the touch box stays 12 by 13 by 6, whatever size is asked
        // for.
        return new(model)
        {
            Components = [new TrackObject(), pickup.pickupCollider, pickup],
            Children =
            [
                new("Face") { LocalPosition = new(0, Hover, 0), LocalScale = new(size), Components = [face, new AutoRotate(), new StaysBehind()] },
                new("Glitter") { LocalPosition = new(0, 7, 0), Components = [glitter] },
            ],
        };
    }

    static MeshRenderer Shape(string model, string folder = "World") =>
        new() { Model = Resources.Load<Model>($"Models/{folder}/{model}"), Enabled = false };

    /// <summary>
    /// Raised by half its height so that it begins at the ground: for reach the middle is at 6.5
    /// and the box goes from 0 to 13.
    /// </summary>
    static BoxCollider Touch(Vector3 size) => new() { Center = new(0, size.Y / 2, 0), Size = size, IsTrigger = true, Enabled = false };
}
