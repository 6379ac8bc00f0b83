/*
 * Fills one row of a leaderboard, either with a player or, on the NormalGlobal board, with the
 * prizes of a band of places. ScrollCellIndex receives the cell number and Fill decides what
 * belongs there, with the lists, places and prizes coming from the LeaderboardPopup above it.
 * UpdateData and UpdateRewardShowData both start with ShowPart, which swaps the two halves and
 * sets the height. A row can be filled again for another cell, so pictures that arrive late are
 * checked against lastAvatarUrl.
 */
namespace LarderLane;

/// <summary>A row of a board: a player, or above the first of each band its prizes.</summary>
public class LeaderboardItem : ArrivingCell
{
    const int AvatarSize = 128, LastMedal = 3;

    /// <summary>Who is further down than the service tells.</summary>
    const string FarDown = "5000+";

    public LeaderboardType rankType = LeaderboardType.None;
    public Image avatarImg = null!, countryRawImg = null!;
    public SceneObject avatarBg1st = null!, avatarBg2nd = null!, avatarBg3rd = null!;
    public Text rankNumTxt = null!, playerNameTxt = null!, playerScoreTxt = null!, levelTxt = null!;

    /// <summary>Gold, silver, bronze, and all others.</summary>
    public Image itemBg = null!;
    /// <summary>
    /// ShowPlace picks by an index from 0 to 3, so this array and changeColors need four entries
    /// each.
    /// </summary>
    public Sprite[] itemBgSprits = [];
    public Text[] changeColorTexts = [];
    public Color[] changeColors = [];

    /// <summary>Around the player himself.</summary>
    public SceneObject myselfBg = null!;
    public SceneObject? GlobalNormalShowItem, GlobalRewardShowItem;
    public LoopList? WeekRewardVerticalScrollRect;
    public LanguageLocal? weekshowTip;
    public SceneObject? sendRewardtoFbFriend;

    /// <summary>
    /// The cell number, from 0. SendRewardToFriend uses it as the index into the friends' list,
    /// which works because Fill puts prize rows only on the NormalGlobal board.
    /// </summary>
    public int itemIdx = -1;
    /// <summary>
    /// The address this row wants now; a download that finishes for another one is ignored.
    /// </summary>
    public string lastAvatarUrl = "";

    /// <summary>The first place of the band whose prizes are shown.</summary>
    public int GlobalShowRewardKey = 1;

    protected override int PlaceInView => boardPopup.RowInView(this);
    public LeaderboardPopup boardPopup => field ??= GetInParents<LeaderboardPopup>()!;

    public override void ScrollCellIndex(int row)
    {
        itemIdx = row;
        Fill(row);
        if (boardPopup.HasNewList) DelayShowAnim();
    }

    protected void Fill(int cell)
    {
        // Cells and list entries count from 0, places from 1. Without prize rows cell 4 is entry 4
        // at place 5; with them the cells are shifted, so PlaceAt gives the place first and the
        // entry is one less.
        if (rankType != LeaderboardType.NormalGlobal) UpdateData(boardPopup.GetRankedPlayer(rankType, cell), cell + 1);
        else if (boardPopup.Prizes.HeaderAt(cell) is > 0 and var start) UpdateRewardShowData(start);
        else
        {
            int place = boardPopup.Prizes.PlaceAt(cell);
            UpdateData(boardPopup.GetRankedPlayer(rankType, place - 1), place);
        }
    }

    // ---- a player

    /// <summary>Without a place of its own the record's counts.</summary>
    public void UpdateData(VornPlayer? player, int place)
    {
        ShowPart(isPrize: false);
        bool isMine = player != null && (player.uid == LocalDB.uniqueCloudUid || player.uid == XGlobal.instance.myselfPlayer?.uid);
        myselfBg.Active = isMine;
        ShowGift(player, isMine);
        if (player == null)
        {
            countryRawImg.Sprite = GlobalData.Instance.globalCountryTexture;
            playerNameTxt.Value = playerScoreTxt.Value = "-";
            levelTxt.Value = Measures.Level(0);
            ShowPlace(-1);
            return;
        }
        // The player's own place comes from the board, whatever cell he is in. For others a
        // negative place means the caller has none, and the record's is used.
        if (isMine) place = boardPopup.OwnPlaceOn(rankType);
        else if (place < 0) place = player.rankIdx;
        ShowAvatar(player, isMine);
        ShowPlace(place);
        // Has to follow ShowPlace, which has just written a dash here. On an empty board the dash
        // stays.
        if (place <= 0 && isMine && boardPopup.GetRankDataCount(rankType) > 0) rankNumTxt.Value = FarDown;
        // A score of 0 is replaced by the locally kept best of the week for the player himself. If
        // that is 0 too, he sees 0, while others get a dash.
        int score = player.score > 0 ? player.score : isMine ? PlayerInfo.Instance.WeekhighestScore : 0;
        if (score > 0 || isMine) playerScoreTxt.SetNumber(score);
        else playerScoreTxt.Value = "-";
        countryRawImg.Sprite = GlobalData.Instance.GetCountryIcon(player.countryCode);
        playerNameTxt.Value = isMine && XGlobal.instance.myFbName != "" ? XGlobal.instance.myFbName : player.name;
        levelTxt.Value = Measures.Level(player.playerLevel);
    }

    /// <summary>Number, medal and colours of a place.</summary>
    internal void ShowPlace(int place)
    {
        if (place > 0) rankNumTxt.SetNumber(place);
        else rankNumTxt.Value = "-";
        rankNumTxt.Object.Active = place is <= 0 or > LastMedal;
        avatarBg1st.Active = place == 1;
        avatarBg2nd.Active = place == 2;
        avatarBg3rd.Active = place == 3;
        // Places 1 to 3 use entries 0 to 2, and everything else, including no place at all, uses
        // entry 3: place 2 gives 1, place 7 and place -1 both give 3.
        int look = place is >= 1 and <= LastMedal ? place - 1 : LastMedal;
        itemBg.Sprite = itemBgSprits[look];
        foreach (var text in changeColorTexts) text.Color = changeColors[look];
    }

    void ShowAvatar(VornPlayer player, bool isMine)
    {
        // The callback keeps the local copy while the field moves on with the next fill, so
        // comparing the two tells whether the picture still belongs to this row.
        string address = lastAvatarUrl = player.avatarUrl;
        var head = GlobalData.Instance.GetCharacterHeadicon((CharacterType)(isMine ? PlayerInfo.Instance.currentCharacter : player.characterindex))
            ?? GlobalData.Instance.defAvatarSprite;
        // The character's head is shown at once and stays if there is no web address or the
        // download brings no picture.
        avatarImg.Sprite = head;
        // What others have written down about themselves never opens a file of ours.
        if (address.StartsWith("http", StringComparison.Ordinal)) AsyncImageDownload.Instance.DownloadImage(address, (_, picture) =>
        {
            if (lastAvatarUrl == address) avatarImg.Sprite = picture?.Sprite ?? head;
        }, AvatarSize, AvatarSize);
    }

    // ---- a band's prizes

    public void UpdateRewardShowData(int start)
    {
        GlobalShowRewardKey = start;
        // Makes a picture still loading for the player shown here before fail its comparison, as
        // its address can't be empty.
        lastAvatarUrl = "";
        ShowPart(isPrize: true);
        // A negative end marks a band without a lower limit. It is named by the last place before
        // it: start 101 gives 100 with the "after" text, while a band from 4 to 10 gives 10 with
        // the other.
        int end = boardPopup.Prizes.Ends[start];
        weekshowTip?.ReplaceText(end < 0 ? "Leaderboard_After" : "Leaderboard_Top3Reward", $"{(end < 0 ? start - 1 : end)}");
        UpdateGlobalRankRewardList();
    }

    public void UpdateGlobalRankRewardList()
    {
        if (WeekRewardVerticalScrollRect is not { } list) return;
        // The count is set before the refill so that the list is laid out for this band; a band
        // without goods gets 0 and an empty list.
        list.Count = boardPopup.Prizes.Goods.GetValueOrDefault(GlobalShowRewardKey)?.Count ?? 0;
        list.Refill();
    }

    public GoodsData? GetGoodsData(int index) =>
        boardPopup.Prizes.Goods.GetValueOrDefault(GlobalShowRewardKey) is { } goods && index < goods.Count ? goods[index] : null;

    /// <summary>The row is as high as what it shows.</summary>
    void ShowPart(bool isPrize)
    {
        // Rows that lack either of the two parts have nothing to swap and keep their height.
        if (GlobalNormalShowItem is not { } normal || GlobalRewardShowItem is not { } prize) return;
        normal.Active = !isPrize;
        prize.Active = isPrize;
        ((RectTransform)Transform).Height = ((RectTransform)(isPrize ? prize : normal).Transform).Height;
    }

    // ---- a gift for a friend

    /// <summary>Two numbers: whether there are gifts at all, and how many coins.</summary>
    static string[] GiftSetting => XGlobal.FriendRewardsCoins_Config.Split(',');
    /// <summary>
    /// "-1,50" switches gifts off, "1,50" leaves them on.
    /// </summary>
    public static bool HasGifts => GiftSetting is not ["-1", _];

    /// <summary>
    /// Only a row of the friends' board with somebody else in it can offer a gift, and only when
    /// there is an account to send it from.
    /// </summary>
    void ShowGift(VornPlayer? friend, bool isMine) => sendRewardtoFbFriend?.Active = rankType == LeaderboardType.FBFriend && friend != null && !isMine
        && XGlobal.instance.myselfPlayer != null && HasGifts && LocalDB.IsHaveSendToFriendreward(friend.fbUid);

    public void SendRewardToFriend()
    {
        // The friend is looked up again by cell when the button is pressed, so an entry that has
        // gone from the list ends it here.
        if (XGlobal.instance.myselfPlayer is not { } self || boardPopup.GetRankedPlayer(LeaderboardType.FBFriend, itemIdx) is not { } friend) return;
        // A setting that isn't exactly two parts falls back to 100 coins.
        string coins = GiftSetting is [_, var set] ? set : "100";
        var gift = new JsonObject
        {
            ["mType"] = "0", ["mID"] = "0", ["fbuid"] = friend.fbUid, ["uuid"] = friend.uid, ["name"] = friend.name, ["avatarUrl"] = self.avatarUrl,
            ["countryCode"] = friend.countryCode,
            ["goods"] = new JsonArray(new JsonObject { ["goods_type"] = "1", ["goods_id"] = "1", ["goods_num"] = coins }),
        };
        LocalDB.UpdateHaveSendToFriendreward(friend.fbUid);
        var words = GlobalData.Instance.GetSendtofriendmsg("English");
        LumoSdk.Instance.PushNotification("FBFriendCoin", words?.title ?? "", words?.content ?? "", 0, true, friend.fbUid, friend.uid, "", 1,
            true, "", Json.Write(gift));
        // Hides the button right away instead of at the next fill, so this row doesn't offer the
        // same gift twice in a row.
        sendRewardtoFbFriend?.Active = false;
    }
}
