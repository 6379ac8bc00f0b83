namespace LarderLane;

/// <summary>What the social login reports.</summary>
public enum SnsEventType
{
    LoginSuccess = 1, LoginFailed, InviteSuccess, InviteFailed, ChallengeSuccess, ChallengeFailed, LikeSuccess, LikeFailed,
    ShareSuccess, ShareFailed, ShareCancel,
}
