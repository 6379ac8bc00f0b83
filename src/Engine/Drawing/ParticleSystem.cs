using System.Numerics;

namespace LarderLane.Engine;

/// <summary>Where particles are born.</summary>
public enum EmitFrom { Point, Ball, Circle, Box, Cone }

/// <summary>What a particle looks like; drawn by the shader, so it stays crisp at any size.</summary>
public enum ParticleShape { Soft, Disc, Star, Ring, Spark, Smoke, Streak }

/// <summary>
/// A fountain of small pictures. What it emits is authored with the properties; all of them may change while it plays.
/// Operations named "All" also reach the systems below this object.
/// </summary>
public sealed partial class ParticleSystem : Renderer
{
    // ---- what is born
    public bool PlaysOnAwake { get; set; } = true;
    public bool Loops { get; set; } = true;
    /// <summary>Seconds of one round of emission.</summary>
    public float Duration { get; set; } = 1;
    public float Delay { get; set; }
    /// <summary>Particles a second.</summary>
    public float Emission { get; set; } = 20;
    /// <summary>Particles at once at the begin of each round.</summary>
    public int Burst { get; set; }
    public int MaxParticles { get; init; } = 64;
    public EmitFrom From { get; set; } = EmitFrom.Point;
    public Vector3 FromSize { get; set; } = Vector3.One;
    /// <summary>Half the opening of a cone, in degrees; it opens along the object's forward axis.</summary>
    public float ConeAngle { get; set; } = 25;

    // ---- ranges from which each particle draws its own
    public (float Min, float Max) Lifetime { get; set; } = (0.5f, 1);
    public (float Min, float Max) Speed { get; set; } = (3, 6);
    public (float Min, float Max) Size { get; set; } = (0.6f, 1.2f);
    public (float Min, float Max) Turn { get; set; } = (0, 360);
    /// <summary>Degrees a second.</summary>
    public (float Min, float Max) Spin { get; set; }
    public Color StartColor { get; set; } = Color.White;
    /// <summary>A second colour to mix in, when there is one.</summary>
    public Color? OtherColor { get; set; }

    // ---- life
    /// <summary>Multiplied with the start colour at the end of life.</summary>
    public Color EndColor { get; set; } = Color.Clear;
    /// <summary>Size at birth and at death, as shares of the particle's own.</summary>
    public (float Start, float End) Growth { get; set; } = (1, 1);
    public Vector3 Gravity { get; set; }
    /// <summary>Share of the speed lost in a second.</summary>
    public float Drag { get; set; }
    public ParticleShape Shape { get; set; } = ParticleShape.Soft;
    /// <summary>Length for each unit of width; streaks lie along their way.</summary>
    public float Stretch { get; set; } = 1;
    /// <summary>Particles stay behind when the object moves.</summary>
    public bool InWorldSpace { get; set; } = true;
    public float PlaybackSpeed { get; set; } = 1;
    /// <summary>Goes on while the game stands still.</summary>
    public bool InRealTime { get; set; }

    public bool IsPlaying { get; private set; }
    public int Count { get; private set; }
    public bool IsAlive => IsPlaying || Count > 0;

    public void Play() => IsPlaying = true;
    /// <summary>Ends the emission; what is in the air lives on.</summary>
    public void Stop() => IsPlaying = false;
    public void Clear() => Count = 0;

    public override Bounds Bounds => new(Transform.Position, Transform.Position);
}
