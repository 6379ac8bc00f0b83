namespace LarderLane;

/// <summary>The names of the runner's voices.</summary>
public sealed partial class AudioSouceNames
{
    public string SprintNormal = "", SprintLoop = "", SprintSpiral = "", SprintTower = "";
}
