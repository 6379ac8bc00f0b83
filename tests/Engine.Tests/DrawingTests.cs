/*
 * Checks the parts that prepare a picture, such as cameras, view volumes, models, particles,
 * trails and materials, by their numbers and not by drawing anything. Tests that need a scene add
 * their objects to _world and step it. Others only compare loaded meshes or materials with each
 * other. Expected values are mostly ranges, because frames and meshes do not come out at round
 * numbers.
 */
namespace LarderLane.Tests;

public sealed class DrawingTests : IDisposable
{
    readonly World _world = new();

    public void Dispose() => _world.Dispose();

    [Fact]
    public void A_game_that_nobody_plays_stands_still_for_its_pictures()
    {
        // The painting takes 50 ms, so a Prepare that returned before it was done would be caught
        // by the check that follows at once.
        var slow = Texture.FromPainting(1, 1, static () =>
        {
            Thread.Sleep(50);
            return new(1, 1);
        });
        Assert.True(slow.Prepare().IsReady);
    }

    /// <summary>
    /// Makes new cameras at each reading, so no test gets one that already hangs in another scene.
    /// They cover the defaults, a narrow view in a part of the screen, and a view without
    /// perspective.
    /// </summary>
    public static TheoryData<Camera> Cameras => new()
    {
        new Camera(),
        new Camera { FieldOfView = 30, Viewport = new(0.5f, 0.25f, 0.5f, 0.5f) },
        new Camera { Orthographic = true, OrthographicSize = 20 },
    };

    [Theory, MemberData(nameof(Cameras), DisableDiscoveryEnumeration = true)]
    public void What_a_camera_shows_at_a_point_lies_on_the_ray_through_it(Camera camera)
    {
        // Moved and turned about two axes, so that a mixed-up axis or a forgotten camera position
        // shows.
        _world.Add(new SceneObject { LocalPosition = new(3, 20, -40), LocalAngles = new(15, 30, 0), Components = [camera] });
        var point = camera.Transform.ToWorld(new(2, 3, 50));

        var screen = camera.WorldToScreen(point);
        var (origin, direction) = camera.PointerRay(new(screen.X, screen.Y));

        // The depth is measured along the camera's axis, so it is 50 although the point is about
        // 50.13 away.
        Assert.Equal(50, screen.Z, 3);
        Near(point, camera.ScreenToWorld(screen));
        // Measured from the ray's own origin, because without perspective the ray does not start
        // at the camera's centre.
        Near(point, origin + direction * Vector3.Distance(origin, point));
        Assert.True(camera.WorldToViewport(point) is { X: > 0.5f, Y: > 0.5f }, "right and up of the middle");
        Near(new(0.5f, 0.5f, 9), camera.WorldToViewport(camera.Transform.ToWorld(new(0, 0, 9))));
    }

    [Fact]
    public void The_main_camera_is_one_that_is_on()
    {
        var first = _world.Add(new SceneObject { Tag = "MainCamera", Components = [new Camera()] });
        Assert.Same(first.Get<Camera>(), Camera.Main);
        first.Active = false;
        Assert.Null(Camera.Main);
    }

    /// <summary>
    /// The sphere has a radius of 10. At -5 its centre is behind the camera but it reaches 5 in
    /// front, while at -50 it is behind altogether.
    /// </summary>
    [Theory]
    [InlineData(0, 0, 50, true)]
    [InlineData(0, 0, -50, false)]
    [InlineData(60, 0, 50, false)]
    [InlineData(0, 0, 2000, false)]
    [InlineData(0, 0, -5, true)]             // reaches into the picture
    public void A_view_tells_what_it_sees(float x, float y, float z, bool seen)
    {
        var camera = _world.Add(new SceneObject { Components = [new Camera()] }).Get<Camera>()!;
        Assert.Equal(seen, new Frustum(camera.View * camera.Projection).Sees(new(x, y, z), 10));
    }

    [Fact]
    public void Things_hung_on_a_bone_follow_its_clips_also_in_another_costume()
    {
        var model = Resources.Load<Model>("Models/Characters/quillo")!;
        var body = new SkinnedRenderer { Model = model };
        var player = new ClipPlayer();
        player.AddClip(model.Clip("Run1")!, "Run1");
        _world.Add(new SceneObject { Components = [body, player] });
        var hat = new SceneObject("hat");
        // With false the hat keeps its local place, so it sits on the bone itself, and "before" is
        // the head's position at rest.
        hat.SetParent(body.Bone("head"), false);
        var before = hat.Position;

        // The change of model must keep the bone objects: a new "head" would leave the hat on an
        // old one that the clip no longer moves.
        body.Model = Resources.Load<Model>("Models/Characters/quillo_pirate");
        player.Play("Run1");
        _world.Run(0.2f);

        Assert.Same(body.Bone("head"), hat.Parent);
        Assert.True(before.Y > 5, "the head is up");
        Assert.NotEqual(before, hat.Position);
    }

    [Fact]
    public void A_part_of_a_model_turns_about_its_own_pivot()
    {
        var model = Resources.Load<Model>("Models/West/swing")!;
        var part = model.Mesh("rope")!;
        // The rope's top lies near 0 although the whole model is over 50 high, so its points are
        // counted from its own pivot.
        Assert.InRange(part.Bounds.Max.Y, -2, 1);
        Assert.True(model.Bounds.Max.Y > 50 && part.Vertices.Length < model.Mesh()!.Vertices.Length);
    }

    [Fact]
    public void Particles_fly_once_or_until_stopped_and_may_outlast_a_pause()
    {
        var burst = new ParticleSystem { Loops = false, Emission = 0, Burst = 10, Duration = 0.2f, Lifetime = (1, 1) };
        var fountain = new ParticleSystem { Emission = 20, Lifetime = (0.5f, 0.5f), InRealTime = true };
        _world.Add(new SceneObject { Components = [burst], Children = [new SceneObject { Components = [fountain] }] });
        // The burst stops playing after 0.2 s, but its ten particles live for 1 s: alive at 0.5 s,
        // gone at 1.2 s.
        _world.Run(0.5f);
        Assert.Equal((10, false, true), (burst.Count, burst.IsPlaying, burst.IsAlive));
        _world.Run(0.7f);
        Assert.False(burst.IsAlive);

        Time.Scale = 0;
        // While game time stands still the burst cannot begin. The fountain runs in real time and
        // keeps about 20 * 0.5 = 10 particles.
        burst.Play(false);
        _world.Run(2);
        Assert.Equal(0, burst.Count);
        Assert.InRange(fountain.Count, 8, 11);
        burst.Stop();                            // with all below
        // A little more than the lifetime of 0.5 s, so particles already in the air can run out
        // after the stop.
        _world.Run(0.6f);
        Assert.False(fountain.IsAlive);
    }

    [Fact]
    public void A_trail_is_as_long_as_its_time()
    {
        var trail = new TrailRenderer { Time = 0.5f };
        var comet = _world.Add(new SceneObject { Components = [trail] });
        // One unit a frame is 60 a second, so a trail of 0.5 s is about 30 long. Two seconds of
        // flight make sure that older points are dropped.
        for (int i = 0; i < 120; i++)
        {
            comet.LocalPosition += new Vector3(0, 0, 1);
            _world.Step(1 / 60f);
        }
        Assert.InRange(trail.Bounds.Size.Z, 28, 32);
        // Switching off and on clears the trail, or it would reach from the old place to the new
        // one.
        comet.Active = false;
        comet.Active = true;
        Assert.Equal(0, trail.Bounds.Size.Z);
    }

    [Fact]
    public void Recoloured_copies_of_a_material_still_share_one_call()
    {
        var gold = new Material(Shading.Metal);
        gold.SetColor("_MainColor", "FFCC00");
        var copy = gold.Copy();
        // Changes the copy's colour only: the original keeps its alpha of 1, and both still have
        // the same Surface. An offset of the texture does part them.
        copy.SetColor("_BlendColor", new(1, 1, 1, 0.5f));
        Assert.Equal(1, gold.GetColor("_BlendColor").A);
        Assert.Equal(gold.GetColor("_MainColor"), copy.GetColor("_MainColor"));
        Assert.Same(gold.Surface, copy.Surface);
        copy.TextureOffset = new(0.5f, 0);
        Assert.NotSame(gold.Surface, copy.Surface);
    }

    [Fact]
    public void Far_away_a_model_has_fewer_triangles_and_the_same_size()
    {
        var near = Resources.Load<Model>("Models/World/house_cafe")!.Mesh()!;
        var far = Bounds.None;
        // The coarsest level has its own indices but uses the vertices of the full mesh, so its
        // bounds are gathered corner by corner.
        foreach (ushort corner in near.IndicesAt(near.LevelAt(Detail.Levels - 1))) far = far.With(near.Vertices[corner].Position);
        Assert.True(near.Corners[^1] < near.Indices.Length / 2);
        // Leaving out corners can only shrink the house, and it may lose at most a quarter of its
        // height.
        Assert.InRange(far.Size.Y / near.Bounds.Size.Y, 0.75f, 1);
    }

    /// <summary>
    /// Allows 0.02 of distance, as the way to the screen and back is not exact in floats.
    /// </summary>
    static void Near(Vector3 expected, Vector3 actual) =>
        Assert.True(Vector3.Distance(expected, actual) < 0.02f, $"expected {expected}, found {actual}");
}
