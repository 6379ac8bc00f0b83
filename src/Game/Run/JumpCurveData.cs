namespace LarderLane;

/// <summary>A jump along an authored curve: where it begins, how far it goes and from which height.</summary>
public readonly record struct JumpCurveData(float z_start, float z_length, float z_end, float y_start);
