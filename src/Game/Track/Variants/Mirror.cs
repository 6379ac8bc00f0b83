namespace LarderLane;

/// <summary>Turns the layout below it round, or not, each time the piece is laid.</summary>
public sealed class Mirror : BaseO
{
    SceneObject[] children = [];

    protected override void Awake() => children = [.. Object.Children];

    public override void OnActivate()
    {
        int side = 2 * Rng.Range(0, 2) - 1;
        foreach (var child in children)
        {
            child.LocalPosition = child.LocalPosition * new Vector3(side, 1, 1);
            if (child.Get<FlagXObject>() != null) child.LocalScale *= new Vector3(side, 1, 1);
        }
    }
}
