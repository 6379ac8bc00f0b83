namespace LarderLane;

/// <summary>What the platform's game service reports.</summary>
public enum GoogleEventType
{
    SilentLoginSuccess, SilentLoginFailed, LoginSuccess, LoginFailed, LogoutSuccess, LogoutFailed,
    UpdateLeaderBoardSuccess, UpdateLeaderBoardFailed, UpdateAchievementSuccess, UpdateAchievementFailed,
}
