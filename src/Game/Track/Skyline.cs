namespace LarderLane;

/// <summary>What a city has at its end besides the far background that was there before; it is as far away all along the run.</summary>
public sealed class Skyline : Component
{
    const float Distance = 660;

    Track? _city;

    /// <summary>Behind the run, which moves the runner and changes his city.</summary>
    protected override int Order => 1;

    protected override void Start() => _city = GetInParents<Track>();

    protected override void LateUpdate()
    {
        bool isSeen = Game.Instance.IsInGame && TrackController.Instance.currentTrack == _city;
        foreach (var part in Object.Children) part.Active = isSeen;
        Transform.Position = Transform.Position with { Z = Character.Instance.z + Distance };
    }
}
