/*
 * Only Statistics and addResponse have an address in GetUrl_New; the others get an empty text.
 */
namespace LarderLane;

public partial class NexoCloud
{
    /// <summary>Commands of the statistics service.</summary>
    public enum RequestCommand
    {
        Statistics, Register, UpdateUserInfo, PushScore, PullList, GetUserName, GetServerTime, UpdateUserName, None,
        addResponse,
    }
}
