namespace LarderLane;

/// <summary>Soft steps, heard as often as a clip sets a foot down.</summary>
public sealed class Footsteps : Component
{
    public AudioSource source = null!;
    public List<AudioClip> steps = [];

    public void Step()
    {
        if (LocalDB.soundOn && Game.Instance is { IsInGame.Value: true, character.IsGrounded.Value: true }) source.PlayOneShot(steps[Rng.Range(0, steps.Count)]);
    }
}
