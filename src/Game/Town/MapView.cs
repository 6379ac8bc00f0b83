namespace LarderLane;

/// <summary>
/// How the maps were painted: seen from above at a slant, nothing smaller far away. So figures can stand between the pictures. The game
/// looks at them in the same way.
/// </summary>
public static class MapView
{
    /// <summary>Picture units for each unit of the world.</summary>
    public const float Unit = 4.8f;
    public const float Width = 720, Height = 1280;

    /// <summary>How much more of the country is painted on each side, for wide and for tall windows.</summary>
    public const float Beside = 792, Above = 160;

    const float Pitch = 35, Yaw = 45;

    static readonly float sine = MathF.Sin(Pitch * Maths.Radians), tangent = MathF.Tan(Pitch * Maths.Radians);

    public static readonly Vector3 Angles = new(Pitch, Yaw, 0);

    /// <summary>The place on the ground that is seen at a point of the picture.</summary>
    public static Vector3 OnGround(float x, float y)
    {
        float right = (x - Width / 2) / Unit, ahead = (Height / 2 - y) / (Unit * sine);
        return new Vector3(ahead + right, 0, ahead - right) / MathF.Sqrt(2);
    }

    /// <summary>A point of the picture on the sheets that stand across the view.</summary>
    public static Vector3 OnSheet(float x, float y, float depth) => new((x - Width / 2) / Unit, (Height / 2 - y) / Unit, depth);

    /// <summary>How far behind the map's middle the ground lies that is seen at a height of the picture.</summary>
    public static float DepthAt(float y) => (Height / 2 - y) / (Unit * tangent);
}
