namespace LarderLane;

/// <summary>
/// The hub of the game's services: one object that stays as long as the program. Each service has a file of its own, those of other
/// subsystems in their folders.
/// </summary>
public sealed partial class XGlobal : Component, MsgMediator
{
    static readonly Scoped<XGlobal> _instance = new(() => Kept.Make<XGlobal>("XGlobal"));
    public static XGlobal instance => _instance.Value;

    public Dictionary<string, int> countryLanguageToid = [];

    public void handleMsg(MsgType type, object? body, Action? first, Action? second) { }
}
