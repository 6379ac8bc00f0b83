namespace LarderLane;

/// <summary>The colours of a picture and of its shadow.</summary>
public sealed class UISpriteShadowHelper : Component
{
    public Color frontColor = Color.White, shadowColor = "FF00FF";
}
