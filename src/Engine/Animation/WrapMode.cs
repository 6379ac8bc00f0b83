namespace LarderLane.Engine;

/// <summary>What a clip does at its end: stop there and switch itself off, begin again, go back and forth, or stay on the last frame.</summary>
public enum WrapMode { Once, Loop, PingPong, Hold }
