namespace LarderLane;

/// <summary>A panel with a cross and a button that leads on.</summary>
public sealed class Question : Tip
{
    /// <summary>Writes on it what it asks about.</summary>
    public Action<SceneObject, TipContent>? Fill;

    public override bool TakesFocus => true;

    public override void Appear(TipContent content)
    {
        Fill?.Invoke(Object, content);
        base.Appear(content);
    }
}
