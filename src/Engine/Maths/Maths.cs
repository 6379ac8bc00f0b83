/*
 * Gathers stateless helpers for blending, following, wrapping and turning. The wrapping of angles
 * rests on Repeat, and the plain blends limit t while the unclamped ones let it run on. Turns are
 * built from and taken apart into angles in the same order, so Euler and Angles must change
 * together.
 */
using System.Numerics;

namespace LarderLane.Engine;

/// <summary>The maths that games use every day. Angles are in degrees.</summary>
public static class Maths
{
    public const float Radians = MathF.PI / 180, Degrees = 180 / MathF.PI;

    public static float Clamp01(float t) => Math.Clamp(t, 0, 1);
    public static float Lerp(float a, float b, float t) => LerpUnclamped(a, b, Clamp01(t));
    public static float LerpUnclamped(float a, float b, float t) => a * (1 - t) + b * t;      // exact at both ends
    public static Vector3 Lerp(Vector3 a, Vector3 b, float t) => Vector3.Lerp(a, b, Clamp01(t));
    public static Vector3 LerpUnclamped(Vector3 a, Vector3 b, float t) => a * (1 - t) + b * t;
    /// <summary>
    /// Equal ends would divide by zero, so they answer 0.
    /// </summary>
    public static float InverseLerp(float a, float b, float value) => a == b ? 0 : Clamp01((value - a) / (b - a));

    public static float SmoothStep(float a, float b, float t)
    {
        t = Clamp01(t);
        return a + (b - a) * t * t * (3 - 2 * t);
    }

    public static float MoveTowards(float from, float to, float step) => MathF.Abs(to - from) <= step ? to : from + MathF.Sign(to - from) * step;

    /// <summary>Follows a target like a critically damped spring, never overshooting it.</summary>
    public static float SmoothDamp(float from, float to, ref float velocity, float smoothTime, float deltaTime,
        float maxSpeed = float.PositiveInfinity)
    {
        if (deltaTime <= 0) return from;
        smoothTime = MathF.Max(0.0001f, smoothTime);
        float omega = 2 / smoothTime, x = omega * deltaTime;
        // Stands in for e to the power -x, close enough for small x and cheaper to work out.
        float decay = 1 / (1 + x + 0.48f * x * x + 0.235f * x * x * x);
        // Limiting the distance that the spring feels limits its speed; aim is then a nearer
        // target than the real one.
        float change = Math.Clamp(from - to, -maxSpeed * smoothTime, maxSpeed * smoothTime), aim = from - change;
        float push = (velocity + omega * change) * deltaTime;
        velocity = (velocity - omega * push) * decay;
        float result = aim + (change + push) * decay;
        // Both comparisons are made before the ==, so this holds when a rise ends above the target
        // or a fall ends at or below it.
        if (to - from > 0 == result > to)
        {
            result = to;
            velocity = 0;
        }
        return result;
    }

    /// <summary>
    /// Floor rather than a remainder brings negative values into range too: -30 with length 360
    /// gives 330.
    /// </summary>
    public static float Repeat(float value, float length) => value - MathF.Floor(value / length) * length;
    /// <summary>
    /// Runs up and back down: 7 with length 5 gives 3.
    /// </summary>
    public static float PingPong(float value, float length) => length - MathF.Abs(Repeat(value, length * 2) - length);
    /// <summary>
    /// The shorter way round, from -180 up to but not including 180: from 350 to 10 is 20.
    /// </summary>
    public static float DeltaAngle(float from, float to) => Repeat(to - from + 180, 360) - 180;

    /// <summary>
    /// The turn with these angles about x, y and z: first z, then x, then y. The library's own way is compiled anew in each process, while the
    /// first turned thing waits.
    /// </summary>
    public static Quaternion Euler(Vector3 angles)
    {
        const float half = Radians / 2;
        var (sx, cx) = MathF.SinCos(angles.X * half);
        var (sy, cy) = MathF.SinCos(angles.Y * half);
        var (sz, cz) = MathF.SinCos(angles.Z * half);
        return new(cy * sx * cz + sy * cx * sz, sy * cx * cz - cy * sx * sz, cy * cx * sz - sy * sx * cz, cy * cx * cz + sy * sx * sz);
    }

    public static Quaternion Euler(float x, float y, float z) => Euler(new Vector3(x, y, z));

    /// <summary>The angles of a turn, each from 0 up to 360.</summary>
    public static Vector3 Angles(Quaternion q)
    {
        // Rounding can push this a little past 1, where Asin would give NaN.
        float sine = Math.Clamp(2 * (q.W * q.X - q.Y * q.Z), -1, 1);
        float x = MathF.Asin(sine), y, z;
        if (MathF.Abs(sine) < 0.99999f)
        {
            y = MathF.Atan2(2 * (q.W * q.Y + q.X * q.Z), 1 - 2 * (q.X * q.X + q.Y * q.Y));
            z = MathF.Atan2(2 * (q.W * q.Z + q.X * q.Y), 1 - 2 * (q.X * q.X + q.Z * q.Z));
        }
        else
        {
            y = MathF.Atan2(2 * (q.W * q.Y - q.X * q.Z), 1 - 2 * (q.Y * q.Y + q.Z * q.Z));
            // Looking straight up or down, y and z turn about the same line, so y takes the whole
            // turn.
            z = 0;
        }
        return new(Whole(x), Whole(y), Whole(z));

        static float Whole(float radians)
        {
            float degrees = Repeat(radians * Degrees, 360);
            // A tiny negative angle wraps to just under 360 and is answered as 0.
            return degrees > 359.9999f ? 0 : degrees;
        }
    }

    /// <summary>The turn that looks along a direction.</summary>
    public static Quaternion LookRotation(Vector3 forward, Vector3 up)
    {
        if (forward.LengthSquared() < 1e-12f) return Quaternion.Identity;
        var z = Vector3.Normalize(forward);
        var x = Vector3.Cross(up, z);
        // With up along the view, or zero, the cross product vanishes, so another up is chosen
        // that cannot lie along z.
        x = x.LengthSquared() < 1e-8f ? Vector3.Normalize(Vector3.Cross(MathF.Abs(z.Y) > 0.9f ? -Vector3.UnitZ * MathF.Sign(z.Y) : Vector3.UnitY, z))
            : Vector3.Normalize(x);
        var y = Vector3.Cross(z, x);
        return Quaternion.CreateFromRotationMatrix(new(x.X, x.Y, x.Z, 0, y.X, y.Y, y.Z, 0, z.X, z.Y, z.Z, 0, 0, 0, 0, 1));
    }
}
