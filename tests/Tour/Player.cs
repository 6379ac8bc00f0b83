using LarderLane.Tests;

namespace LarderLane.Tour;

/// <summary>
/// Somebody who lives with the game: runs, presses whatever he finds, comes back the next day, and knows the way home from wherever he
/// has been. He needs no list of screens or buttons. The same seed gives the same life.
/// </summary>
sealed class Player(Stage stage, Finger finger)
{
    const int ErrandsBetweenRuns = 6, PressesToErrand = 10, TriesToRun = 10, PressesToGoHome = 250, MostExpected = 25, PressesToTry = 4;
    const int MostFaults = 20, StepsShown = 25;
    const int MostEscapes = 12;
    const float WorthOfExperience = 6, Weariness = 3, SecondsToBeStuck = 25, LongestRun = 100;

    static readonly Vector2[] ways = [Vector2.UnitX, -Vector2.UnitX, Vector2.UnitY, -Vector2.UnitY];

    readonly record struct Choice(string Name, Vector2 Place, bool IsDrag);

    readonly Random _chance = new(stage.Seed);
    readonly ServiceStandIn _service = new();
    readonly Ledger _ledger = new();
    readonly Queue<string> _steps = [];
    readonly Dictionary<string, int> _tried = [];
    readonly List<string> _faults = [];

    /// <summary>Buttons that have brought or cost something, where they are, and how much he thinks of them.</summary>
    readonly Dictionary<string, (string Place, float Worth)> _rewarding = [];

    readonly Ways _ways = new();

    /// <summary>How often buttons of a name have closed something, and how often he has pressed them.</summary>
    readonly Dictionary<string, (int Led, int Tried)> _leaving = [];

    /// <summary>How often he has pressed what on his present way: who goes in circles looks for another one.</summary>
    readonly Dictionary<(string Place, string Button), int> _trip = [];

    (string Place, string Button, string To) _last = ("", "", "");
    bool _pays, _isUnlucky;
    int _runs, _presses, _starts;

    static UIScreenController? Screens => UIScreenController.Instance;
    static bool IsRunning => Place == nameof(UITypeName.IngameUI);

    /// <summary>The screen, and what lies above it.</summary>
    static string Place => string.Join(" > ", new[]
    {
        Screens?.TopScreenName, Screens?.GetCurrentPopupName(), TipManager.instance?.Front?.mode.ToString(), Overlay.Front?.GetType().Name
    }.Where(static name => !string.IsNullOrEmpty(name)));

    /// <param name="pays">Real money, too.</param>
    /// <param name="isUnlucky">His program is stopped a moment after whatever he gets or spends.</param>
    public void Live(int days, int runs, bool pays, bool isUnlucky)
    {
        (_pays, _isUnlucky) = (pays, isUnlucky);
        stage.Prepare = () =>
        {
            Http.Handler.Value = _service;
            GameSettings.Current.network = "online";
            GameSettings.Current.accountServer = "http://localhost";
            LocalSdk.Tracked = _ledger.Hear;
            _ledger.Compare();
            _starts++;
        };
        stage.SetDate(new DateTime(2026, 3, 10, 8, 0, 0));
        _ = stage.World;
        Wait(1);
        for (int day = 1; day <= days && _faults.Count < MostFaults; day++)
        {
            foreach (string button in _rewarding.Keys)                          // a new day, a new chance
                _rewarding[button] = _rewarding[button] with { Worth = Math.Max(1, _rewarding[button].Worth) };
            if (day > 1) ComeBack(new DateTime(2026, 3, 9, 8, 0, 0).AddDays(day) - Time.Date);
            for (int run = 1; run <= runs && _faults.Count < MostFaults; run++)
            {
                for (int i = _chance.Next(5, 20); i > 0; i--) PressSomething();
                for (int i = 0; i < ErrandsBetweenRuns; i++) DoErrand();
                StartRun();
                if (run == runs / 2) ComeBack(TimeSpan.FromHours(4));
                else if (_chance.Next(8) == 0) ComeBack(TimeSpan.FromMinutes(1));
            }
            Console.WriteLine($"day {day}: level {XGlobal.instance.GetPlayerCurLevel()}, {_ledger}");
        }
        Console.WriteLine($"{_runs} runs, {_presses} presses, {_starts} starts, {_ways.Places.Count()} places:");
        Console.WriteLine(string.Join(", ", _ways.Places.Order()));
        foreach (string fault in _faults) Console.WriteLine(fault);
        if (_faults.Count > 0) throw new TourException($"{_faults.Count} faults; seed {stage.Seed}");
    }

    /// <summary>Does something, and writes down what must not happen.</summary>
    void Do(string step, Action action)
    {
        if (_steps.Count == StepsShown) _steps.Dequeue();
        _steps.Enqueue($"{Place}: {step}");
        if (stage.IsLogged) Console.Error.WriteLine($"PLAYER {Time.RealNow:0.0} {Place}: {step}");
        try
        {
            action();
            foreach (string fault in _ledger.Check()) Note(fault);
        }
        catch (TourException fault) when (stage.World.QuitRequested)
        {
            _steps.Enqueue(fault.Message);
            stage.Restart(properly: true);
        }
        catch (TourException fault) { Note(fault.Message); }
    }

    void Note(string fault)
    {
        string head = fault.Split('\n')[0];
        if (_faults.Exists(known => known.StartsWith(head, StringComparison.Ordinal))) return;
        _faults.Add($"{fault}\n    {string.Join("\n    ", _steps)}\n    now at {Place}");
        Console.WriteLine($"FAULT {_faults[^1]}");
    }

    void Wait(float seconds) => Do($"wait {seconds:0.0}", () => Look(seconds));

    /// <summary>Lets time pass, and reads what is shown meanwhile.</summary>
    void Look(float seconds)
    {
        const float glance = 0.25f;
        for (; seconds > 0; seconds -= glance)
        {
            stage.Run(MathF.Min(seconds, glance));
            _ledger.Look();
        }
    }

    /// <summary>Closes the game, or leaves it open, or it is stopped from outside; and goes on later.</summary>
    void ComeBack(TimeSpan later)
    {
        Wait(1);
        switch (_chance.Next(4))
        {
            case 0:
                Do($"leave it open for {later}", () =>
                {
                    stage.Focus(false);
                    stage.SetDate(Time.Date + later);
                    stage.Focus(true);
                });
                break;
            case 1: Restart(properly: false, later); break;
            default: Restart(properly: true, later); break;
        }
        Wait(3);
    }

    void Restart(bool properly, TimeSpan later) => Do($"{(properly ? "close" : "kill")} it, {later} later", () =>
    {
        bool isInRun = Place.StartsWith(nameof(UITypeName.IngameUI), StringComparison.Ordinal);
        if (properly) stage.World.Quit();               // on which much is written
        if (properly || !isInRun) _ledger.Remember();
        stage.Restart(properly, later);
    });

    // ---- runs

    void StartRun()
    {
        for (int i = 0; i < TriesToRun && !IsRunning; i++)
        {
            GoHome();
            // he sees it through the shade of an open list, which a tap there closes
            if (World.Current.FindObject("GoBtn")?.Transform is RectTransform go) Press(new(go.Object.Path, InterfaceSystem.ToScreen(MiddleOf(go)), false));
            for (int more = 0; more < 4 && !IsRunning; more++) PressSomething();
        }
        if (IsRunning) Run();
        else Note("No run begins");
    }

    void Run()
    {
        _runs++;
        double end = Time.RealNow + _chance.Next(10, (int)LongestRun), giveUp = end + 120;
        Do("run", () =>
        {
            stage.Bot = new();
            while (IsRunning && Time.RealNow < giveUp)
            {
                if (Game.InTutorialPause) finger.Swipe(ways[_chance.Next(ways.Length)]);
                else stage.Step();
                if (Time.RealNow > end && !TrackController.Instance.IsRunningOnTutorialTrack) stage.Bot = null;
            }
        });
        stage.Bot = null;
        if (Time.RealNow >= giveUp) Note("A run does not end");
    }

    // ---- pressing

    void PressSomething()
    {
        if (IsRunning && _chance.Next(3) > 0)
        {
            Run();
            return;
        }
        PressOne(choice => 1f / (1 + _tried.GetValueOrDefault(choice.Name)));         // what he knows less draws him more
    }

    void PressOne(Func<Choice, float> weigh)
    {
        float sum = 0;
        Choice chosen = default;
        foreach (var choice in WaitForChoices())
        {
            float weight = weigh(choice);
            sum += weight;
            if (_chance.NextSingle() * sum <= weight) chosen = choice;
        }
        if (chosen.Name != null) Press(chosen);
    }

    /// <summary>The same on many screens: "Panel/Close", "Tab_Main/Area".</summary>
    static string KindOf(Choice choice) => string.Join('/', choice.Name.Split('/').TakeLast(2));

    void Press(Choice choice)
    {
        string from = Place;
        if (_last is var (place, button, to) && to != from) _ways.Learn(place, button, from);      // some ways take a moment
        long before = _ledger.Wealth;
        int experience = LocalDB.GetCharacterExp();
        _presses++;
        _tried[choice.Name] = _tried.GetValueOrDefault(choice.Name) + 1;
        bool twice = !choice.IsDrag && _chance.Next(10) == 0, patient = Overlay.Front != null && _chance.Next(2) == 0;
        Do($"{(choice.IsDrag ? "drag" : twice ? "tap twice" : "tap")} {choice.Name}", () =>
        {
            if (patient) stage.Run(VideoStandIn.Seconds + 0.5f);
            if (choice.IsDrag) finger.Drag(choice.Place, new(_chance.Next(-300, 300), _chance.Next(-400, 600)));
            else
            {
                finger.Press(choice.Place);
                _ledger.Look();                         // what has just come up has its texts by now
                finger.Release();
            }
            if (twice) finger.Tap(choice.Place);
            if (stage.World.Interface.Focus != null) Input.Type("Mo" + _chance.Next(10));
            Look(_isUnlucky ? 0.05f : 0.2f + _chance.NextSingle());
        });
        _ways.Learn(from, choice.Name, Place);
        _last = (from, choice.Name, Place);
        _trip[(from, choice.Name)] = _trip.GetValueOrDefault((from, choice.Name)) + 1;
        string kind = KindOf(choice);
        var (led, tried) = _leaving.GetValueOrDefault(kind);
        bool isNearer = Place != from && (Place == nameof(UITypeName.FrontUI) || from.StartsWith(Place, StringComparison.Ordinal));
        _leaving[kind] = (led + (isNearer ? 1 : 0), tried + 1);
        bool isRicher = _ledger.Wealth != before;
        if (isRicher) _rewarding[choice.Name] = (from, LocalDB.GetCharacterExp() > experience ? WorthOfExperience : 1);
        else if (_rewarding.TryGetValue(choice.Name, out var known)) _rewarding[choice.Name] = known with { Worth = known.Worth * 0.7f };
        if (isRicher && _isUnlucky && !IsRunning)
        {
            Restart(properly: false, TimeSpan.Zero);
            Wait(3);
        }
    }

    List<Choice> WaitForChoices()
    {
        double end = Time.RealNow + SecondsToBeStuck;
        while (true)
        {
            var choices = Choices();
            if (choices.Count > 0) return choices;
            if (Time.RealNow > end)
            {
                Note($"Nothing can be pressed at {Place}");
                Do("kill", () => stage.Restart(properly: false));
                return [];
            }
            Wait(0.5f);
        }
    }

    static Vector3 MiddleOf(RectTransform rect) => rect.ToWorld(new Vector3(rect.Rect.Min + rect.Size / 2, 0));

    /// <summary>Everything that a finger can reach; the rest and what covers it, for whoever wants to know.</summary>
    List<Choice> Choices(List<string>? covered = null)
    {
        var found = new List<Choice>();
        foreach (var root in stage.World.Roots) Look(root);
        return found;

        void Look(SceneObject at)
        {
            if (!at.IsActiveInHierarchy) return;
            if (at.Transform is RectTransform rect && TakerIn(at) is { } taker && (_pays || at.Name != "StoreBuy"))
            {
                var middle = MiddleOf(rect);
                if (TakerAt(middle) == at) found.Add(new(at.Path, InterfaceSystem.ToScreen(middle), taker is not IPointerClick));
                else covered?.Add($"{at.Path} is covered by {stage.World.Interface.TopmostAt(middle)?.Path ?? "nothing"}");
            }
            foreach (var child in at.Children) Look(child);
        }

        SceneObject? TakerAt(Vector3 place)
        {
            var at = stage.World.Interface.TopmostAt(place);
            while (at != null && TakerIn(at) == null) at = at.Parent;
            return at;
        }

        static Component? TakerIn(SceneObject at)
        {
            foreach (var component in at.Components)
                if (component is IPointerClick or IDrag && component.Enabled && component is not Pressable { Interactable: false }) return component;
            return null;
        }
    }

    // ---- the way home

    /// <summary>Goes where something was worth it, and does it again for as long as it is.</summary>
    void DoErrand()
    {
        GoHome();
        float sum = 0;
        var (button, place) = ("", "");
        foreach (var (name, (where, worth)) in _rewarding)
        {
            sum += worth;
            if (_chance.NextSingle() * sum <= worth) (button, place) = (name, where);
        }
        _trip.Clear();
        for (int i = 0; i < PressesToErrand && Place != place; i++)
            if (!GoOn(place)) return;
        long before;
        do
        {
            before = _ledger.Wealth;
            if (Choices().Find(choice => choice.Name == button) is { Name: not null } worthy) Press(worthy);
        }
        while (_ledger.Wealth != before);
    }

    /// <summary>Sometimes by the escape key alone.</summary>
    void GoHome()
    {
        const string home = nameof(UITypeName.FrontUI);
        string from = Place;
        if (_chance.Next(4) == 0 && Opens.Everything)
            for (int i = 0; i < MostEscapes && Place != home && !IsRunning; i++)
                Do("escape", () =>
                {
                    Input.KeyPress(Key.Escape);
                    stage.Run(1.5f);
                });
        _trip.Clear();
        for (int i = 0; i < PressesToGoHome; i++)
        {
            if (Place == home) return;
            if (IsRunning) Run();                       // and he remembers the button that began it
            string at = Place;
            if (i % PressesToTry < PressesToTry - 1 && GoOn(home)) continue;    // perhaps there is a shorter way
            Wait(1);                                    // much goes on by itself
            if (Place != at) continue;
            var choices = WaitForChoices();
            int least = choices.Select(choice => Pressed(at, choice)).DefaultIfEmpty().Min();
            PressOne(choice => Pressed(at, choice) == least ? 0.05f + ShareOfLeaving(choice) : 0);
        }
        var covered = new List<string>();
        Choices(covered);
        // lessons lead where they want
        if (Opens.Everything) Note($"No way home from {from}\n    {string.Join("\n    ", covered)}");
        Do("kill", () => stage.Restart(properly: false));
    }

    int Pressed(string place, Choice choice) => _trip.GetValueOrDefault((place, choice.Name));
    float ShareOfLeaving(Choice choice) => _leaving.GetValueOrDefault(KindOf(choice)) is (var led, > 0 and var tried) ? (float)led / tried : 0.2f;

    /// <summary>One press more on the best way that he knows; false when he knows none.</summary>
    bool GoOn(string goal)
    {
        string at = Place;
        var distances = _ways.DistancesTo(goal);
        var best = WaitForChoices().MinBy(Cost);
        if (best.Name == null || Cost(best) > MostExpected) return false;
        Press(best);
        return true;

        float Cost(Choice choice) => _ways.Along(at, choice.Name, distances) + Weariness * Pressed(at, choice);
    }
}
