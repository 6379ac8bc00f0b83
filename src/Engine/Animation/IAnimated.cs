namespace LarderLane.Engine;

/// <summary>What moves by itself once a frame, after the routines.</summary>
interface IAnimated
{
    /// <summary>Goes on while the game's time stands still.</summary>
    bool RealTime { get; }

    /// <summary>Goes on by some seconds; by 0 it only shows itself as it is.</summary>
    void Animate(float seconds);
}
