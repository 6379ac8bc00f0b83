namespace LarderLane;

// A bubble that drifts over the menu, with a friend's gift or a video's reward in it.
public sealed partial class MainScreen
{
    const int PictureSize = 128;
    const float BubbleMargin = 76, BubbleSpeed = 8;

    public SceneObject? RewardsBubble;

    /// <summary>It offers a video. Otherwise it brings a friend's gift.</summary>
    public bool IsBubbleVideo;
    public Vector3 bubbleMovedir = new(1, 1, 0);

    /// <summary>The size of the field in which it drifts. That lies beside the character, between the buttons at the left edge.</summary>
    public float img_screenwidth, img_screenheight;
    public string lastAvatarUrl = "";

    static XGlobal.FriendsGift? Gift => XGlobal.instance.friendsgift is { goods.Count: > 0 } gift ? gift : null;

    Image? BubblePicture => RewardsBubble?.FindDeep("RewardsIcon")?.Get<Image>();

    void SetBubbleBox()
    {
        if (RewardsBubble?.Parent is { Transform: RectTransform field }) (img_screenwidth, img_screenheight) = (field.Width, field.Height);
    }

    void HideBubble() => RewardsBubble?.Show(false);

    protected override void Start() => ResetBubblePos();

    public void ShowRewardFromFriend()
    {
        HideBubble();
        if (!Opens.Bubbles || !StartScenesCtl.GetCurLevelLock()) return;         // nothing hides the lock of a city
        if (Gift is { } gift)
        {
            ResetBubblePos();
            IsBubbleVideo = false;
            LoadAvatarSprite(gift.AvatarUrl);
        }
        else
        {
            if (!XGlobal.IsUseBubbleVideo || LocalDB.GetBubbleVideoTimesOneDay() >= XGlobal.BubbleVideo_timesofday_Config
                || !LocalDB.IsHasVedioToFreeGetBubble()) return;
            IsBubbleVideo = true;
            ShowBubblePicture(GlobalData.Instance.def_Bubble_Sprite);
        }
        RewardsBubble?.SetActive(isActive && hasFocus && !forceToNewScreen);
    }

    public void ResetBubblePos()
    {
        if (RewardsBubble == null) return;
        RewardsBubble.LocalPosition = new(Anywhere(img_screenwidth), Anywhere(img_screenheight), 0);

        static float Anywhere(float size) => Rng.Looks.Range(BubbleMargin - size / 2, size / 2 - BubbleMargin);
    }

    void UpdateBubble()
    {
        if (RewardsBubble is { Active: true }) RewardBubbleMove();
    }

    public void RewardBubbleMove()
    {
        if (RewardsBubble is not { } bubble) return;
        var place = bubble.LocalPosition;
        bubbleMovedir = new(Turn(place.X, img_screenwidth, bubbleMovedir.X), Turn(place.Y, img_screenheight, bubbleMovedir.Y), 0);
        bubble.LocalPosition = place + bubbleMovedir * (Time.Delta * BubbleSpeed);

        static float Turn(float place, float size, float way) => place > size / 2 - BubbleMargin ? -1 : place < -size / 2 + BubbleMargin ? 1 : way;
    }

    /// <summary>
    /// Shows a friend's picture from the web, or from the folder of kept pictures. Any other address comes from somebody who wants to
    /// see our files. A picture that arrives after another one was asked for is dropped.
    /// </summary>
    public void LoadAvatarSprite(string? address)
    {
        if (address == null)
        {
            ShowBubblePicture(GlobalData.Instance.defAvatarSprite);
            return;
        }
        lastAvatarUrl = address;
        if (address == "") return;
        if (Uri.TryCreate(address, UriKind.Absolute, out var uri) && uri.Scheme is "http" or "https")
            AsyncImageDownload.Instance.DownloadImage(address, Arrived, PictureSize, PictureSize);
        else AsyncImageDownload.Instance.LoadLocalImage(address, Arrived, PictureSize, PictureSize);

        void Arrived(string from, Texture? picture)
        {
            if (!IsDestroyed && lastAvatarUrl == address)
                ShowBubblePicture(picture == null ? GlobalData.Instance.defAvatarSprite : new Sprite(picture));
        }
    }

    void ShowBubblePicture(Sprite? picture)
    {
        if (picture != null && BubblePicture is { } image) image.Sprite = picture;
    }

    public void GetFriendGrift()
    {
        HideBubble();
        LocalDB.StartFreeBubbleAdTime();
        if (Gift is not { } gift)
        {
            Open(UITypeName.BubbleRed);
            return;
        }
        List<GoodsData> goods = [.. gift.goods];
        gift.goods.Clear();
        FriendsStandIn.NoteTaken(gift);                 // lasts with the next write, which keeps the goods
        TipManager.ShowTip(TipMode.ClaimReward, goods, GoodsRewardPos.FriendGift, false);
    }

    /// <summary>Makes room for the notice about a dish that is ready.</summary>
    public void CheckDinnerMissionStatus()
    {
        if (!Opens.Dishes || !PlayerPrefsSelfSelf.HasKey(DinnerMissionController.RightCard) || !CheckAllMissionIsInWaiting()) return;
        DelayInvoke.delayDo(HideBubble, 2, true);
        DelayInvoke.delayDo(ShowRewardFromFriend, 10, true);
    }
}
