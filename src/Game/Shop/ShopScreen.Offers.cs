/*
 * Runs the row of real-money packs: ShowOffers prepares it, OfferListChange turns the pages and
 * the buy handlers start a payment. The slide target, the marks and the boxes all follow curIndex,
 * so change it before updating them. Nothing is handed out here; a handler ends once DoBilling has
 * been called.
 */
using static LarderLane.XGlobal.XReadOnly;

namespace LarderLane;

// Packs of gifts and looks for real money, one a page.
partial class ShopScreen
{
    const float PageStep = 668, FirstPage = -330, SecondsToTurn = 0.35f;

    /// <summary>
    /// Must be at least 1, being a divisor, and no more than the children of Offerlistplane, which
    /// curIndex picks from.
    /// </summary>
    public int allOfferlistCount = 7;
    public int curIndex;

    /// <summary>Where the row of pages slides to.</summary>
    public float objmoveXpos = FirstPage;
    public SceneObject Offerlistplane = null!;

    /// <summary>The marks below the pages.</summary>
    public SceneObject[] Dots = [];

    /// <summary>Solid things on the pages. They cost more than pictures: only those in view are there.</summary>
    public List<SceneObject> Boxes = [];

    /// <summary>Offers for some levels of the player, the first and the last.</summary>
    public List<(int From, int To, SceneObject Offer)> Levelled = [];

    /// <summary>Looks of which nobody needs two, and their buttons.</summary>
    public List<(int BillingId, Button Buy, EnoughCards Sign)> Looks = [];

    public void OfferListChange(bool isRight)
    {
        // Going left adds one less than the count, so the index never turns negative: with 7
        // pages, 0 becomes 6 % 7 = 6, and going right from 6 gives 7 % 7 = 0.
        curIndex = (curIndex + (isRight ? 1 : allOfferlistCount - 1)) % allOfferlistCount;
        // Reckoned from the index and not from where the row is now, so a slide cut short by a
        // quick second press loses no distance. Page 2 rests at -330 - 668 * 2 = -1666.
        objmoveXpos = FirstPage - PageStep * curIndex;
        Tween.StopAll(Offerlistplane);
        Tween.Move(Offerlistplane, new(objmoveXpos, Offerlistplane.LocalPosition.Y, 0), SecondsToTurn, Easing.OutCubic, true,
            () => ShowBoxes(moving: false));
        // Every box is on during the slide, as more than one page is in view; the callback above
        // then leaves only those of the new page.
        ShowBoxes(moving: true);
        MarkPage();
    }

    void ShowBoxes(bool moving)
    {
        // A box has to sit exactly two levels below its page, or it is seen only while the row
        // slides.
        foreach (var box in Boxes) box.Active = moving || box.Parent!.Parent == Offerlistplane.Children[curIndex];
    }

    void MarkPage()
    {
        for (int i = 0; i < Dots.Length; i++) Dots[i].LocalScale = new(i == curIndex ? 1.5f : 1);
    }

    void ShowOffers()
    {
        MarkPage();
        int level = XGlobal.instance.GetPlayerCurLevel();
        // Both ends count: an offer for 5 to 9 is shown at level 5 and at level 9.
        foreach (var (from, to, offer) in Levelled) offer.Active = level >= from && level <= to;
        ShowBoxes(moving: false);
        foreach (var (billingId, buy, sign) in Looks)
        {
            // Throws for a billing id without a skin, so Looks may hold only ids that SkinOf
            // knows.
            var (who, skin) = XGlobal.SkinOf(billingId)!.Value;
            // Set first, because the colour, the price and the owned sign below all read it back.
            buy.Interactable = !PlayerInfo.Instance.IsThemeUnlockedForCharacter(who, skin);
            sign.Show(who, skin);
            buy.Get<Image>()!.Sprite = buy.Interactable ? Skins.GreenButton : Skins.GreyButton;
            buy.Object.Find("Price")!.Active = buy.Interactable;
            buy.Object.Find("Owned")!.Active = !buy.Interactable;
        }
    }

    // ---- the buttons

    public void OnBuySpGift() => Buy(BuyBuildFood);
    public void OnBuyGift1_BuildFood() => Buy(BuyBuildFood);
    public void OnBuyGift1_level3_8() => Buy(BuyGifts1_level3_8);
    public void OnBuyGift1_level9_() => Buy(BuyGifts1_level9_);
    public void OnBuyGift2_level5_9() => Buy(BuyGifts2_level5_9);
    public void OnBuyGift2_level10_15() => Buy(BuyGifts2_level10_15);
    public void OnBuyGift2_level16_() => Buy(BuyGifts2_level16_);
    public void OnBuyGiftsLimit_Novice() => Buy(BuyGiftsLimit_Novice);
    public void OnBuyGiftsLimit_Leading() => Buy(BuyGiftsLimit_Leading);
    public void OnBuyGift1() => Buy(BuyGifts1);
    public void OnBuyGift2() => Buy(BuyGifts2);
    public void OnBuyGift3() => Buy(BuyGifts3);
    public void OnBuyNewYearChar() => Buy(BuyNewYearChar);
    public void OnBuyNewTamsyChar() => Buy(BuyNewTamsyChar);
    public void OnBuyBlackFriday() => Buy(BuyBalckFriday);

    /// <summary>
    /// The handlers above differ only in the billing id they pass.
    /// </summary>
    static void Buy(int billingId) => XGlobal.instance.DoBilling(billingId);
}
