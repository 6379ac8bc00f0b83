namespace LarderLane;

/// <summary>Receives the named messages of buttons that have no target of their own, and hands them down to whatever hangs below.</summary>
public sealed class MessageCenter : Component
{
    static readonly Scoped<MessageCenter?> _instance = new();

    public static bool IsInstanced => _instance.Value is { IsDestroyed: false };

    public static MessageCenter? Instance
    {
        get
        {
            if (IsInstanced) return _instance.Value;
            GlobalInit.Log("Instance requested before being instantiated");
            _instance.Value = World.Current.Find<MessageCenter>();
            if (_instance.Value == null) GlobalInit.LogError("MessageCenter not found in the scene.");
            return _instance.Value;
        }
    }

    protected override void Awake() => _instance.Value = this;
}
