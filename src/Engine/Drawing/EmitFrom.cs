namespace LarderLane.Engine;

/// <summary>Where particles are born. From a point, ball or box they fly in all directions, from a circle outwards, from a cone forwards.</summary>
public enum EmitFrom { Point, Ball, Circle, Box, Cone }
