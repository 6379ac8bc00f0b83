namespace LarderLane;

/// <summary>Asks whether the player likes the game. Who does may rate it in the store, and who doesn't can say why.</summary>
public sealed class RateUsPopup : RatingPopup
{
    static readonly Stored<bool> likesIt = new("ClickPanel1Rate");

    public SceneObject panelRate = null!, panelRate2 = null!, panelMail = null!;
    public string SuggestionStr = "";
    public List<string> StrList = [];

    public override void Show()
    {
        base.Show();
        ShowPanel(likesIt ? panelRate2 : panelRate);
    }

    void ShowPanel(SceneObject shown)
    {
        foreach (var panel in (ReadOnlySpan<SceneObject>)[panelRate, panelRate2, panelMail]) panel.Active = panel == shown;
    }

    public void OnClickPanel1Rate()
    {
        likesIt.Value = true;
        ShowPanel(panelRate2);
    }

    public void OnRate()
    {
        LocalDB.UpdatePlayerRated(true);
        OkClicked();
        Advance();
    }

    public void OnClickShowMail()
    {
        LocalDB.UpdatePlayerRated(true);
        ShowPanel(panelMail);
        Advance();
    }

    public void OnRateToggleValueChange(Toggle toggle)
    {
        string text = toggle.Object.Find("Text")!.Get<Text>()!.Value;
        if (toggle.IsOn) StrList.Add(text);
        else StrList.Remove(text);
    }

    public void SubmitSuggestion()
    {
        if (StrList.Count == 0) return;
        var hub = XGlobal.instance;
        string name = XGlobal.IsLoggedIn ? hub.myFbName : hub.myselfPlayer?.name ?? LocalDB.playerChangedName;
        foreach (string text in StrList) SuggestionStr = $"{text},{SuggestionStr}";
        NexoCloud.Instance.AddResponse("", SuggestionStr, name,
            answer => GlobalInit.LogError($"nickname{name}=={LumoSdk.Instance.GetConfig(8)}={answer}"));
        LocalDB.UpdatePlayerRated(true);
        OnClose();
    }

    public override void OnBack() => OnClose();

    public void OnClose()
    {
        UIScreenController.Instance?.ClosePopup();
        Advance();
    }

    static void Advance()
    {
        if (GuidedPath.Did(Deed.Rated)) MainButtomButtonCtrl.instance?.RefreshToturailStep();
    }
}
