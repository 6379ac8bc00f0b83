using System.Diagnostics;

namespace LarderLane.Bench;

/// <summary>How much memory, and how long for a picture, an hour takes in which somebody looks at every page of the menu and then runs through all cities.</summary>
static class Hour
{
    public const string Argument = "hour";

    const int StepsPerMinute = 3600, StepsPerPicture = 30, Tries = 3;

    /// <param name="only">A city's name: an hour in that one. On a restless machine cities can be compared when each runs by itself at the same time.</param>
    public static void Measure(Window? window, int minutes, string? only)
    {
        CityProfile[] cities = [.. Atlas.All.Where(city => city.Scene != "" && (only ?? city.Scene) == city.Scene)];
        using var session = new Session(window);
        using var self = Process.GetCurrentProcess();
        session.World.Sounds.IsHeard = true;            // or no sound would be decoded
        session.World.Add(new SceneObject("Ears") { Components = [new Ears()] });
        LookAround(session, window);
        session.StartRunning();
        if (window != null && !Drawing.Shadows) Drawing.Quality = Quality.Low;              // or slow pictures would lose pixels
        double metres = 0;
        double[] pictures = new double[StepsPerMinute / StepsPerPicture], painted = new double[pictures.Length];
        for (int minute = 1; minute <= minutes; minute++)
        {
            var city = cities[minute % cities.Length];
            bool there = false;
            for (int i = 0; i < StepsPerMinute; i++)
            {
                session.KeepRunning();
                var game = Game.Instance;
                if (!there && game.IsInRunningMode)
                {
                    game.SetTransitionCityOrder(city.Type);         // as the gate to that city does
                    if (city.Type == CityTransitionType.WaterCity_Enter) StartScenesCtl.Instance.LoadShark();
                    game.PickupTransition();
                    there = true;
                }
                float before = GameStats.Instance.meters;
                session.World.Step(1 / 60f);
                metres += Math.Max(0, GameStats.Instance.meters - before);
                if (i % StepsPerPicture != 0) continue;
                pictures[i / StepsPerPicture] = Enumerable.Range(0, Tries).Min(_ => MillisecondsToShow(window));
                if (window != null) painted[i / StepsPerPicture] = PaintCount.Of(window);
            }
            self.Refresh();
            Console.WriteLine($"{minute} min, {metres / 1000:0.0} km, {city.Scene}: {self.WorkingSet64 >> 20} MB, of these "
                + $"{GC.GetTotalMemory(false) >> 20} in use and {GC.GetGCMemoryInfo().TotalCommittedBytes >> 20} held by the collector, "
                + $"which has searched everything {GC.CollectionCount(2)} times; "
                + $"{Figures.At(pictures, 0.5):0.0} ms a picture, whose pixels are painted {painted.Average():0.00} times");
        }
        Figures.Print("hour_peak_mb", self.PeakWorkingSet64 / 1048576.0, "MB");
    }

    /// <summary>Stands for the sound device, which would fetch as many samples as time passes.</summary>
    sealed class Ears : Component
    {
        readonly float[] _samples = new float[Mixer.Rate / 60 * 2];
        protected override void Update() => World.Current.Sounds.Fill(_samples);
    }

    /// <summary>The shortest of a few looks at the same picture: whatever else the machine does only makes them longer.</summary>
    static double MillisecondsToShow(Window? window)
    {
        long begin = Stopwatch.GetTimestamp();
        window?.Show();
        return Stopwatch.GetElapsedTime(begin).TotalMilliseconds;
    }

    static void LookAround(Session session, Window? window)
    {
        TutorialStep.Free.Begin();
        session.World.Run(2);
        for (int page = MainButtomButtonCtrl.Shop; page <= MainButtomButtonCtrl.Ranking; page++)
        {
            MainButtomButtonCtrl.instance!.OnClickButtonByIndex(page);
            for (int i = 0; i < 120; i++)
            {
                session.World.Step(1 / 60f);
                if (i % StepsPerPicture == 0) window?.Show();
            }
        }
        MainButtomButtonCtrl.GoHome();
        session.World.Run(2);
    }
}
