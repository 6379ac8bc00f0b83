namespace LarderLane;

/// <summary>Who takes part in a run. The run scene holds one of each; outside it there is none.</summary>
static class RunCast
{
    public static T Of<T>() where T : Component, ISole<T> => ISole<T>.Instance ?? Search<T>();

    static T Search<T>() where T : Component, ISole<T>
    {
        string name = typeof(T).Name;
        GlobalInit.LogError($"{name}.instance not set in Awake yet, find object now, in {name}.Instance");
        var found = ISole<T>.Find();
        GlobalInit.LogError($"::::::::WARNING:{name}::::::::");
        return found!;
    }
}
