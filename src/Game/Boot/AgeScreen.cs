namespace LarderLane;

/// <summary>Asks a new player for the age, once, before anything else.</summary>
public sealed partial class AgeScreen : UIBaseScreen
{
    const int LongestAge = 2, GrownUpFrom = 14;

    /// <summary>The loading screen that waits for the answer; none when the age is asked later.</summary>
    public LoadScene? loadScreen;
    public SceneObject? OkBtn, NotOkBtn, privacyobj;
    public Text? ageText;

    /// <summary>It blinks where the next digit will stand.</summary>
    public SceneObject? caret;

    /// <summary>The keys for the digits, and what covers them when no more are taken.</summary>
    public List<Button> InputAgeBtn = [];
    public List<SceneObject> InputAgeBtnNotImage = [];
    public Button? clearAgeNumBtn;

    int ageNum, selectedYear;

    int selectedBornYear => Time.Date.Year - selectedYear - 1;

    protected override void Awake()
    {
        for (int i = 0; i < InputAgeBtn.Count; i++)
        {
            int digit = i;
            InputAgeBtn[i].Clicked = () => OnClickInputAgeBtn(digit);
        }
        if (clearAgeNumBtn != null) clearAgeNumBtn.Clicked = OnClickClearAgeBtn;
        UpdateInputAgeButtonEnable();
    }

    public override void Show()
    {
        base.Show();
        privacyobj?.SetActive(false);
        UpdateInputAgeButtonEnable();
        if (LocalDB.FunnelStep <= 0) LocalDB.TrackTutorialStep(1);
    }

    /// <summary>The real keyboard does the same as the keys on the screen.</summary>
    protected override void Update()
    {
        foreach (char typed in Input.Text)
            if (char.IsAsciiDigit(typed)) OnClickInputAgeBtn(typed - '0');
        if (Input.Typed(Key.Backspace)) OnClickClearAgeBtn();
        if (caret == null) return;
        caret.Active = ageNum < LongestAge && Time.UnscaledNow % 1 < 0.6f;
        caret.LocalPosition = caret.LocalPosition with { X = ageText is { Value.Length: > 0 } text ? text.Measure().X / 2 + 8 : 0 };
    }

    /// <summary>A digit key. A zero in front is shown but doesn't count.</summary>
    public void OnClickInputAgeBtn(int index)
    {
        if (ageNum >= LongestAge) return;
        selectedYear = ageNum == 0 ? index : selectedYear * 10 + index;
        if (ageNum > 0 || index > 0) ageNum++;
        ShowAge();
    }

    public void OnClickClearAgeBtn()
    {
        if (ageNum == 0) return;
        ageNum--;
        selectedYear /= 10;
        ShowAge();
    }

    void ShowAge()
    {
        privacyobj?.SetActive(false);
        ageText?.SetNumber(selectedYear);
        UpdateInputAgeButtonEnable();
    }

    public void UpdateInputAgeButtonEnable()
    {
        foreach (var cover in InputAgeBtnNotImage) cover.Active = ageNum == LongestAge;
        OkBtn?.SetActive(selectedYear != 0);
        NotOkBtn?.SetActive(selectedYear == 0);
    }

    public void OnClose()
    {
        LocalDB.AdvanceFunnel(1, 1, 2);
        LocalDB.UpdateUserBornYear(selectedBornYear);
        if (loadScreen != null)
        {
            Hide();
            loadScreen.StartLoading();
        }
        else UIScreenController.Instance?.PushScreen(nameof(UITypeName.FrontUI));

        if (selectedYear < GrownUpFrom) LumoSdk.Instance.setTargetForChild();
        LumoSdk.Instance.TrackEvent(selectedYear < GrownUpFrom ? "age_gate_Less13" : "age_gate_Greater14", null);
    }

    /// <summary>The wheel has no say.</summary>
    public void UpdateSelectedItem(AgeData year) { }

    /// <summary>No tips lie above this screen yet, so a note covers the question until the next key.</summary>
    public void OnPrivacy()
    {
        if (WebPage.HasPrivacy) WebPage.OpenPrivacy();
        else privacyobj?.SetActive(!privacyobj.Active);
    }
}
