namespace LarderLane;

/// <summary>The moment for which an advert is wanted.</summary>
public enum AdType
{
    Lock, Start, Gameover_open, Gameover_video,
}
