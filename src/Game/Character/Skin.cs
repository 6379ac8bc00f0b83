namespace LarderLane;

/// <summary>Reads the model of a skin when somebody first wears it.</summary>
public sealed class Skin : Component
{
    public string model = "";

    protected override void Awake()
    {
        if (Get<SkinnedRenderer>() is { Enabled: true }) Wear();
    }

    public void Wear() => Get<SkinnedRenderer>()!.Model ??= Resources.Load<Model>(model);
}
