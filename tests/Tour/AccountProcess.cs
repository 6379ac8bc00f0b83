/*
 * Runs the account service as a child process and talks to it in lines: commands go to its input,
 * and its output answers with the address first and "done" after each command. Start and Stop may
 * alternate, while the data file, the port and the clock's lead carry over from one process to the
 * next.
 */
using System.Diagnostics;
using System.Text.Json;
using LarderLane.Service;

namespace LarderLane.Tour;

/// <summary>The account service as a program of its own, which can fail while the game goes on. Its address stays the same.</summary>
sealed class AccountProcess : IDisposable
{
    readonly string _settings;
    ServiceOptions _options;
    Process? _process;
    double _ahead;

    public AccountProcess(string folder, ServiceOptions options)
    {
        _settings = Path.Combine(folder, "service.json");
        _options = options with { DataFile = Path.Combine(folder, "service.db") };
        // Only the lead in seconds is kept, because that can be sent to another process as text.
        _ahead = (options.Clock() - DateTime.UtcNow).TotalSeconds;
        Start();
    }

    public string Address { get; private set; } = "";

    public void Start()
    {
        if (_process != null) throw new TourException("the service runs already");
        File.WriteAllText(_settings, JsonSerializer.Serialize(_options));
        string program = Path.Combine(AppContext.BaseDirectory, "LarderLane.Service" + (OperatingSystem.IsWindows() ? ".exe" : ""));
        _process = Process.Start(new ProcessStartInfo(program, [_settings]) { RedirectStandardInput = true, RedirectStandardOutput = true })!;
        Address = _process.StandardOutput.ReadLine() ?? throw new TourException("the service does not start");
        // Keeps the port the service has reported, so the next start writes it to the settings and
        // gets the same address.
        _options = _options with { Port = new Uri(Address).Port };
        SetClock(_ahead);
    }

    public void SetClock(double secondsAhead) => Say($"clock {_ahead = secondsAhead}");

    /// <summary>Comes back when it has been done: a hurried tour would be faster than the service.</summary>
    public void Say(string line)
    {
        var process = _process ?? throw new TourException("the service does not run");
        process.StandardInput.WriteLine(line);
        // The end of the output also ends the wait, so a service that dies doesn't block the tour.
        while (process.StandardOutput.ReadLine() is not (null or "done")) { }
    }

    public void Stop(bool properly)
    {
        if (_process == null) return;
        // Closing its input asks the service to end by itself.
        if (properly) _process.StandardInput.Close();
        else _process.Kill();
        _process.WaitForExit();
        _process.Dispose();
        _process = null;
    }

    public void Dispose() => Stop(properly: true);
}
