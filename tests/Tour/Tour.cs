/*
 * Plays script files against a running game: a file is read line by line, cut into words, and
 * matched by the words' shape to a method or lambda that drives the stage, the finger or the
 * game's members. A step fails by throwing, which ends the file with a report on the error stream.
 * The game starts lazily, so settings such as the data folder must come before the first step that
 * needs the game. The stage and the list of shapes outlive a single file and carry over to the
 * next one played.
 */
namespace LarderLane.Tour;

/// <summary>Plays steps on a stage. Each step is one line, and one method or lambda here.</summary>
sealed class Tour(Stage stage, string pictures)
{
    const int LogLinesShown = 30;
    /// <summary>
    /// Seconds an until step waits when it names no time itself, measured on Time.RealNow.
    /// </summary>
    const float Patience = 30;

    /// <summary>To look through all streets for something that isn't there takes longer than a frame, so it isn't done in each.</summary>
    const int FramesBetweenSearches = 6;

    readonly Finger _finger = new(stage);
    /// <summary>
    /// Filled by the shapes step; while it holds sizes, shot takes a picture in each of them. A
    /// shapes step without sizes empties it again.
    /// </summary>
    List<string> _shapes = [];

    /// <summary>
    /// The first step that fails ends the file with false, and the steps after it are not played.
    /// Reading the file happens outside of the try, so a missing file throws to the caller.
    /// </summary>
    public bool Play(string file)
    {
        var lines = File.ReadAllLines(file);
        for (int i = 0; i < lines.Length; i++)
        {
            string line = lines[i].Trim();
            if (line.Length == 0 || line[0] == '#') continue;
            // Set before the step is played, as both the stage's watchdog and Report read it to
            // name the line.
            stage.Where = $"{file}:{i + 1}: {line}";
            // Splitting stands inside the try too, so a quote or bracket left open is reported
            // like a step that failed.
            try { Play(Words.Split(line), line); }
            catch (Exception fault)
            {
                // For a step that did not hold the message is enough; for other faults the stack
                // trace is needed as well.
                Report(fault is TourException ? fault.Message : fault.ToString());
                return false;
            }
        }
        Console.WriteLine($"{file}: all held");
        return true;
    }

    void Report(string seen)
    {
        Console.Out.Flush();
        Console.Error.WriteLine($"FAILED {stage.Where}\n  {seen}");
        // Without a running game there is no picture to take, and stage.Shoot would start the game
        // just to fail.
        if (!stage.IsRunning) return;
        Console.Error.WriteLine("  the latest lines of the log:");
        foreach (string line in Log.Recent.TakeLast(LogLinesShown)) Console.Error.WriteLine("    " + line);
        if (!stage.HasWindow) return;
        string picture = Picture("failed.png");
        stage.Shoot(picture);
        Console.Error.WriteLine($"  {picture} shows the window");
    }

    /// <summary>
    /// The number of words chooses between cases of the same name, as with tap. Steps that touch
    /// the game's own objects call Begin first, here or in their method; data, clock, seed and bot
    /// leave a game that has not begun unstarted.
    /// </summary>
    void Play(List<string> words, string line)
    {
        switch (words)
        {
            case ["data", var folder]: SetData(folder); break;
            case ["clock", var date]: stage.SetDate(Date(date)); break;
            case ["seed", var seed]: stage.SetSeed((int)Number(seed)); break;
            case ["size", var width, var height]: stage.Resize((int)Number(width), (int)Number(height)); break;
            case ["shapes", .. var sizes]: _shapes = sizes; break;
            case ["wait", var seconds]: stage.Run(Number(seconds)); break;
            case ["until", ..]: Until(words); break;
            case ["tap", var target]: _finger.Tap(MiddleOf(target)); break;
            // Scales both coordinates by picture width over canvas width: in a picture twice as
            // wide as the canvas, 100 200 taps at pixel 200, 400.
            case ["tap", var x, var y]: Begin(); _finger.Tap(new Vector2(Number(x), Number(y)) * LarderLane.Engine.Picture.Width / Canvas.Width); break;
            case ["press", var target]: _finger.Press(MiddleOf(target)); break;
            case ["release"]: _finger.Release(); break;
            case ["move", var x, var y]: _finger.Move(new(Number(x), Number(y)), 12); break;
            case ["drag", var target, var x, var y]: _finger.Drag(MiddleOf(target), new(Number(x), Number(y))); break;
            case ["swipe", var way]: Swipe(way); break;
            case ["bot", "on" or "off"]: stage.Bot = words[1] == "on" ? new() : null; break;
            case ["streets", .. var names]: Begin(); LayOnly(names); break;
            case ["key", var name]: PressKey(name); break;
            // Takes the text from the line itself, since splitting would drop repeated spaces. The
            // line has been split all the same, so its quotes and brackets must be closed.
            case ["type", ..]: Type(Words.Unquote(line[4..].Trim())); break;
            case ["focus", "lost" or "gained"]: stage.Focus(words[1] == "gained"); break;
            case ["set", var member, var value]: Begin(); Members.Write(member, value); break;
            // Called at the beginning of a frame, so that the same frame already works with what
            // the call has done.
            case ["call", var member, .. var arguments]: Begin(); stage.Step(() => Members.Call(member, arguments)); break;
            case ["print", var member]: Begin(); Console.WriteLine($"{member} = {Members.Show(Members.Read(member))}"); break;
            case ["expect", var member, var comparison, var value]: Begin(); Expect(member, comparison, value); break;
            // Must stand before the plain shot, which would match these words as well.
            case ["shot", var file] when _shapes.Count > 0: ShootShapes(file); break;
            case ["shot", var file]: Shoot(file); break;
            case ["shots", var prefix, var count, var interval]: ShootMany(prefix, (int)Number(count), Number(interval)); break;
            case ["frames", .. var name]: Console.WriteLine($"frames {string.Join(' ', name)}: {stage.TellFrames()}"); break;
            case ["service", "start"]: stage.WantAccounts(); break;
            case ["service", .. var order]: TellService(order); break;
            case ["disk", "full" or "free"]: Begin(); stage.FillDisk(words[1] == "full"); break;
            case ["live", var days, var runs, .. var how]:
                new Player(stage, _finger).Live((int)Number(days), (int)Number(runs), how.Contains("paying"), how.Contains("unlucky"));
                break;
            case ["restart"]: stage.Restart(properly: true); break;
            // Skips World.Quit, so the game gets no chance to end in order before it begins again
            // on the same data.
            case ["kill"]: stage.Restart(properly: false); break;
            default: throw new TourException("this is no step");
        }
    }

    /// <summary>Whatever is asked about the game wants it to have begun.</summary>
    void Begin()
    {
        // Stepping, rather than only asking for the World, also lets one frame pass after the
        // first scene was asked for.
        if (!stage.IsRunning) stage.Step();
    }

    void SetData(string folder)
    {
        if (stage.IsRunning) throw new TourException("the game is running on other data already");
        // The word fresh leaves the folder unset, and the stage then makes a temporary one, which
        // it deletes at the end.
        if (folder != "fresh") stage.DataFolder = Path.GetFullPath(folder);
    }

    /// <summary>Usual pieces of track of other names don't come any more.</summary>
    static void LayOnly(List<string> names)
    {
        TrackController.Instance.CompleteCities();
        foreach (var piece in TrackController.Instance.trackDict.Values.SelectMany(static track => track.City.subScenes)
            .SelectMany(static scene => scene.trackPieces.Where(static kind => kind.Key is TrackPieceType.Normal or TrackPieceType.CurvedRunWay)
                .SelectMany(static kind => kind.Value)))
        {
            piece.zMinimum = 0;
            // The first name that a piece's name contains decides. With "streets A B" a piece
            // containing A gets 40, one containing only B gets 1, and the others get 0 and stay
            // away.
            piece.probability = names.FindIndex(piece.Name.Contains) switch { 0 => 40, > 0 => 1, _ => 0 };
        }
    }

    // ---- waiting and looking

    void Until(List<string> words)
    {
        Begin();
        // A third word is a time, not a value: "until X 5" waits up to 5 seconds for X to be true,
        // while "until X == 5" waits for the value 5.
        var (condition, seconds) = words switch
        {
            [_, var member] => ((member, "==", "true"), Patience),
            [_, var member, var time] => ((member, "==", "true"), Number(time)),
            [_, var member, var comparison, var value] => ((member, comparison, value), Patience),
            [_, var member, var comparison, var value, var time] => ((member, comparison, value), Number(time)),
            _ => throw new TourException("until wants a member, perhaps a comparison, perhaps seconds"),
        };
        var (path, how, wanted) = condition;
        double end = Time.RealNow + seconds;
        string seen = "";
        int frame = 0, search = 0;
        // After a look that found the path missing, Met is skipped until frame reaches search:
        // missing at frame 0, it is looked for again at frame 6. The time is still checked in the
        // frames between.
        for (; frame < search || !Met(); stage.Step(), frame++)
            if (Time.RealNow >= end) throw new TourException($"after {seconds} s it still was {seen}");

        bool Met()
        {
            // what a path leads through may only come to be while we wait
            try
            {
                var value = Members.Read(path);
                seen = Members.Show(value);
                return Members.Holds(value, how, wanted);
            }
            catch (TourException missing)
            {
                // A missing path is no failure yet; it is kept as what was seen, for the message
                // when time runs out.
                seen = missing.Message;
                search = frame + FramesBetweenSearches;
                return false;
            }
        }
    }

    /// <summary>
    /// Looks once and does not wait, so a path that can't be read fails the step at once, unlike in
    /// Until.
    /// </summary>
    static void Expect(string member, string comparison, string wanted)
    {
        var seen = Members.Read(member);
        if (!Members.Holds(seen, comparison, wanted)) throw new TourException($"{member} is {Members.Show(seen)}");
    }

    // ---- fingers and keys

    /// <summary>The middle of the topmost interface object of a name or path that a tap can reach, in pixels of the picture.</summary>
    Vector2 MiddleOf(string target)
    {
        Begin();
        var named = stage.World.Roots.SelectMany(static r => All(r)).Where(o => o.Transform is RectTransform && IsMeant(o, target)).ToList();
        if (named.Count == 0) throw new TourException($"there is no active interface object \"{target}\"");
        SceneObject? above = null;
        // All lists parents before their children, so going backwards tries the deepest and latest
        // objects first.
        foreach (var thing in Enumerable.Reverse(named))
        {
            var rect = (RectTransform)thing.Transform;
            var middle = rect.ToWorld(new Vector3(rect.Rect.Min + rect.Size / 2, 0));
            above = stage.World.Interface.TopmostAt(middle);
            // A hit on a label inside the button counts, and so does one on a parent that holds
            // the target. Otherwise something else covers it, and the next object of that name is
            // tried.
            if (above == null || !(IsBelow(above, thing) || IsBelow(thing, above))) continue;
            if (thing.GetInParents<Button>() is { Interactable: false } dead) throw new TourException($"the button {dead.Object.Path} is dead");
            // World coordinates have their origin in the middle of the canvas, so dividing by its
            // scaled size gives -0.5 to 0.5, and adding 0.5 gives a share of the picture. A middle
            // at 0, 0 in a picture of 540 by 960 becomes pixel 270, 480.
            return new Vector2(middle.X / (Canvas.Width * Canvas.RootScale) + 0.5f,
                middle.Y / (Canvas.Height * Canvas.RootScale) + 0.5f) * LarderLane.Engine.Picture.Size;
        }
        throw new TourException(above == null ? $"{named[^1].Path} takes no taps or lies outside of the picture"
            : $"{named[^1].Path} is covered by {above.Path}");

        // An inactive object yields nothing, and its children are left out with it.
        static IEnumerable<SceneObject> All(SceneObject at) => at.IsActiveInHierarchy ? at.Children.SelectMany(All).Prepend(at) : [];
        // A path may be given by its end, but only from a whole name on: "Shop/Buy" means
        // "Menu/Shop/Buy" and not "Menu/OldShop/Buy".
        static bool IsMeant(SceneObject thing, string target) =>
            target.Contains('/') ? thing.Path == target || thing.Path.EndsWith("/" + target, StringComparison.Ordinal) : thing.Name == target;
        // An object counts as below itself; false comes only when the parents run out.
        static bool IsBelow(SceneObject? thing, SceneObject ancestor)
        {
            while (thing != null && thing != ancestor) thing = thing.Parent;
            return thing != null;
        }
    }

    void Swipe(string way)
    {
        Begin();
        var direction = way switch
        {
            "left" => -Vector2.UnitX,
            "right" => Vector2.UnitX,
            "up" => Vector2.UnitY,
            "down" => -Vector2.UnitY,
            _ => throw new TourException("a swipe goes left, right, up or down"),
        };
        _finger.Swipe(direction);
    }

    void PressKey(string name)
    {
        Begin();
        if (!Enum.TryParse<Key>(name, true, out var key)) throw new TourException($"there is no key \"{name}\"");
        Input.KeyPress(key);
        stage.Step();
        stage.Step();
    }

    void Type(string text)
    {
        Begin();
        Input.Type(text);
        stage.Step();
    }

    void TellService(List<string> order)
    {
        // The stage creates the service while the game begins, so Accounts is still null before
        // this unless it had started earlier.
        Begin();
        var service = stage.Accounts ?? throw new TourException("the service was never started");
        switch (order)
        {
            case ["stop" or "kill"]: service.Stop(properly: order[0] == "stop"); break;
            // The service takes an offset in seconds from the present, not a date: one hour ahead
            // is passed as about 3600.
            case ["clock", var date]: service.SetClock((Date(date) - DateTime.UtcNow).TotalSeconds); break;
            case ["well" or "slow" or "silent" or "crashed" or "wrong" or "mute"]: service.Say(order[0]); break;
            default: throw new TourException("the service does not understand this");
        }
    }

    // ---- pictures

    string Picture(string file)
    {
        // A relative name lands in the pictures folder, an absolute one replaces it. Folders in
        // the name are created.
        string path = Path.GetFullPath(Path.Combine(pictures, file));
        Directory.CreateDirectory(Path.GetDirectoryName(path)!);
        return path;
    }

    void Shoot(string file)
    {
        Begin();
        // Without a window the step still holds and only prints a line, so the same file can be
        // played either way.
        if (stage.HasWindow) stage.Shoot(Picture(file));
        else Console.WriteLine($"{file}: no picture without --window");
    }

    /// <summary>The same moment in windows of all shapes that were asked for.</summary>
    void ShootShapes(string file)
    {
        Begin();
        foreach (string size in _shapes)
        {
            var sides = size.Split('x');
            // A size without an x is used for both sides: "500" gives 500 by 500.
            stage.Resize((int)Number(sides[0]), (int)Number(sides[^1]));
            // Gives the game a few frames in the new shape before the picture is taken.
            stage.Run(0.1f);
            // The size goes before the extension, so that the pictures don't overwrite each other:
            // shop.png becomes shop.540x960.png.
            Shoot(Path.ChangeExtension(file, size + Path.GetExtension(file)));
        }
    }

    void ShootMany(string prefix, int count, float interval)
    {
        for (int i = 0; i < count; i++)
        {
            // Numbers have at least two digits, from 00 on. Shapes play no part here, as Shoot is
            // called directly.
            Shoot($"{prefix}{i:00}.png");
            stage.Run(interval);
        }
    }

    static float Number(string word) =>
        float.TryParse(word, out float number) ? number : throw new TourException($"\"{word}\" is no number");

    static DateTime Date(string word) =>
        DateTime.TryParse(word, out var date) ? date : throw new TourException($"\"{word}\" is no date");
}
