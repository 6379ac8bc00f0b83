/*
 * Builds the shark prefab as one tree with two separate figures of the same model, one for the
 * leap and one for the tow. Make creates the clip players, particle systems, rope and trigger box
 * first, then gives the same instances both to SharkController and to the child objects, so the
 * controller holds just what the scene shows. Clip players and particles are set not to start by
 * themselves. Splash and Foam set up particle systems and can be used by other code in the
 * assembly.
 */
namespace LarderLane;

static class Shark
{
    /// <summary>
    /// TowDepth is added to the height of body, wake and dive alike, so changing it moves them
    /// together: the body comes to 10 - 4.5 = 5.5, the wake to 10.7, the dive to 10.
    /// </summary>
    const float Ahead = 62, InWater = -1.2f, Swimming = -4.5f, BeforeTow = 36, TowDepth = 10, Surface = 0.7f;

    /// <summary>Goes along with the runner through the canal city, unseen until a tow begins.</summary>
    [Template("Prefabs/dynamicload/Shark")]
    static SceneObject Make()
    {
        var model = Resources.Load<Model>("Models/Canal/shark")!;
        // Inside Make, a plain Clip(name) calls this function, while new Clip(...) still makes the
        // type. If the model has no such clip the null gets through, as the ! only quiets the
        // compiler.
        Clip Clip(string name) => model.Clip(name)!;
        var (leaping, leapingBody) = Figure("Leaping Shark", Clip("leap"), Clip("pose"), Clip("throw"));
        leapingBody.LocalPosition = new(0, InWater, Ahead);
        leapingBody.Add(new OnTheWater { height = InWater });
        var (towing, towingBody) = Figure("Towing Shark", Clip("swim"), Clip("dive"));
        towingBody.LocalPosition = new(0, TowDepth + Swimming, BeforeTow);
        towingBody.Add(new DivesBelow());

        var wake = Foam(170, (0.4f, 0.8f), (0.7f, 2), (3, 12));
        wake.FromSize = new(11, 1, 8);
        var wakeSet = new SceneObject("Wake") { LocalPosition = new(0, TowDepth + Surface, BeforeTow - 6), Components = [wake] };
        wakeSet.Holding(new SceneObject("Lines")
        {
            Components = [new WakeLines { spray = wake }], Children = [Flat("wake", new(0, 0, 8), 1.5f), Flat("foam_ring", new(0, 0, 6), 2.2f)],
        });
        var dive = Splash();
        towing.Object.Holding(wakeSet, new SceneObject("Dive") { LocalPosition = new(0, TowDepth, BeforeTow + 8), Components = [dive] });

        // A system for each of three places in the tree: two at 62 ahead, the third at 31.
        ParticleSystem water = Splash(), leaves = Splash(), enters = Splash();
        var rope = TowRope.Make();
        // It lasts as long as the leap, but the rope has its full reach at 0.3 already; whoever
        // changes the leap clip changes this length too.
        var thrown = new Clip("throw", model.Clip("leap")!.Length)
            .Animate<ThrownRope>("", static r => r.reach, static (r, to) => r.reach = to, Easing.Smooth, (0, 0), (0.3f, 1));
        var ropeAni = new ClipPlayer { Clips = [thrown], PlaysDefault = false };
        // Spans 44 to 80 ahead, -3 to 13 in height and 7 to either side, around the place of the
        // leaping body.
        var box = new BoxCollider { Center = new(0, 5, Ahead), Size = new(14, 16, 36), IsTrigger = true };

        return new("Shark")
        {
            Tag = Tags.Player,
            Components =
            [
                box,
                new SharkController
                {
                    ropeAni = ropeAni, ropeClip = thrown, sharkAni = leaping, sharkRunAni = towing, sharkCollider = box,
                    sharkClips = [Clip("leap"), Clip("pose"), Clip("throw")], sharkRunClips = [Clip("swim"), Clip("dive")],
                    sharkRunParticle = [wake, dive], sharkWater = water, sharkExitStartParticle = leaves, sharkExitParticle = enters,
                    LineTrans = Ring(towingBody), LineEndTrans = Ring(leapingBody), exitLocalPos = default,
                    sharkRunAudioClip = Sound("shark_swim"), sharkStartLeaveWaterSource = Sound("shark_leap"),
                    sharkStartIntoWaterSource = Sound("shark_splash"), sharkExitLeaveWaterSource = Sound("shark_leap"),
                    sharkExitIntoWaterSource = Sound("shark_splash"),
                    // it leaves the water in frame 25 of the leap, and is back in frame 63
                    startSlowFrameRate = 28, endSlowFrameRate = 46, showRopeFrameRate = 23, hideRopeFrameRate = 82, sharkWaterParticleFrameRate = 25,
                    sharkStartLeaveWaterSourceFrame = 22, sharkStartIntoWaterSourceFrame = 61,
                    sharkExitStartParticelFrame = 5, sharkExitParticelFrame = 24,
                    sharkExitLeaveWaterSourceFrame = 4, sharkExitIntoWaterSourceFrame = 23,
                },
            ],
            Children =
            [
                leaping.Object, towing.Object,
                new("Thrown Rope") { Components = [ropeAni, rope, new ThrownRope { line = rope }] },
                AtSurface("Leap Splash", water, Ahead), AtSurface("Leaves Water", leaves, Ahead), AtSurface("Enters Water", enters, Ahead / 2),
            ],
        };

        (ClipPlayer, SceneObject) Figure(string name, params Clip[] clips)
        {
            var player = new ClipPlayer { Clips = clips, PlaysDefault = false };
            var body = new SceneObject("Body") { Components = [new SkinnedRenderer { Model = model }] };
            // Ring searches below this body for the node "tow"; without the bones it would find
            // nothing, and the null would throw there.
            model.BonesBelow(body);
            // The new object needs no variable: Make reaches it again as the player's Object.
            new SceneObject(name) { Components = [player], Children = [body] }.SetActive(true);
            return (player, body);
        }

        static Transform Ring(SceneObject body) => body.FindDeep("tow")!.Transform;
        static AudioClip? Sound(string name) => Resources.Load<AudioClip>("Sounds/" + name);

        // Scaled in width and length only, so a flat shape keeps its height.
        static SceneObject Flat(string foam, Vector3 at, float size) => new(foam)
        {
            LocalPosition = at, LocalScale = new(size, 1, size),
            Components = [new MeshRenderer { Model = Resources.Load<Model>("Models/Canal/" + foam), CastsShadow = false }],
        };

        // OnTheWater keeps its default height here, unlike on the leaping body, which sets -1.2.
        static SceneObject AtSurface(string name, ParticleSystem splash, float ahead) =>
            new(name) { LocalPosition = new(0, 0, ahead), Components = [splash, new OnTheWater()] };
    }

    internal static ParticleSystem Splash()
    {
        // Starts from the common splash and overrides what differs. Burst equals MaxParticles, so
        // one burst may use up all 128; change them together. Straight up at the top speed of 66,
        // against a pull of 90, a drop turns after 66 / 90 = 0.73 seconds, about 24 units up.
        var splash = Particles.Splash();
        (splash.PlaysOnAwake, splash.MaxParticles, splash.Burst, splash.Speed, splash.Size) = (false, 128, 128, (20, 66), (0.8f, 2.8f));
        (splash.StartColor, splash.OtherColor) = ("FFFFFFF0", "CDF3FCE0");
        (splash.FromSize, splash.Lifetime, splash.Gravity, splash.ConeAngle) = (new(9), (0.7f, 1.3f), new(0, -90, 0), 30);
        return splash;
    }

    /// <summary>Foam that stays where it was made.</summary>
    internal static ParticleSystem Foam(float emission, (float, float) seconds, (float, float) size, (float, float) speed) => new()
    {
        PlaysOnAwake = false, Emission = emission, MaxParticles = 128, Lifetime = seconds, Size = size, Speed = speed, From = EmitFrom.Box,
        Gravity = new(0, -12, 0), Growth = (0.6f, 1.4f), StartColor = "F4FDFFD0", OtherColor = "BFEFFAC0", Shape = ParticleShape.Disc,
    };
}
