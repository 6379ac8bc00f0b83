namespace LarderLane;

/// <summary>Music and sounds, the language, the player's name, gift codes, and the social login.</summary>
public sealed partial class SettingsPopup : UIBaseScreen
{
    const string FollowReward = "GetFirstFbFollowReward";
    const float RoomAround = 176;

    public static bool IsInPause;
    public static bool IsInGameOver;

    /// <summary>The languages in the order of their captions.</summary>
    public static readonly string[] LanguageOrder =
    [
        "Chinese(Simplified)", "Chinese(Traditional)", "English", "French", "Indonesian", "German", "Spanish", "Italian", "Portuguese", "Russian",
        "Turkish", "Japanese", "Korean", "Arabic", "Thai",
    ];

    public Image? countryImg;
    public TextField? nameInputField, redeemInputField;
    public Button? fbBtn, fbBtn_Reward, MusicBtn, SoundBtn;
    public SceneObject? cdkeyPanel, renameBtnObj, LanguagePop;
    public List<SettingLanguageToggleItem> LanguageItem = [];
    public List<Text> strinTexts = [];
    public Text? languageText;

    readonly ColumnLayout _rows = new() { Spacing = 22 };
    SceneObject _panel = null!;

    public override void Show()
    {
        base.Show();
        CountFollowing();
        LocalDB.UpdateLocalLanguage(LanguageManager.instance!.CurrentLanguage);
        if (nameInputField != null) nameInputField.ReadOnly = !LocalDB.IsAdult();
        if (redeemInputField != null) redeemInputField.ReadOnly = false;
        ShowRename();
        GetLanguageStringByCountry(LanguageManager.instance.CurrentLanguage);
        cdkeyPanel?.SetActive(true);
        FreshSoundMusicState();
        UpdateFBState();
    }

    public void OnClose()
    {
        if (LanguagePop is { Active: true })
        {
            XGlobal.instance.RequestMailData(null);
            LanguagePop.Active = false;
        }
        else UIScreenController.Instance?.ClosePopup();
        MsgFacade.sendMsg(MsgType.LanguageChange);
        MainButtomButtonCtrl.instance?.ResetBtnLanguage();
    }

    public override void OnBack() => OnClose();

    // ---- language

    public void GetLanguageStringByCountry(string language)
    {
        int place = Math.Max(0, Array.IndexOf(LanguageOrder, language));
        if (languageText == null || place >= strinTexts.Count) return;
        (languageText.Value, languageText.Language) = (strinTexts[place].Value, strinTexts[place].Language);
    }

    public void OnLanguage()
    {
        LanguagePop?.SetActive(true);
        if (LanguageItem.Find(static item => item.languageKey == LocalDB.GetLocalLanguage()) is { languageToggle: { } toggle }) toggle.IsOn = true;
    }

    /// <summary>The texts on the screen change when the list is closed.</summary>
    public void OnLanguageToggleChange(string language)
    {
        if (LanguageManager.instance is not { } manager) return;
        manager.CurrentLanguage = language;
        LocalDB.UpdateLocalLanguage(language);
        GetLanguageStringByCountry(language);
    }

    // ---- music and sounds

    public void FreshSoundMusicState() => SoundSwitches.Show(MusicBtn?.Object, SoundBtn?.Object);

    public void OnClickMusic()
    {
        SoundSwitches.SwitchMusic();
        FreshSoundMusicState();
    }

    public void OnClickSound()
    {
        SoundSwitches.SwitchSound();
        FreshSoundMusicState();
    }

    // ---- the name

    void ShowRename() => renameBtnObj?.SetActive(nameInputField is { ReadOnly: false });

    public void ReName() => nameInputField?.SelectAll();

    public void OnNameEndEdit(string text)
    {
        XGlobal.instance.Rename(text);
        nameInputField?.Value = XGlobal.instance.ShownName;
        ShowRename();
    }

    // ---- gift codes

    public void OnRedeemEndEdit(string text)
    {
        if (text != "" && text == GameSettings.Current.debugCode) GlobalInit.showDebugUnEditor = true;
        string code = text.Trim();
        if (code == "" || redeemInputField is not { } field) return;
        field.ReadOnly = true;
        XGlobal.instance.VerifyCDKey(code, () => field.ReadOnly = false);
    }

    // ---- the social login

    public void UpdateFBState()
    {
        SetLoginUsable(true);
        bool isOffered = LocalDB.IsAdult() && XGlobal.purchaseEnabled;
        fbBtn?.Object.SetActive(isOffered);
        fbBtn_Reward?.Object.SetActive(false);
        Widgets.SetHeight(_panel, _rows.PreferredSize.Y + RoomAround);
        if (countryImg != null) countryImg.Sprite = GlobalData.Instance.GetCountryIcon(LocalDB.countryCode);
        bool isLoggedIn = XGlobal.IsLoggedIn;
        if (nameInputField != null)
        {
            nameInputField.ReadOnly = isLoggedIn || !LocalDB.IsAdult();
            nameInputField.Value = isLoggedIn ? XGlobal.instance.myFbName : LocalDB.playerChangedName;
        }
        ShowRename();
        if (!isLoggedIn && !LocalDB.IsGetFirstFBloginReward())
        {
            fbBtn?.Object.SetActive(false);
            fbBtn_Reward?.Object.SetActive(isOffered);
            return;
        }
        fbBtn?.Object.Find("Login")?.SetActive(!isLoggedIn);
        fbBtn?.Object.Find("Logout")?.SetActive(isLoggedIn);
    }

    void SetLoginUsable(bool usable)
    {
        foreach (var button in (ReadOnlySpan<Button?>)[fbBtn, fbBtn_Reward])
            if (button != null) button.Interactable = usable;
    }

    public void OnFBBtn()
    {
        if (!GlobalInit.Instance.ShowNoNetWorkGetPopup()) return;
        SetLoginUsable(false);
        ShowRename();
        if (!XGlobal.IsLoggedIn || XGlobal.instance.myFbName == "")
        {
            NexoCloud.Instance.Report("Facebook_Login_Option_Click");
            XGlobal.instance.LoginFB(OnLoginEnded);
            return;
        }
        NexoCloud.Instance.Report("Facebook_Logout_Option_Click");
        XGlobal.instance.LogoutFB(null);
        UpdateFBState();
    }

    void OnLoginEnded()
    {
        if (LumoSdk.Instance.IsLogin()) FBLigionRewardTip.Offer();
        UpdateFBState();
    }

    // ---- pages

    public void OnClickFBFollow()
    {
        if (!LumoSdk.Instance.IsNetworkConnected())
        {
            TipManager.ShowTip(TipMode.NetError);
            return;
        }
        if (!PlayerPrefsSelfSelf.HasKey(FollowReward)) PlayerPrefsSelfSelf.SetInt(FollowReward, 1);
        Browser.Open(GameSettings.Current.followPage);
    }

    protected override void OnApplicationFocus(bool focused)
    {
        if (focused) CountFollowing();
    }

    /// <summary>Who comes back from the page has followed.</summary>
    static void CountFollowing()
    {
        if (PlayerPrefsSelfSelf.GetInt(FollowReward) == 1) PlayerPrefsSelfSelf.SetInt(FollowReward, 2);
    }

    public void OnPrivacy() => WebPage.OpenChildPrivacy();
    public void OnCoppa() => OnPrivacy();
}
