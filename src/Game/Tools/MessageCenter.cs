namespace LarderLane;

/// <summary>Receives the named messages of buttons that have no target of their own, and hands them down to whatever hangs below.</summary>
public sealed class MessageCenter : Component, ISole<MessageCenter>
{
    public static bool IsInstanced => ISole<MessageCenter>.Instance != null;
    public static MessageCenter? Instance => ISole<MessageCenter>.Find();
}
