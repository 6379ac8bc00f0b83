namespace LarderLane;

/// <summary>The player's level in the bar at the top; experience flies to the picture beside it.</summary>
public sealed class CharacterLevelHelper : Component
{
    /// <summary>Nothing flies in front of a new house before it stands.</summary>
    const float SecondsToAdmire = 0.7f;

    /// <summary>The level that any bar has shown last.</summary>
    public static int lastLevel;

    public Text? levelTxt, coinAmount, GemAmout;
    public Image? characterImg;
    public Gauge? levelGauge;
    public SceneObject? shopCoinBtn, shopGemBtn;

    /// <summary>Lies below the label and grows with it.</summary>
    public SceneObject? badge;

    /// <summary>A level's reward waits on the road.</summary>
    public SceneObject? rewardDot;

    /// <summary>How the level's label leaps on the city map: there and back, in a second each.</summary>
    public float changeTime = 1;
    public Vector3 toScale = new(2), toPostion = new(0, -10, 0), oriPostion;

    /// <summary>Experience is on its way here. Until it lands, the bar says what it said.</summary>
    bool _waits;

    static bool IsOnMap => UIScreenController.Instance?.TopScreenName == nameof(UITypeName.MapPopUI);

    protected override void Awake() => oriPostion = levelTxt?.Transform.LocalPosition ?? default;

    protected override void OnDisable() => _waits = false;          // whoever leaves sees the level where he goes

    /// <summary>Refreshes the bar; from any place but (1, 1, 1) experience flies to it first.</summary>
    public void UpdateState(Vector3 source, bool showNewFood, int newFoodGems)
    {
        ShowShopButtons();
        if (levelTxt == null) return;
        if (source == Vector3.One)
        {
            if (!_waits) UpdateStateCompelet(false);
            return;
        }
        _waits = true;
        if (showNewFood) AfterBuilding(() =>
        {
            PlayGetEXpUnlockNewFood();
            Fly(source, null);
        });
        else AfterBuilding(() => Fly(source, PlayGetEXpEffect));
    }

    /// <summary>On the city map the effect of the new room comes first, and only who still looks at it sees the rest.</summary>
    static void AfterBuilding(Action action)
    {
        if (!IsOnMap) action();
        else DelayInvoke.delayDo(() =>
        {
            if (IsOnMap) action();
        }, (MapPopUI.instance?.effectTime ?? 0) + SecondsToAdmire, true);
    }

    void Fly(Vector3 source, Action? arrived) => CoinsAnimation.Play(fly_type.Exp, source, Target, withGeteffect: true, backUpdateNum: arrived);

    Vector3 Target => characterImg?.Transform.Position ?? Transform.Position;

    public void UpdateStateCompelet(bool unused)
    {
        if (levelTxt == null) return;
        int level = XGlobal.instance.GetPlayerCurLevel();
        if (level > lastLevel && lastLevel >= 1)
        {
            XAudioPlayer.Instance.playSound(nameof(XGlobal.GameSound.sfx_ui_cook_levelup));
            XGlobal.newPlayerLevel = true;
            if (Object.IsActiveInHierarchy) UIEffectsManage.Instance?.Play_UI_Prop_Levelup(levelTxt.Transform.Position);
            if (Object.IsActiveInHierarchy && IsOnMap) StartRoutine(SetLevelBar(0));
        }
        lastLevel = level;
        levelTxt.SetNumber(level, "x");
        rewardDot?.SetActive(LevelInfoTip.HasOpen && Opens.Everything);
        levelGauge?.Show(XGlobal.instance.GetPlayerCurLevelUpPercent(level));
        if (characterImg != null
            && GlobalData.Instance.GetCharacterData((CharacterType)PlayerInfo.Instance.currentCharacter)?.avatarSprite is { } face) characterImg.Sprite = face;
    }

    public IEnumerator SetLevelBar(float rate)
    {
        for (int phase = 0; phase < 2; phase++)
            for (float time = 0; time < changeTime;)
            {
                time += Time.Delta;
                float share = Maths.Clamp01(time / changeTime);
                Leap(phase == 0 ? share : 1 - share);
                yield return null;
            }
    }

    void Leap(float way)
    {
        foreach (var part in (ReadOnlySpan<SceneObject?>)[levelTxt?.Object, badge])
        {
            part?.LocalScale = Maths.Lerp(Vector3.One, toScale, way);
            part?.LocalPosition = oriPostion + toPostion * way;
        }
    }

    public void ResetLevelTextScale() => Leap(0);

    public void PlayGetEXpUnlockNewFood()
    {
        if (UIEffectsManage.Instance?.GetCoin_Get(fly_type.Exp) is not { } sparks) return;
        sparks.Object.Position = Target;
        sparks.Play();
    }

    public void PlayGetEXpEffect()
    {
        _waits = false;
        PlayGetEXpUnlockNewFood();
        UpdateStateCompelet(false);
    }

    public void DinnerGetNewFoodUpdateState() => PlayGetEXpEffect();

    void ShowShopButtons()
    {
        var screens = UIScreenController.Instance;
        bool shown = screens?.TopScreenName is not (nameof(UITypeName.GameoverUI) or nameof(UITypeName.IngameUI))
            && screens?.GetCurrentPopupName() != nameof(UITypeName.OpenCard) && Opens.Buying;
        shopCoinBtn?.SetActive(shown);
        shopGemBtn?.SetActive(shown);
    }
}
