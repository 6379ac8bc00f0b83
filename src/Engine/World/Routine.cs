namespace LarderLane.Engine;

/// <summary>A running routine: the handle to stop it, and something another routine can wait for.</summary>
public sealed class Routine
{
    internal readonly Component? Host;      // without one it belongs to the world
    internal readonly string? Name;
    readonly Stack<IEnumerator> _steps = new();     // an enumerator that is yielded runs before its caller goes on
    object? _waiting;
    int _lastFrame = -1;

    internal Routine(Component? host, string? name, IEnumerator steps)
    {
        Host = host;
        Name = name;
        _steps.Push(steps);
    }

    public bool IsFinished { get; private set; }

    public void Stop() => IsFinished = true;

    internal void Step()
    {
        if (IsFinished || _lastFrame == Time.Frame) return;
        switch (_waiting)
        {
            case Wait { IsOver: false } or Routine { IsFinished: false }: return;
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
                if (_steps.Count == 0) IsFinished = true;
                continue;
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
                    return;
                default:
                    return;
            }
        }
    }
}
