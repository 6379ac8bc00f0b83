using System.Diagnostics;
using System.Runtime.ExceptionServices;

namespace LarderLane.Engine;

/// <summary>
/// Long work that makes scene objects, done a little in every frame without a word about it in the work itself. It has a thread of its
/// own, which only runs while its caller waits for it, so the two never touch anything at the same time. When its time is up, it rests
/// before the next object that it makes.
/// </summary>
public sealed class SlicedWork
{
    sealed class GivenUp : Exception;

    [ThreadStatic] static SlicedWork? current;

    readonly World _world = World.Current;
    readonly SemaphoreSlim _turn = new(0), _rest = new(0);
    long _begin;
    double _milliseconds;
    bool _isGivenUp;
    Exception? _fault;

    public SlicedWork(Action work)
    {
        _world.Ended += GiveUp;
        new Thread(() => Do(work)) { IsBackground = true, Name = "Sliced work" }.Start();
    }

    public bool IsDone { get; private set; }

    /// <summary>Works for about so long. What goes wrong in the work is thrown here.</summary>
    public void Go(double milliseconds)
    {
        if (IsDone) return;
        (_begin, _milliseconds) = (Stopwatch.GetTimestamp(), milliseconds);
        _turn.Release();
        _rest.Wait();
        if (IsDone) _world.Ended -= GiveUp;
        if (_fault != null) ExceptionDispatchInfo.Throw(_fault);
    }

    /// <summary>Leaves the work as it is, for good.</summary>
    public void GiveUp()
    {
        _isGivenUp = true;
        Go(0);
    }

    /// <summary>Called before every scene object that is made.</summary>
    internal static void Breathe()
    {
        if (current is { } work && Stopwatch.GetElapsedTime(work._begin).TotalMilliseconds >= work._milliseconds) work.Rest();
    }

    void Rest()
    {
        _rest.Release();
        _turn.Wait();
        if (_isGivenUp) throw new GivenUp();
    }

    void Do(Action work)
    {
        current = this;
        _turn.Wait();
        try { if (!_isGivenUp) work(); }
        catch (GivenUp) { }
        catch (Exception fault) { _fault = fault; }
        IsDone = true;
        _rest.Release();
    }
}
