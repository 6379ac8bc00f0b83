/*
 * Numbers the loading, showing, closing and clicking of the various adverts.
 */
namespace LarderLane;

/// <summary>What the advert layer reports.</summary>
public enum AdEventType
{
    /// <summary>
    /// Counting starts at 1, so 0 names no event; a name put in between shifts all later ones.
    /// </summary>
    FullAdLoadCompleted = 1, FullAdLoadFailed, RewardAdLoadFailed, RewardAdLoadCompleted, RewardAdShowStart,
    RewardAdShowFinished, RewardAdShowFailed, RewardAdClosed, VideoAdClicked, FullAdClosed, FullAdShown, FullAdClicked,
    BannerAdClicked, CrossAdClicked, AdLoadCompleted, AdLoadFailed, AdShown, AdClosed, AdClicked, IconAdClicked,
    NativeAdClicked, IconAdLoadCompleted, NativeAdLoadCompleted,
}
