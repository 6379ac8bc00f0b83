namespace LarderLane.Engine;

/// <summary>A running routine: the handle to stop it, and something another routine can wait for.</summary>
public sealed class Routine
{
    internal readonly Component? Host;      // without one it belongs to the world
    internal readonly string? Name;
    IEnumerator _steps;
    Stack<IEnumerator>? _callers;                   // an enumerator that is yielded runs before its caller goes on
    object? _waiting;
    Routine? _waiter;                               // goes on in the same frame
    int _lastFrame = -1;

    internal Routine(Component? host, string? name, IEnumerator steps)
    {
        Host = host;
        Name = name;
        _steps = steps;
    }

    public bool IsFinished { get; private set; }

    public void Stop() => IsFinished = true;

    internal void Step(bool again = false)
    {
        if (IsFinished || _lastFrame == Time.Frame && !again) return;
        switch (_waiting)
        {
            case Wait { IsOver: false } or Routine { IsFinished: false }: return;
            case Routine: World.Current.Callbacks.RunStarts(World.Current); break;      // what the other one has made is ready
        }
        _lastFrame = Time.Frame;
        _waiting = null;
        while (!IsFinished)
        {
            bool more;
            try { more = _steps.MoveNext(); }
            catch (Exception exception)
            {
                IsFinished = true;
                World.Current.Report(exception, Host);
                return;
            }
            if (!more)
            {
                if (_callers?.TryPop(out var caller) == true)
                {
                    _steps = caller;
                    continue;
                }
                IsFinished = true;
                _waiter?.Step(true);
                return;
            }
            switch (_steps.Current)
            {
                case IEnumerator inner:
                    (_callers ??= new()).Push(_steps);
                    _steps = inner;
                    continue;
                case Wait wait:
                    wait.Begin();
                    _waiting = wait;
                    return;
                case Routine { IsFinished: true }:
                    continue;
                case Routine other:
                    _waiting = other;
                    other._waiter ??= this;
                    return;
                default:
                    return;
            }
        }
    }
}
