/*
 * Shows one letter in a row of the mail box and carries out reading and claiming it.
 * ScrollCellIndex fetches the letter from the popup and UpdateData lays it out. A claim first
 * notes the goods in MailPrizes, then asks the cloud to delete the letter; only a good answer
 * starts the flying icons, and Grant hands out the goods. The row may show another letter by the
 * time the answer comes, so the callback works with the mail and goods held since the click.
 */
namespace LarderLane;

/// <summary>A letter in the mail box, with what it brings.</summary>
public sealed class MailItem : ArrivingCell
{
    public int itemIdx = -1;
    public MailPopup? mailPopup;
    public XGlobal.MailData? curMailData;

    /// <summary>What is shown and will be granted; in a player's first week less than the letter says.</summary>
    public List<GoodsData>? goodsRewardList;

    public LoopList mailrewardVerticalScrollRect = null!;
    public Text nameText = null!, rewardInfo_Text = null!, NoticeInfo_Text = null!;
    public SceneObject infoNoReward_Obj = null!, RewardList_Obj = null!, ClaimBtn_Obj = null!, HaveReadBtn_Obj = null!, ClaimedBtn_Obj = null!,
        ClaimedBtn_Mask_Obj = null!;
    public Image stamp = null!, stampIcon = null!;
    public (Sprite Paper, Sprite? Icon) prizeStamp, plainStamp;

    public MailItem() => itemAnimDelayTime = 0.1f;

    protected override int PlaceInView => Object.SiblingIndex;

    protected override void Start() => Enabled = false;

    public override void ScrollCellIndex(int row)
    {
        itemIdx = row;
        mailPopup ??= GetInParents<MailPopup>();
        // Without a letter for this row the cell keeps what it showed before.
        if (mailPopup?.GetMailbyIdx(row) is { } mail) UpdateData(mail);
        if (mailPopup is { HasNewList: true }) DelayShowAnim();
    }

    public void UpdateData(XGlobal.MailData? mail)
    {
        if (mail == null) return;
        curMailData = mail;
        goodsRewardList = mail.Rewards;
        // The week's prize is never a notice, even with no goods; any other letter is one when its
        // goods are null or empty.
        bool isPrize = mail.mailtype == XGlobal.MailType.WeekRankReward, isNotice = !isPrize && goodsRewardList is not { Count: > 0 };
        nameText.Value = mail.mailTitle;
        (isNotice ? NoticeInfo_Text : rewardInfo_Text).Value = mail.Content;
        (stamp.Sprite, stampIcon.Sprite) = isPrize ? prizeStamp : plainStamp;
        infoNoReward_Obj.Active = isNotice;
        rewardInfo_Text.Object.Active = RewardList_Obj.Active = !isNotice;
        // ShowRead looks at infoNoReward_Obj, so it has to come after that has been set for this
        // letter.
        ShowRead(mail.hasRead);
        // Rows are filled anew with other letters, so the mask is taken from MailPrizes each time:
        // a claim still waiting for its answer stays covered.
        ClaimedBtn_Mask_Obj.Active = MailPrizes.IsAsked(mail.mailId);
        UpdateMainRewardList();
    }

    /// <summary>
    /// Exactly one of the three is active: the claimed mark for a read letter, otherwise the read
    /// button for a notice or the claim button for a letter with goods.
    /// </summary>
    void ShowRead(bool read)
    {
        ClaimedBtn_Obj.Active = read;
        HaveReadBtn_Obj.Active = infoNoReward_Obj.Active && !read;
        ClaimBtn_Obj.Active = !infoNoReward_Obj.Active && !read;
    }

    public void UpdateMainRewardList()
    {
        mailrewardVerticalScrollRect.Count = goodsRewardList?.Count ?? 0;
        mailrewardVerticalScrollRect.Refill();
    }

    /// <summary>
    /// Null when there are no goods or the index lies outside the list.
    /// </summary>
    public GoodsData? GetGoodsData(int index) => goodsRewardList?.ElementAtOrDefault(index);

    // ---- reading and claiming

    public void OnClickHasRead()
    {
        if (curMailData is not { } mail) return;
        MarkRead(mail);
        PlayerInfo.Instance.SaveWithStore();
    }

    /// <summary>The mail may have been looked through anew since: what counts is the letter, not its row.</summary>
    void MarkRead(XGlobal.MailData mail)
    {
        mail.updateReadState(true);
        // The list may hold another object for the same letter, so its entry is found by id and
        // takes up its read state again.
        XGlobal.instance.mailDataList.Find(other => other.mailId == mail.mailId)?.initReadState();
        if (curMailData?.mailId == mail.mailId) ShowRead(true);
    }

    public void OnClickClaimWeekReward()
    {
        // Goes no further without service, for a letter already read, or while an earlier claim of
        // it is still being asked.
        if (!GlobalInit.Instance.ShowNoServicePopup() || curMailData is not { hasRead: false } mail || MailPrizes.IsAsked(mail.mailId)) return;
        var goods = goodsRewardList ?? [];
        ClaimedBtn_Mask_Obj.Active = true;
        // Noted before the request goes out, so the debt is already on record if the answer is
        // lost.
        bool isFirstTry = MailPrizes.Owe(new() { user = LocalDB.uniqueCloudUid, mail = mail.mailId, source = SourceOf(mail), goods = goods });
        VornCloud.Instance.DeleteMultiLangMail(LocalDB.uniqueCloudUid, mail.mailId, answer =>
        {
            // When NoteAnswer returns false the answer is dropped before the row, the letter or
            // the debt is touched.
            if (!MailPrizes.NoteAnswer(mail.mailId)) return;
            // Uncovers the row only if it still shows this letter; otherwise it would uncover a
            // different one.
            if (curMailData?.mailId == mail.mailId) ClaimedBtn_Mask_Obj.Active = false;
            // An answer that can't be read counts as Down, which leaves the debt open and the
            // letter unread.
            switch (CloudAnswer.Read(answer)?.Status ?? CloudAnswer.Down)
            {
                case CloudAnswer.Good:
                    MarkRead(mail);
                    ClaimReward(mail, goods, false);
                    break;
                case CloudAnswer.Down:                              // nobody knows whether the letter is still there
                    break;
                // A refusal on the first try can't come from an earlier deletion, so the debt is
                // closed without granting anything.
                case var _ when isFirstTry:
                    MailPrizes.Settle(mail.mailId);
                    PlayerInfo.Instance.SaveWithStore();
                    break;
                default:                                            // perhaps it went with an earlier try: the mail tells
                    XGlobal.instance.RequestMailData();
                    break;
            }
        });
    }

    static GoodsRewardPos SourceOf(XGlobal.MailData mail) =>
        mail.mailtype == XGlobal.MailType.WeekRankReward ? GoodsRewardPos.WeekRankRewardMail : GoodsRewardPos.RewardMail;

    public void ClaimReward(List<GoodsData> goods, bool isDouble)
    {
        if (curMailData is { } mail) ClaimReward(mail, goods, isDouble);
    }

    /// <summary>Everything flies, and as soon as it does the goods are granted.</summary>
    void ClaimReward(XGlobal.MailData mail, List<GoodsData> goods, bool isDouble)
    {
        // Set by the first callback, which grants the goods, and called by the second. It stays
        // null when Grant finds the letter already settled, and then nothing follows the landing.
        Action? landed = null;
        CoinsAnimation.PlayAll(goods.ConvertAll(static line => (IconOf(line), TargetOf(line))), Transform.Position,
            () => landed = Grant(mail, goods, isDouble), () => landed?.Invoke());
    }

    /// <summary>Bags have no icon that flies.</summary>
    static fly_type IconOf(GoodsData goods) => Enum.TryParse<fly_type>(goods.goodsId.ToString(), true, out var known) ? known : fly_type.None;

    /// <summary>
    /// The place on the screen where an icon flies: the gem or coin counter, or the dinner button
    /// for ingredients while FrontUI is on top. Other goods, or a missing target, give the zero
    /// vector.
    /// </summary>
    static Vector3 TargetOf(GoodsData goods)
    {
        var screens = UIScreenController.Instance;
        return goods.goodsType switch
        {
            GoodsType.Money when goods.goodsId == GoodsId.Gem => screens?.GetTopUIGemTxt()?.Transform.Position ?? default,
            GoodsType.Money when goods.goodsId == GoodsId.Coin => screens?.GetTopUICoinTxt()?.Transform.Position ?? default,
            GoodsType.Ingredient when screens?.TopScreenName == nameof(UITypeName.FrontUI) =>
                MainButtomButtonCtrl.instance?.DinnerRedPoint?.Position ?? default,
            _ => default,
        };
    }

    /// <returns>What remains to be done when they have landed; nothing for a letter that has given them before.</returns>
    static Action? Grant(XGlobal.MailData mail, List<GoodsData> goods, bool isDouble)
    {
        // Settling is the gate against giving twice: only the call that closes the debt goes on.
        // The save comes after the goods are added, so it holds both.
        if (!MailPrizes.Settle(mail.mailId)) return null;
        XGlobal.instance.ClaimGoodsReward(goods, SourceOf(mail), isDouble);
        PlayerInfo.Instance.SaveWithStore();
        // Doubled goods are listed twice, so a line of 3 gems is awaited as two lines of 3.
        Action landed = Purse.Await([.. goods, .. isDouble ? goods : []]);
        // Only the week's prizes go on to the statistics below; other letters are done here.
        if (mail.mailtype != XGlobal.MailType.WeekRankReward) return landed;
        foreach (var line in goods)
        {
            int amount = isDouble ? line.goodsNum * 2 : line.goodsNum;
            if (line.goodsId == GoodsId.Gem)
            {
                NexoCloud.Instance.Statistics("GemGet_rank_reward", amount);
                LumoSdk.Instance.TrackEvent("GemGet_rank", $"GemGet_rank,{amount}");
            }
            else if (line.goodsId == GoodsId.Coin) NexoCloud.Instance.Statistics("CoinGet_rank", line.goodsNum);
        }
        return landed;
    }
}
