using static LarderLane.Widgets;

namespace LarderLane;

/// <summary>What waits for an answer.</summary>
static class QuestionTips
{
    internal static SceneObject WrongCode() => Make("CDKeyErrorTip", new Question { mode = TipMode.CDKeyError }, "Tip_CodeTitle", "Tip_CodeError",
        Eyecatcher(Tones.Coral, "Icon", "gift"),
        MainButton("Ok", 0, -158, 300, static () => TipManager.CloseTip(TipMode.CDKeyError), "Tip_Ok"));

    /// <summary>What takes longer to read than a toast stays.</summary>
    internal static SceneObject SaveLocked() => Message("SaveLockedTip", TipMode.SaveLocked, "Data_Title", "Data_Locked", Tones.Coral, "lock");
    internal static SceneObject SaveFails() => Message("SaveFailsTip", TipMode.SaveFails, "Data_Title", "Data_Fails", Tones.Coral, "computer");
    internal static SceneObject SaveWorks() => Message("SaveWorksTip", TipMode.SaveWorks, "Data_SafeTitle", "Data_Safe", Tones.Teal, "check");
    internal static SceneObject Privacy() => Message("PrivacyTip", TipMode.Privacy, "Set_Privacy", "Set_PrivacyLocal", Tones.Teal, "info");

    static SceneObject Message(string name, TipMode mode, string titleKey, string textKey, Tone tone, string icon) =>
        Make(name, new Question { mode = mode }, titleKey, textKey, Eyecatcher(tone, "Icon", icon),
            MainButton("Ok", 0, -158, 300, () => TipManager.CloseTip(mode), "Tip_Ok"));

    internal static SceneObject UpgradeLevel(TipManager layer) => Make("UpgradeLevelTip", new Question { mode = TipMode.UpgradeLevelTip },
        "Tip_UpgradeTitle", "Tip_Upgrade",
        Eyecatcher(Tones.Orange, "Icon", "LevelBadge"),
        MainButton("GoToUpgrade", 0, -158, 340, layer.OnGoToUpgradeLevel, "Tip_UpgradeGo"));

    internal static SceneObject NoCards(TipManager layer)
    {
        var picture = Eyecatcher(Tones.Sky, "SymbolIcon", "cards");
        var icon = picture.FindDeep("SymbolIcon")!.Get<Image>()!;
        var question = new Question
        {
            mode = TipMode.NoSymbolTip,
            Fill = (_, content) =>
            {
                if (content.First is SymbolType symbol and not SymbolType.None)
                    icon.Sprite = GlobalData.Instance.GetCharacterSymbolHeadIconSprite(symbol);
            },
        };
        return Make("NoSymbolTip", question, "Tip_NoCardsTitle", "Tip_NoCards", picture,
            MainButton("GoToShop", 0, -158, 400, layer.OnGoToShopInCardBag, "Tip_ToShop"));
    }

    internal static SceneObject BubbleVideo()
    {
        var video = new RewardBubbleVideoBtnHelper();
        return Make("BubbleVideoTip", new BubbleVideoTip { mode = TipMode.BubbleVideo_Tip }, "Tip_BubbleTitle", "Tip_Bubble",
            Eyecatcher(Tones.Teal, "Icon", "gift"),
            MainButton("VideoBtn", 0, -158, 340, video.OnClick, "Tip_Watch", Icons.Get("video")).With(video).ForVideo());
    }

    internal static SceneObject LeaveShop()
    {
        var tip = new CloseShopVideoTip { mode = TipMode.CloseShopVideoTip };
        return Make("CloseShopVideoTip", tip, "Tip_LeaveShopTitle", "Tip_LeaveShop",
            Offer("PanelCoin", "coins", "x1000", out tip.videoLoadingMaskObjcoin), Offer("PanelGem", "gem", "x10", out tip.videoLoadingMaskObjgem));

        SceneObject Offer(string name, string icon, string amount, out SceneObject? cover)
        {
            cover = LoadingCover();
            return Ui.Stretched(name).Holding(
                Eyecatcher(icon == "gem" ? Tones.Teal : Tones.Sky, "Icon", icon),
                Label("Amount", 170, 86, 170, 70, Lettering.Title, amount),
                MainButton("Watch", 0, -158, 340, tip.OnClick, "Tip_Watch", Icons.Get("video")).Holding(cover));
        }
    }

    static SceneObject Make(string name, Tip tip, string titleKey, string textKey, params ReadOnlySpan<SceneObject> parts) =>
        Asking(name, 600, 530, titleKey, () => TipManager.CloseTip(tip.mode),
            [Saying("Text", 0, -19, 520, 118, Lettering.Head with { Size = 33 }, textKey), .. parts]).With(tip);

    static SceneObject Eyecatcher(Tone tone, string name, string icon) =>
        Stage(0, 121, 530, 142, tone, Picture(name, 0, 2, 118, 118, Icons.Get(icon)));
}
