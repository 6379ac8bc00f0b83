namespace LarderLane;

/// <summary>Finds the model of the runner as soon as it hangs below this object.</summary>
public sealed class GameController : Component
{
    public SceneObject? m_Player;

    protected override void Update() => m_Player ??= Object.Find("CharModel(Clone)");
}
