namespace LarderLane.Engine;

public enum FillMode { Whole, Horizontal, Vertical, Radial }
