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
        var parts = Object.Children;
        for (int i = 0; i < parts.Count; i++) parts[i].Active = isSeen;         // the list's own enumerator would be garbage in every frame
        Transform.Position = Transform.Position with { Z = Character.Instance.z + Distance };
    }
}
