using System.Runtime.InteropServices;

namespace LarderLane.Engine;

/// <summary>The system's wish that the program ends: Ctrl+C, a closed console, a signal. Whoever disposes of it has saved everything.</summary>
sealed class EndRequest : IDisposable
{
    readonly ManualResetEventSlim _saved = new();
    readonly PosixSignalRegistration[] _signals;
    volatile bool _isMade;

    public EndRequest() => _signals = [Watch(PosixSignal.SIGTERM), Watch(PosixSignal.SIGINT), Watch(PosixSignal.SIGHUP)];

    public bool IsMade => _isMade;

    PosixSignalRegistration Watch(PosixSignal signal) => PosixSignalRegistration.Create(signal, context =>
    {
        context.Cancel = _isMade = true;
        _saved.Wait();              // a closed console of Windows ends the program as soon as this returns
    });

    public void Dispose()
    {
        _saved.Set();
        foreach (var signal in _signals) signal.Dispose();
    }
}
