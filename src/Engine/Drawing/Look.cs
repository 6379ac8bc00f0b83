using System.Numerics;

namespace LarderLane.Engine;

/// <summary>The mood of a place. Light adds up in linear space; the colours of the sky are as seen on screen.</summary>
public sealed record Look
{
    /// <summary>Towards the sun.</summary>
    public Vector3 Sun { get; init; } = new(-0.62f, 1, -0.55f);
    public Vector3 SunColor { get; init; } = new(0.92f, 0.76f, 0.52f);
    public Vector3 SkyLight { get; init; } = new(0.42f, 0.45f, 0.57f);
    public Vector3 GroundLight { get; init; } = new(0.47f, 0.38f, 0.37f);
    public Color SkyTop { get; init; } = "2E94EB";
    public Color SkyMiddle { get; init; } = "87CCF7";
    /// <summary>The colour at the horizon, into which far things melt.</summary>
    public Color Haze { get; init; } = "CFE8F7";
    public float HazeNear { get; init; } = 150;
    public float HazeFar { get; init; } = 620;
    /// <summary>How glossy the plastic is.</summary>
    public float Shine { get; init; } = 0.12f;
    /// <summary>The light that outlines characters from behind.</summary>
    public float Rim { get; init; } = 0.7f;
    public float Clouds { get; init; } = 1;

    /// <summary>A mood on the way from one place to another.</summary>
    public static Look Between(Look a, Look b, float t) => new()
    {
        Sun = Vector3.Lerp(a.Sun, b.Sun, t), SunColor = Vector3.Lerp(a.SunColor, b.SunColor, t), SkyLight = Vector3.Lerp(a.SkyLight, b.SkyLight, t),
        GroundLight = Vector3.Lerp(a.GroundLight, b.GroundLight, t), SkyTop = Color.Lerp(a.SkyTop, b.SkyTop, t),
        SkyMiddle = Color.Lerp(a.SkyMiddle, b.SkyMiddle, t), Haze = Color.Lerp(a.Haze, b.Haze, t), HazeNear = Maths.Lerp(a.HazeNear, b.HazeNear, t),
        HazeFar = Maths.Lerp(a.HazeFar, b.HazeFar, t), Shine = Maths.Lerp(a.Shine, b.Shine, t), Rim = Maths.Lerp(a.Rim, b.Rim, t),
        Clouds = Maths.Lerp(a.Clouds, b.Clouds, t),
    };
}
