namespace LarderLane;

/// <summary>A receiver of the message bus.</summary>
public interface MsgMediator
{
    void handleMsg(MsgType type, object? body, Action? first, Action? second);
}
