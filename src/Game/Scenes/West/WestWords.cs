namespace LarderLane;

/// <summary>What only the frontier town and its mine have in store.</summary>
static class WestWords
{
    const float LaneWidth = Track.LaneWidth, Reach = 44;

    static readonly Lane[] lanes = Enum.GetValues<Lane>();

    /// <summary>He can be jumped over, just so.</summary>
    public static Stretch Bull(this Stretch stretch, Lane lane, float z) => stretch.Animal("bull", lane, z, 13);

    /// <summary>A mole whose cart has run away with him.</summary>
    public static Stretch Mole(this Stretch stretch, Lane lane, float z) => stretch.Animal("mine_mole", lane, z, 12, 0.6f);

    /// <summary>Rolls towards the runner, too big to be jumped over.</summary>
    public static Stretch Boulder(this Stretch stretch, Lane lane, float z)
    {
        const float radius = 9, speed = 0.5f;
        var ball = stretch.Kit.Show("boulder", new(0, radius, radius));
        ball.Add(stretch.Scripted(new Rolling { radius = radius }));
        return stretch.Lay(lane, z, stretch.Obstacle("boulder", 0, 2.5f * radius, 2 * radius, Tags.HitMovingSmallCar, false)
            .Holding(new SceneObject("Body") { Children = [ball] })
            .With(new TrackObject(), new MovingTrain { speed = speed, trainCount = 1, halfLengthOfEachSection = (int)radius },
                new AudioSource { Clip = Resources.Load<AudioClip>("Sounds/boulder_roll"), SpatialBlend = 0.5f }));
    }

    // ---- carts

    /// <summary>A cart waits on each lane.</summary>
    public static Stretch Carts(this Stretch stretch, float z, bool playSound = true)
    {
        foreach (var lane in lanes)
        {
            var cart = new MeshRenderer { Model = stretch.Kit.Model("cart_ride") };
            var zone = new BoxCollider { Center = new(0, Reach / 2, 0), Size = new(Stretch.Width, Reach, 18), IsTrigger = true };
            stretch.Add(new("Cart")
            {
                LocalPosition = Stretch.At(lane, z),
                Components =
                [
                    new TrackObject(), cart, zone,
                    new MineCarPickUP { IsEnter = true, playSound = playSound, meshRenderer = cart, pickupCollider = zone },
                ],
            });
        }
        return stretch;
    }

    /// <summary>Here the ride ends, on all lanes.</summary>
    public static Stretch EndOfRide(this Stretch stretch, float z)
    {
        var zone = new BoxCollider { Center = new(0, Reach, 0), Size = new(3 * LaneWidth, 2 * Reach, 18), IsTrigger = true };
        return stretch.Add(new("End of Ride")
        {
            LocalPosition = new(0, 0, z), Components = [new TrackObject(), zone, new MineCarPickUP { pickupCollider = zone }]
        });
    }

    /// <summary>A pad on each lane throws the runner out of his cart and into the next, which waits where the rails go on.</summary>
    public static Stretch CartJump(this Stretch stretch, float z, float way, Lane coins)
    {
        const float height = 46, speed = 190, cartBehind = 14, padLength = 28;
        foreach (var lane in lanes)
        {
            SceneObject end = new("Landing") { LocalPosition = new(0, 0, way) }, cart = stretch.Kit.Show("cart_empty", new(0, 0, -cartBehind));
            var zone = new BoxCollider { Center = new(0, Reach / 2, padLength / 2), Size = new(Stretch.Width, Reach, padLength), IsTrigger = true };
            stretch.Add(new("Cart Pad")
            {
                LocalPosition = Stretch.At(lane, z),
                Components =
                [
                    new TrackObject(), zone,
                    new MineBoundJumpPickUp
                    {
                        jumpHeight = height, jumpDistance = way, totalDistance = way, curJumpSpeed = speed, EndTrans = end.Transform,
                        pickupCollider = zone, MineCarMesh = cart.Get<MeshRenderer>(),
                    },
                ],
                Children = [end, cart, stretch.Kit.Show("pad_cart", default)],
            });
        }
        for (float t = 0.12f; t < 0.95f; t += 15 / way) stretch.Coin(coins, z + t * way, ObliqueMotion.CalcHeight(t) * height);
        return stretch.Carts(z + way, false);
    }
}
