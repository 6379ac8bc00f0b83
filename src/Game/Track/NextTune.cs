namespace LarderLane;

/// <summary>From here on the tune of the street plays that begins behind this piece of track.</summary>
public sealed class NextTune : Component
{
    protected override void OnTriggerEnter(Collider other)
    {
        if (Character.IsBody(other)) TrackController.Instance.currentTrack?.ChangeBackgroundMusic();
    }
}
