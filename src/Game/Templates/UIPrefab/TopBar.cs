using static LarderLane.Widgets;

namespace LarderLane;

static class TopBar
{
    /// <summary>Level, coins and gems. There is room for a button on the right.</summary>
    [Template("UIPrefab/TopBar")]
    static SceneObject Make()
    {
        OpenShop moreCoins = new() { openShopType = ShopTabType.Coin }, moreGems = new() { openShopType = ShopTabType.Gem };
        SceneObject coins = Counter("Coins", -55, 0, 214, "coin", moreCoins.OnOpenShop),
            gems = Counter("Gems", 165, 0, 178, "gem", moreGems.OnOpenShop),
            face = Picture("Face", 0, 3, 62, 62, Icons.Get("Head_quillo")), badge = Picture("Badge", 32, -23, 50, 50, Skins.Badge),
            level = Label("Level", 32, -23, 44, 30, Lettering.Small with { Size = 21 }),
            progress = ProgressBar("Progress", 76, 0, 112, 32, "FFB02E");
        coins.Find("Plus")!.Add(moreCoins);
        gems.Find("Plus")!.Add(moreGems);
        var helper = new CharacterLevelHelper
        {
            levelTxt = level.Get<Text>(), badge = badge, characterImg = face.Get<Image>(), levelGauge = progress.Get<Gauge>(),
            coinAmount = coins.Find("Amount")!.Get<Text>(), GemAmout = gems.Find("Amount")!.Get<Text>(),
            rewardDot = Hidden(RedDot("Dot", -28, 28)), shopCoinBtn = coins.Find("Plus"), shopGemBtn = gems.Find("Plus"),
        };
        return Ui.Box("TopBar", 0, 0, Canvas.Width, 80).Holding(
            Ui.Stretched("Bg").With(new CanvasGroup(), new Appears { From = 1, Shift = new(0, 110) }).Holding(
                Ui.Box("Avatar", -306, 0, 84, 84).With(helper, new Image(), new Button { Clicked = LevelInfoTip.Open })
                    .Holding(progress, Picture("Round", 0, 0, 80, 80, Skins.Rounds[Tones.Sky]), face, badge, level, helper.rewardDot), coins, gems));
    }
}
