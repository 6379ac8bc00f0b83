/*
 * Decides by which rule TrackPieceController lets a piece into the draw.
 */
namespace LarderLane;

/// <summary>Kinds of track pieces.</summary>
public enum TrackPieceType
{
    Normal, Tutorial, Jetpack, Jetpacklanding, SubsceneTransition, CityTransition, Transition, TransitionEnd, CurvedRunWay,
    Bonus,
}
