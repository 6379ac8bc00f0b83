/*
 * Names the lanes in which street pieces set obstacles and coins.
 */
namespace LarderLane;

/// <summary>
/// An unset value is Left, not Middle.
/// </summary>
public enum Lane { Left, Middle, Right }
