/*
 * Lets a bot play city after city and searches the recording for uneven movement. Measure gets a
 * list of frames from Record, hands it to Find for runner and camera and to FindFrozen for poses
 * that stand still, and prints the jumps grouped by the change of way near them. Change builds the
 * text that ties counts and jumps together, so both must go on using it. One Playground serves all
 * cities, and a fault in it ends the recording.
 */
using LarderLane.Bots;

namespace LarderLane.Bench;

/// <summary>
/// Follows runner and camera frame by frame through all cities, and tells where either of them jumps: a step that neither the frames
/// before nor those after it explain. A new speed is no jump, a frame in which the world stands still is one.
/// </summary>
static class Motion
{
    public const string Argument = "motion";

    const int Around = 5, LeastFrozen = 5;
    const float LeastJump = 0.8f, GateAway = 80, SecondsBetweenFlights = 30;

    readonly record struct Frame(string City, string Place, double Time, string Way, Vector3 Runner, Vector3 Camera, float View, float Speed, float Pose, string Clips)
    {
        public Vector3 At(bool camera) => camera ? Camera : Runner;
    }

    readonly record struct Jump(string When, string What, float Size, Frame At);

    /// <param name="only">A city's name, or all.</param>
    /// <param name="file">Where all frames are written, if anywhere.</param>
    public static void Measure(float minutes, string? only, int seed, string? file)
    {
        using var record = file == null ? null : new StreamWriter(file);
        record?.WriteLine("city\tpiece\tseconds\tway\tx\ty\tz\tcamera x\tcamera y\tcamera z\tview\tspeed\tpose\tclips");
        var jumps = new List<Jump>();
        var changes = new SortedDictionary<string, int>();
        int frames = 0;
        using var ground = new Playground(seed);
        foreach (string city in Atlas.Scenes.Where(city => only is null or "all" || city == only))
        {
            var run = Record(ground, city, minutes * 60);
            frames += run.Count;
            foreach (var frame in run) record?.WriteLine(FormattableString.Invariant($"{frame.City}\t{frame.Place}\t{frame.Time:f3}\t{frame.Way}\t{frame.Runner.X:f2}\t{frame.Runner.Y:f2}\t{frame.Runner.Z:f2}\t{frame.Camera.X:f2}\t{frame.Camera.Y:f2}\t{frame.Camera.Z:f2}\t{frame.View:f1}\t{frame.Speed:f0}\t{frame.Pose:f3}\t{frame.Clips}"));
            for (int i = 1; i < run.Count; i++)
                if (run[i].Way != run[i - 1].Way) changes[Change(run, i)] = changes.GetValueOrDefault(Change(run, i)) + 1;
            jumps.AddRange(Find(run, camera: false));
            jumps.AddRange(Find(run, camera: true));
            jumps.AddRange(FindFrozen(run));
        }
        foreach (string fault in ground.Faults) Console.WriteLine(fault);
        Console.WriteLine($"{frames} frames; how often each way of moving followed another, and the jumps around it:");
        foreach (var (change, count) in changes) Tell(change, count);
        // A jump with no change near it carries the bare way, which is no key of the counts. The
        // title gets a prefix, so the way to look for is passed apart.
        foreach (string way in jumps.Select(static jump => jump.When).Distinct().Where(when => !changes.ContainsKey(when))) Tell("within " + way, 1, way);

        void Tell(string title, int count, string? when = null)
        {
            Console.WriteLine($"{count,4} {title}");
            foreach (var kind in jumps.Where(jump => jump.When == (when ?? title)).GroupBy(static jump => jump.What))
            {
                var worst = kind.MaxBy(static jump => jump.Size);
                Console.WriteLine($"       {kind.Key} jumps {kind.Count()} times, at most {worst.Size:f1} units: {worst.At.City}, {worst.At.Place}, {worst.At.Time:f2} s");
            }
        }
    }

    static List<Frame> Record(Playground ground, string city, float seconds)
    {
        var (game, bot, frames) = (Game.Instance, new Bot(), new List<Frame>());
        float flight = 0;
        // The length is checked between runs only, so the last run is played out and the list may
        // grow longer than asked.
        while (frames.Count < seconds / Playground.Frame && ground.Faults.Count == 0)
        {
            ground.StartRun(city);
            float since = 0;
            do
            {
                // This clock runs only while a head start is possible and goes on from one run to
                // the next in the same city, so a flight comes after 30 such seconds.
                if (game.CanHeadStart && (flight += Playground.Frame) > SecondsBetweenFlights)
                {
                    flight = 0;
                    game.PickupFlypack();
                }
                bot.Play();
                ground.World.Step(Playground.Frame);
                since += Playground.Frame;
                // In a do loop, continue goes to the condition, so a frame left out still meets
                // the checks for death and the 240 seconds.
                if (game.characterState == null && !game.IsInGame.Value) continue;
                var (body, view) = (game.character, View);
                frames.Add(new(city, Playground.PieceBelow?.Name ?? "", Time.Now, WayOf(game), body.characterRoot.Position, view.Transform.Position, view.FieldOfView, game.currentSpeed, PoseOf(game.characterAnimation!.Object),
                    string.Join('+', game.characterAnimation.States.Where(static state => state.Enabled).Select(static state => state.Name))));
            }
            while (!game.isDead && since < 240);
            ground.ReturnToMenu();
        }
        return frames;
    }

    /// <summary>Differs as soon as a joint has moved.</summary>
    static float PoseOf(SceneObject figure)
    {
        // Different weights keep movements from easily cancelling out: x up by 1 and y down by 1
        // gives -1, not 0. The figure's own place is left out, so gliding along with stiff limbs
        // doesn't change the sum.
        float pose = 0;
        foreach (var joint in figure.Children)
        {
            var (place, turn) = (joint.LocalPosition, joint.Transform.LocalRotation);
            pose += place.X + 2 * place.Y + 3 * place.Z + 5 * turn.X + 7 * turn.Y + 11 * turn.Z + 1.3f * PoseOf(joint);
        }
        return pose;
    }

    /// <summary>A cut-scene looks through a lens of its own.</summary>
    static Camera View => CharacterCamera.Instance.Camera is { Enabled: true } own ? own : TimeLineCamera.instance!.lens;

    /// <summary>
    /// The order matters: null must be caught before GetType, and the two special kinds of Running
    /// before the general case. With both flags set, intro wins.
    /// </summary>
    static string WayOf(Game game) => game.characterState switch
    {
        null => "Start",
        Running { intro: true } => "Setting out",
        Running { Pause: true } => "Roof scene",
        var state => state.GetType().Name,
    };

    static string Change(List<Frame> run, int i) => $"{run[i - 1].Way} -> {run[i].Way}";

    static IEnumerable<Jump> Find(List<Frame> run, bool camera)
    {
        var found = new List<Jump>();
        // Odd reads from frame i - 6 to i + 5, so the first six and last five frames are not
        // judged, and fewer than 12 frames give nothing.
        for (int i = Around + 1; i < run.Count - Around; i++)
        {
            if (run[i + Around].Time - run[i - Around - 1].Time > 1) continue;                  // another run
            var odd = new Vector2(Odd(i, static at => at.Y), Odd(i, static at => at.Z));        // aside he goes in a few frames, as he should
            if (odd.Length() is < LeastJump or > GateAway) continue;                            // gates lead elsewhere, behind a flash of light
            int change = Enumerable.Range(i - 2, 5).FirstOrDefault(near => run[near].Way != run[near - 1].Way, -1);
            found.Add(new(change < 0 ? run[i].Way : Change(run, change), $"{(camera ? "camera" : "runner")} ({Axis(odd)})", odd.Length(), run[i]));
        }
        return found;

        // The part of a step that lies outside the usual steps before and after: with 1 before and
        // 1.5 after, a step of 1.2 gives 0, one of 3 gives 1.5 and one of 0 gives -1.
        float Odd(int i, Func<Vector3, float> axis)
        {
            float step = Step(i), before = Usual(i - Around), after = Usual(i + 1);
            return step - Math.Clamp(step, MathF.Min(before, after), MathF.Max(before, after));

            float Step(int frame) => axis(run[frame].At(camera)) - axis(run[frame - 1].At(camera));
            float Usual(int first)
            {
                // The median ignores a single stray step: 1, 1, 9, 1, 1 still gives 1.
                Span<float> steps = stackalloc float[Around];
                for (int k = 0; k < Around; k++) steps[k] = Step(first + k);
                steps.Sort();
                return steps[Around / 2];
            }
        }
    }

    /// <summary>Poses in which the runner stays like a statue. On the roofs a double acts for him.</summary>
    static IEnumerable<Jump> FindFrozen(List<Frame> run)
    {
        // since is the first frame of the present pose. If it is 10 and the pose changes at 17, 7
        // frames are reported; 5 or fewer are not. Frames of the roof scene move it on at once.
        for (int i = 1, since = 0; i < run.Count; i++)
        {
            if (run[i].Pose == run[i - 1].Pose && run[i].Way != "Roof scene") continue;
            if (i - since > LeastFrozen) yield return new(run[i - 1].Way, "runner (frozen, frames)", i - since, run[since]);
            since = i;
        }
    }

    /// <summary>
    /// X is height and Y the way ahead, as Find fills them; the greater part names the direction,
    /// so (0.5, -1) is back.
    /// </summary>
    static string Axis(Vector2 odd) => MathF.Abs(odd.Y) >= MathF.Abs(odd.X) ? odd.Y > 0 ? "ahead" : "back" : odd.X > 0 ? "up" : "down";
}
