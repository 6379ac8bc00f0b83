namespace LarderLane;

/// <summary>The sky and the light of a place.</summary>
public sealed class ScreenShaderColor
{
    public Color fogGradientTop, fogGradientBottom, fogSilhouetteColor;
    public float fogGradientOffset;
    public Look look = new();

    /// <summary>With the sky that belongs to a light.</summary>
    public static ScreenShaderColor Of(Look look) =>
        new() { look = look, fogGradientTop = look.SkyTop, fogGradientBottom = look.Haze, fogSilhouetteColor = look.SkyMiddle };
}
