namespace LarderLane.Engine;

/// <summary>Start is left and top; in languages written from the right, a text's start is on the right.</summary>
public enum Align { Start, Center, End }
