namespace LarderLane.Engine;

/// <summary>What a particle looks like. The shader draws it, so it is crisp at any size.</summary>
public enum ParticleShape { Soft, Disc, Star, Ring, Spark, Smoke, Streak }
