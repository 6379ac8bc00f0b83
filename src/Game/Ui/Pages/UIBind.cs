namespace LarderLane;

/// <summary>Lets the pages come from the game's resources.</summary>
public static class UIBind
{
    public static bool isBind { get; private set; }

    public static void Bind()
    {
        if (isBind) return;
        isBind = true;
        UIManager.delegateSyncLoadUI = Resources.Load<SceneObject>;
    }
}
