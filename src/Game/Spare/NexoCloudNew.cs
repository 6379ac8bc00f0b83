namespace LarderLane;

/// <summary>
/// The commands that an older service knew. Nobody runs it any more, and <see cref="VornCloud"/> asks all of this from the account service;
/// the numbers remain so that nobody gives them another meaning.
/// </summary>
public static class NexoCloudNew
{
    public enum RequestCommand
    {
        Register, PushScore, PullList, GetUserName, GetServerTime, UpdateUserName, VerifyCDKey, GetMail, GetMultiLangMail, DelMail,
        DelMultiLangMail, GetNotice, GetActivity, GetMultiLangActivity,
    }
}
