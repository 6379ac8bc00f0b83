namespace LarderLane.Engine;

public enum Axis { Horizontal, Vertical }
