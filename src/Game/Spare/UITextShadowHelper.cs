namespace LarderLane;

/// <summary>The colours of a text and of its shadow.</summary>
public sealed class UITextShadowHelper : Component
{
    public Color frontColor = Color.White, shadowColor = "FF00FF";
}
