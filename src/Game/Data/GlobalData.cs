namespace LarderLane;

/// <summary>
/// The catalogue: every table of the game, read once from "Tables" and then only looked at. A look-up takes the first row that
/// fits and answers none when there is none.
/// </summary>
public sealed partial class GlobalData : Component
{
    static readonly string[] files = ["Tables/food", "Tables/characters", "Tables/cards", "Tables/missions", "Tables/cities", "Tables/offers"];
    static GlobalData? _instance;

    public static GlobalData Instance
    {
        get
        {
            if (_instance == null) Resources.Instantiate("UIPrefab/GlobalData");
            return _instance!;
        }
    }

    /// <summary>The most minutes of play a day.</summary>
    public int VisitorAllPlayMinutes = 60, YoungWorkingDaysPlayMinutes = 90, YoungHolidayPlayMinutes = 180;

    protected override void Awake()
    {
        if (_instance != null)
        {
            GlobalInit.LogError("Already has GlobalData object.");
            Object.Destroy();
            return;
        }
        _instance = this;
        Object.Name = "GlobalData";
        Object.KeepAcrossScenes();
        Enabled = false;
        foreach (string file in files)
            if (Resources.Load<string>(file) is { } text) Json.Fill(this, text);
    }
}
