namespace LarderLane;

/// <summary>What all buttons for a rewarded video ask first.</summary>
static class RewardedVideo
{
    const float SecondsOfCover = 3;

    /// <summary>Whether there is one. Without one the cover says for a moment that it is still on its way.</summary>
    public static bool IsReady(SceneObject? cover)
    {
        bool isReady = LumoSdk.Instance.HasRewardAd(XGlobal.rewardVideoTag);
        if (isReady || cover == null) return isReady;
        Tween.StopAll(cover);
        cover.Active = true;
        Tween.Value(0, 1, SecondsOfCover, static _ => { }, null, true, cover, () => cover.Active = false);
        return false;
    }
}
