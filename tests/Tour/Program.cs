/*
 * Reads the command line, opens a Stage and has a Tour play the step file on it, turning the
 * result into the exit code. Wrong use ends before the stage is opened.
 */
using LarderLane.Tour;

const string usage = """
    Plays the real game by a written list of steps.
      dotnet run --project tests/Tour -- STEPS.txt [--out DIR] [--window] [--fast] [--log] [--sound FILE.wav]
      --out DIR   where pictures go (out/tour)
      --window    in a real window, at true speed; otherwise without one, as fast as it can
      --fast      with --window: as fast as it can
      --sound F   record what the game plays; F.txt beside it lists when each sound began
      --log       show the game's log while it plays
    The steps are described in tests/Tour/README.md. Exit code 0: all held; 1: a step failed; 2: wrong use.
    """;

string? steps = null, pictures = Path.Combine("out", "tour"), sound = null;
bool window = false, fast = false, log = false, understood = true;
for (int i = 0; i < args.Length; i++)
    switch (args[i])
    {
        case "--out" when i + 1 < args.Length: pictures = args[++i]; break;
        case "--sound" when i + 1 < args.Length: sound = args[++i]; break;
        case "--window": window = true; break;
        case "--fast": fast = true; break;
        case "--log": log = true; break;
        default:
            // A second file name or an unknown option clears the flag for good; so does --out or
            // --sound as the last word, since its guard finds no value.
            understood &= steps == null && !args[i].StartsWith('-');
            steps = args[i];
            break;
    }
if (!understood || steps == null || !File.Exists(steps))
{
    Console.Error.WriteLine(understood && steps != null ? $"There is no file \"{steps}\"." : usage);
    return 2;
}

// dates in steps and pictures shall not depend on where they are played
Environment.SetEnvironmentVariable("TZ", "UTC");
// The local zone may already be cached, and the variable would then go unnoticed.
TimeZoneInfo.ClearCachedData();

Stage? stage;
try { stage = Stage.Open(window, fast, log); }
catch (TourException fault)
{
    Console.Error.WriteLine(fault.Message);
    return 1;
}
// Declared before the stage's using, so it is disposed after the stage; only then is the sound
// file completed.
using var recorder = sound == null ? null : new Recorder(sound);
stage.Recorder = recorder;
using (stage) return new Tour(stage, pictures).Play(steps) ? 0 : 1;
