using Field = System.Collections.Generic.KeyValuePair<string, string?>;

namespace LarderLane;

// Rankings.
public sealed partial class VornCloud
{
    const int MostRows = 1000, UsualRows = 100;

    static Field Order(RankOrder order) => new("order", $"{(int)order}");

    static Field[] Rows(int rows) => Math.Clamp(rows, 1, MostRows) is not UsualRows and var asked ? [new("num", asked.ToString())] : [];

    public void SubmitScore(Action<string>? answer, long stamp, string userId, string deviceId, Ranking ranking, int score, long lifetime) =>
        Signed(RequestCommand.UploadScore, Logged("SubmitScore: ", answer), new(stamp, userId, deviceId),
            [.. ranking.Fields, new("score", score.ToString()), .. Life(lifetime)]);

    public void SubmitScoreAES(Action<string>? answer, long stamp, string userId, string deviceId, Ranking ranking, int score, long lifetime,
        int apiVersion) =>
        Sealed(RequestCommand.UploadScore, Logged("SubmitScoreAES: ", answer), new(stamp, userId, deviceId), apiVersion,
            [.. ranking.Fields, new("score", score.ToString()), .. Life(lifetime)]);

    public void RequestRankListAroundUser(Action<string>? answer, long stamp, string userId, string deviceId, Ranking ranking, int above,
        int below, RankOrder order) =>
        Signed(RequestCommand.GetDynamicRankList, answer, new(stamp, userId, deviceId),
            [.. ranking.Fields, new("start", above.ToString()), new("end", below.ToString()), Order(order)]);

    public void RequestRankListAroundUserAES(Action<string>? answer, long stamp, string userId, string deviceId, Ranking ranking, int above,
        int below, RankOrder order, int apiVersion) =>
        Sealed(RequestCommand.GetDynamicRankList, answer, new(stamp, userId, deviceId), apiVersion,
            [.. ranking.Fields, new("start", above.ToString()), new("end", below.ToString()), Order(order)]);

    public void RequestRankList(Action<string>? answer, long stamp, string userId, string deviceId, Ranking ranking, RankOrder order, int rows) =>
        Signed(RequestCommand.GetRankList, answer, new(stamp, userId, deviceId), [.. ranking.Fields, Order(order), .. Rows(rows)]);

    public void RequestRankListAES(Action<string>? answer, long stamp, string userId, string deviceId, Ranking ranking, RankOrder order, int rows,
        int apiVersion) =>
        Sealed(RequestCommand.GetRankList, answer, new(stamp, userId, deviceId), apiVersion, [.. ranking.Fields, Order(order), .. Rows(rows)]);

    public void RequestUserScore(Action<string>? answer, long stamp, string userId, string deviceId, Ranking ranking) =>
        Signed(RequestCommand.GetUserScore, Logged("RequestUserScore: ", answer), new(stamp, userId, deviceId), ranking.Fields);

    public void RequestUserScoreAES(Action<string>? answer, long stamp, string userId, string deviceId, Ranking ranking, int apiVersion) =>
        Sealed(RequestCommand.GetUserScore, Logged("RequestUserScoreAES: ", answer), new(stamp, userId, deviceId), apiVersion, ranking.Fields);

    public void RequestUserRankIdx(Action<string>? answer, long stamp, string userId, string deviceId, Ranking ranking) =>
        Signed(RequestCommand.GetUserRankIdx, Logged("RequestUserRankIdx: ", answer), new(stamp, userId, deviceId), ranking.Fields);

    public void RequestUserRankIdxAES(Action<string>? answer, long stamp, string userId, string deviceId, Ranking ranking, int apiVersion) =>
        Sealed(RequestCommand.GetUserRankIdx, Logged("RequestUserRankIdxAES: " + (ranking.IsKey ? "" : "==" + ranking.Tag), answer),
            new(stamp, userId, deviceId), apiVersion, ranking.Fields);

    public void RequestFriendRankList(Action<string>? answer, long stamp, string userId, string deviceId, Ranking ranking, RankOrder order,
        string friends, PlatFormType platform) =>
        Signed(RequestCommand.GetFriendRankList, answer, new(stamp, userId, deviceId),
            [.. ranking.Fields, Order(order), new("fb_id", friends), new("plat", platform.ToString())]);

    public void RequestFriendRankListAES(Action<string>? answer, long stamp, string userId, string deviceId, Ranking ranking, RankOrder order,
        string friends, PlatFormType platform, int apiVersion) =>
        Sealed(RequestCommand.GetFriendRankList, answer, new(stamp, userId, deviceId), apiVersion,
            [.. ranking.Fields, Order(order), new("fb_id", friends), new("plat", platform.ToString())]);

    public void SubmitScoreLimitCount(Action<string>? answer, long stamp, string userId, string deviceId, Ranking ranking, int score, int longest) =>
        Signed(RequestCommand.UploadScoreLimitCount, Logged("SubmitScoreLimitCount: ", answer), new(stamp, userId, deviceId),
            [.. ranking.Fields, new("score", score.ToString()), new("max_len", $"{(longest > 0 ? longest : MostRows)}")]);

    public void SubmitScoreLimitCountAES(Action<string>? answer, long stamp, string userId, string deviceId, Ranking ranking, int score,
        int longest, int apiVersion) =>
        Sealed(RequestCommand.UploadScoreLimitCount, Logged("SubmitScoreLimitCountAES: ", answer), new(stamp, userId, deviceId), apiVersion,
            [.. ranking.Fields, new("score", score.ToString()), new("max_len", $"{(longest > 0 ? longest : MostRows)}")]);

    public void DeleteRankUser(Action<string>? answer, long stamp, string userId, string deviceId, Ranking ranking) =>
        Signed(RequestCommand.DeleteRankUserData, Logged("DeleteRankUser: ", answer), new(stamp, userId, deviceId), ranking.Fields);

    public void DeleteRankUserAES(Action<string>? answer, long stamp, string userId, string deviceId, Ranking ranking, int apiVersion) =>
        Sealed(RequestCommand.DeleteRankUserData, Logged("DeleteRankUserAES: ", answer), new(stamp, userId, deviceId), apiVersion, ranking.Fields);

    public void RequestRankListWithScore(Action<string>? answer, long stamp, string userId, string deviceId, Ranking ranking, RankOrder order,
        int least, int most, int rows) =>
        Signed(RequestCommand.GetRankListWithScore, answer, new(stamp, userId, deviceId),
            [.. ranking.Fields, Order(order), .. Rows(rows), new("start_score", least.ToString()), new("end_score", most.ToString())]);

    public void RequestRankListWithScoreAES(Action<string>? answer, long stamp, string userId, string deviceId, Ranking ranking, RankOrder order,
        int least, int most, int rows, int apiVersion) =>
        Sealed(RequestCommand.GetRankListWithScore, answer, new(stamp, userId, deviceId), apiVersion,
            [.. ranking.Fields, Order(order), .. Rows(rows), new("start_score", least.ToString()), new("end_score", most.ToString())]);
}
