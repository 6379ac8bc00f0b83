namespace LarderLane;

/// <summary>All copies of one sound.</summary>
public sealed class AudioSoundRecycle : AbsRecycle<AudioRecycleItem>
{
    /// <summary>Before this time no other copy begins.</summary>
    public float Next;

    protected override AudioRecycleItem NewRecycleItem(SceneObject copy) => new(Sounds.Place(copy.Get<AudioSource>()!));

    /// <summary>All at once, so that the first coins of a run create nothing.</summary>
    public override void WarmUp()
    {
        while (origGo != null && recycleItems.Count < max) AddCopy();
    }

    public void Pause() => recycleItems.ForEach(static item => item.audio.Pause());
    public void Stop() => recycleItems.ForEach(static item => item.audio.Stop());
}
