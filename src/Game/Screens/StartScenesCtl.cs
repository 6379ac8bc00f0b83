namespace LarderLane;

/// <summary>The city in which runs begin.</summary>
public sealed partial class StartScenesCtl
{
    static readonly Scoped<StartScenesCtl> instance = new(() => new StartScenesCtl());
    public static StartScenesCtl Instance => instance.Value;

    public int m_startScene;

    public void LoadShark() { }                                     // [Later] the shark of the canals
    public void Run() { }                                           // [Later] hides the menu's street when the run leaves it
}
