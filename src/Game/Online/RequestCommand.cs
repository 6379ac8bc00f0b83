/*
 * Numbers the account service's requests; inside NexoCloud the bare name RequestCommand means its
 * own nested enum, where GetServerTime is 6 and not 19 as here.
 */
namespace LarderLane;

/// <summary>Commands of the account service.</summary>
public enum RequestCommand
{
    GetUniqueUid, UploadStringData, UploadJsonData, GetStringData, GetJsonData, GetAllInnerJsonData, UploadScore,
    GetDynamicRankList, GetRankList, GetUserScore, GetUserRankIdx, UploadFile, GetFileUrl, GetFriendRankList,
    UploadScoreLimitCount, DeleteRankUserData, GetRankListWithScore, GetRankRewardInfo, VerifyCDKey, GetServerTime,
    GetMail, GetMultiLangMail, DelMail, DelMultiLangMail, GetNotice, GetActivity, GetMultiLangActivity, GetBattlePassInfo,
    GetCampaignInfo,
}
