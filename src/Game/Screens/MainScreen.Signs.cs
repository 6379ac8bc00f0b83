namespace LarderLane;

// Dots that say where something waits, and the bubble with a present.
public sealed partial class MainScreen
{
    public void RefreshTryBtn() { }                                 // [Later] all of these
    public void ShowAllRedPoint() { }
    public void ShowRewardFromFriend() { }
    public void CheckDinnerMissionStatus() { }
    public static bool CheckDinnerMission1CanCook() => false;
    void ShowActivity() { }
    void HideArrowDot() { }
    void HideBubble() { }
    void SetBubbleBox() { }
    void UpdateBubble() { }
}
