namespace LarderLane.Engine;

/// <summary>A running routine: the handle to stop it, and something another routine can wait for.</summary>
public sealed class Routine
{
    internal readonly Component? Host;      // without one it belongs to the world
    internal readonly string? Name;
    readonly Stack<IEnumerator> _steps = new();     // an enumerator that is yielded runs before its caller goes on
    object? _waiting;
    Routine? _waiter;                               // goes on in the same frame
    int _lastFrame = -1;

    internal Routine(Component? host, string? name, IEnumerator steps)
    {
        Host = host;
        Name = name;
        _steps.Push(steps);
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
            try { more = _steps.Peek().MoveNext(); }
            catch (Exception exception)
            {
                IsFinished = true;
                World.Current.Report(exception, Host);
                return;
            }
            if (!more)
            {
                _steps.Pop();
                if (_steps.Count > 0) continue;
                IsFinished = true;
                _waiter?.Step(true);
                return;
            }
            switch (_steps.Peek().Current)
            {
                case IEnumerator inner:
                    _steps.Push(inner);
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
