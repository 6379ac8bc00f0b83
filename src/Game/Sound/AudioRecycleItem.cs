namespace LarderLane;

/// <summary>One of several copies of a sound that overlap.</summary>
public sealed class AudioRecycleItem(AudioSource audio) : AbsRecycleItem
{
    bool isUsing;

    public AudioSource audio { get; } = audio;
    public override bool IsUsing => isUsing;

    public override void Release()
    {
        audio.Stop();
        isUsing = false;
    }

    public override void Retain()
    {
        audio.Play();
        isUsing = true;
    }
}
