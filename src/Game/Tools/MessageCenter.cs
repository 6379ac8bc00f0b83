namespace LarderLane;

/// <summary>Receives the named messages of buttons that have no target of their own, and hands them down to whatever hangs below.</summary>
public sealed class MessageCenter : Component, ISole<MessageCenter>
{
    public static bool IsInstanced => ISole<MessageCenter>.Instance != null;

    public static MessageCenter? Instance
    {
        get
        {
            if (ISole<MessageCenter>.Instance is { } known) return known;
            GlobalInit.Log("Instance requested before being instantiated");
            var found = ISole<MessageCenter>.Find();
            if (found == null) GlobalInit.LogError("MessageCenter not found in the scene.");
            return found;
        }
    }
}
