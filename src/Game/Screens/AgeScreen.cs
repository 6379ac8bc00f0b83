namespace LarderLane;

/// <summary>Asks a new player for the age, once, before anything else.</summary>
public sealed class AgeScreen : UIBaseScreen
{
    const int LongestAge = 2, GrownUpFrom = 14;

    /// <summary>The loading screen that waits for the answer; none when the age is asked later.</summary>
    public LoadScene? loadScreen;
    public SceneObject? OkBtn, NotOkBtn, privacyobj;
    public Text? ageText;
    public List<SceneObject> InputAgeBtnNotImage = [];

    int ageNum, selectedYear;

    int selectedBornYear => Time.Date.Year - selectedYear - 1;

    protected override void Awake() => UpdateInputAgeButtonEnable();

    public override void Show()
    {
        base.Show();
        privacyobj?.SetActive(false);
        UpdateInputAgeButtonEnable();
        if (PlayerPrefsSelfSelf.GetInt("TutorialStepTrack") <= 0) LocalDB.TrackTutorialStep(1);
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
        if (PlayerPrefsSelfSelf.GetInt("TutorialStepTrack") == 1) LocalDB.TrackTutorialStep(2);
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

    public void OnPrivacy() => Browser.Open(GameSettings.Current.privacyPage);
}
