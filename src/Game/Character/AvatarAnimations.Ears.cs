/*
 * Lays the ear clip over the body's animation, bound to the two ear bones so that its higher layer
 * leaves the others alone. OnEnable calls StarEarAni, which prepares the clip switched off; the
 * routine Begain then enables it for two named bodies until NeverStop turns false.
 */
namespace LarderLane;

/// <summary>Two skins wear hoods whose ears have a clip of their own, over whatever the body does.</summary>
partial class AvatarAnimations
{
    const int EarLayer = 4;

    string maskEar_anim = "";

    public void StarEarAni()
    {
        if (Object.Parent?.Name == nameof(CharacterType.Bexel) || Get<SkinnedRenderer>() is not { Enabled: true }) return;
        if (Target == null || curCharModelNow is not { maskEar_L: { } left, maskEar_R: { } right, MaskEarKwillo.DefaultClip: { } clip }) return;
        maskEar_anim = clip.Name;
        var ears = Target.AddClip(clip, maskEar_anim);
        ears.AddMixingTransform(left);
        ears.AddMixingTransform(right);
        (ears.Layer, ears.Weight, ears.Enabled) = (EarLayer, 1, false);
        // Enabling the figure again comes through here, so the earlier routine is ended before a
        // new one starts.
        StopRoutine(nameof(Begain));
        StartRoutine(nameof(Begain), Begain(ears));
    }

    IEnumerator Begain(ClipState ears)
    {
        ears.Enabled = Object.Name is "Body_chicken" or "Body_charistmas";
        while (NeverStop) yield return null;
        ears.Enabled = false;
    }
}
