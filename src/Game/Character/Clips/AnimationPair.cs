namespace LarderLane;

/// <summary>A clip of the runner, and what a helmet or raft does meanwhile. Both bear the same name.</summary>
public sealed class AnimationPair
{
    public Clip characterAnimationClip = null!;
    public Clip? helmetAnimationClip;

    /// <summary>Gives both players their clips and answers the runner's names.</summary>
    public static List<string> GetNamesAddAnimationClips(List<AnimationPair> pairs, ClipPlayer? runner, ClipPlayer? attachment,
        ICollection<Clip> added)
    {
        var names = new List<string>(pairs.Count);
        foreach (var pair in pairs)
        {
            if (runner != null) AddClipsToAnimationComp(runner, pair.characterAnimationClip, added);
            if (attachment != null) AddClipsToAnimationComp(attachment, pair.helmetAnimationClip, null);
            names.Add((pair.characterAnimationClip ?? throw new InvalidOperationException("character cannot be null.")).Name);
        }
        return names;
    }

    public static void AddClipsToAnimationComp(ClipPlayer player, Clip? clip, ICollection<Clip>? added)
    {
        if (clip == null || added?.Contains(clip) == true) return;
        added?.Add(clip);
        player.AddClip(clip);
    }
}
