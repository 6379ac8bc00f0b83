/*
 * Works out how one helmet can be had and starts the matching way to get it. InitButton must run
 * first, then UpdateSelectState stores the helmet and its state, and OnClick acts on that state.
 * PurchaseHandler is handed this button, whose success and failure methods end the purchase.
 */
namespace LarderLane;

/// <summary>One design in a list of helmets: to buy, to win by a video, or the player's own.</summary>
public sealed class HelmetSelectButton : Component
{
    public enum State { buy, select, freeView }

    public Image? fillSprite, buycoinSprite, buykeySprite;
    public Text? buypriceSprite;
    public SceneObject? buy, select, free;

    /// <summary>Marks the one that the player wears.</summary>
    public SceneObject? worn;
    public Button? col;

    public Helmets.Helm? currentHelm;
    public Helmets.HelmType currentHelmtype;
    public State activeState;
    public bool helmunlocked, isInited;

    /// <summary>
    /// Set while a purchase runs, so further taps don't start a second one; success and failure
    /// both clear it.
    /// </summary>
    bool _purchaseInProgress;

    public void InitButton()
    {
        isInited = true;
        col = Get<Button>();
    }

    public void UpdateSelectState(Helmets.HelmType helmet)
    {
        if (!isInited) return;
        currentHelmtype = helmet;
        currentHelm = Helmets.helmData[helmet];
        helmunlocked = HelmetManager.Instance.isHelmetUnlocked(helmet);
        // Being unlocked comes first; of the locked helmets only snowhelm is offered for a video,
        // and the rest are sold.
        SetState(helmunlocked ? State.select : helmet == Helmets.HelmType.snowhelm ? State.freeView : State.buy);
        // Runs for the video offer too, so price and icons are filled in even while the buy part
        // is hidden.
        if (!helmunlocked) SetToBuyState();
    }

    public void SetState(State state)
    {
        activeState = state;
        buy?.SetActive(state == State.buy);
        select?.SetActive(state == State.select);
        free?.SetActive(state == State.freeView);
    }

    public void SetToBuyState()
    {
        SetFillToGreen();
        // Violet stands for keys; any other way of unlocking gets the yellow button.
        if (fillSprite != null) fillSprite.Sprite = currentHelm?.unlockType == Helmets.UnlockType.keys ? Skins.VioletButton : Skins.YellowButton;
        buycoinSprite?.Object.SetActive(currentHelm?.unlockType == Helmets.UnlockType.coins);
        buykeySprite?.Object.SetActive(currentHelm?.unlockType == Helmets.UnlockType.keys);
        buypriceSprite?.SetNumber(currentHelm?.price ?? 0);
    }

    /// <summary>
    /// Neither method changes a colour: they enable or disable the button.
    /// </summary>
    public void SetFillToGreen() => SetOpen(true);
    public void SetFillToBlue() => SetOpen(false);

    void SetOpen(bool open)
    {
        if (col != null) col.Enabled = open;
    }

    public void OnClick()
    {
        if (!isInited) return;
        // In the select state a click does nothing here; wearing is left to whoever owns the list.
        if (activeState == State.freeView) XGlobal.instance.ShowRewardAd(() =>
        {
            // Unlocked before the success method runs, since no PurchaseHandler takes part in the
            // video.
            PlayerInfo.Instance.UnlockHelmet(currentHelmtype);
            PurchaseHelmetSuccess();
        });
        else if (activeState == State.buy) PurchaseHelmetTheme();
    }

    public void PurchaseHelmetTheme()
    {
        if (_purchaseInProgress) return;
        _purchaseInProgress = true;
        PurchaseHandler.Instance.PurchaseHelmetTheme(currentHelmtype, this);
    }

    public void PurchaseHelmetSuccess()
    {
        _purchaseInProgress = false;
        MsgFacade.sendMsg(MsgType.UpdateNums);
        UIScreenController.Instance?.ShowUnlockAnimationForHelmet(currentHelmtype);
    }

    public void PurchaseHelmetFailure() => _purchaseInProgress = false;
}
