namespace LarderLane;

/// <summary>
/// Passes the time of the chosen character in front of the menu: breathing, and now and then something of his own, with its voice and
/// props. He also looks after the cities that glide past.
/// </summary>
public sealed partial class IdelLoopRandomAnimation : Point
{
    const float FadeIn = 0.1f, FadeOut = 0.2f;

    public Clip[] randomClip = [];
    public Clip? IDLEClip;
    public bool removeClipAtLast;
    public string[]? randomClipName;
    public string clip = "";
    public float time;
    public AvatarAnimations? curAvatarani;
    public PointsManager? curmanager;
    public bool IsIdle;

    /// <summary>What he does when another city comes, and when one has opened for him.</summary>
    public Clip[] SwitchSceneLeft = [], SwitchSceneRight = [], SwitchUnLockNewScreen = [];

    static CharacterModel? Model => CharacterRendering.Instance?.characterModel;
    static CharacterType Chosen => (CharacterType)PlayerInfo.Instance.currentCharacter;
    static bool IsMenuInFront => UIScreenController.Instance?.TopScreenName == nameof(UITypeName.FrontUI);

    /// <summary>The runner's walker stands beside the lists.</summary>
    PointsManager? Walker => Object.Parent?.Parent?.Find("player")?.Get<PointsManager>();

    protected override void Awake() => randomClipName ??= Array.ConvertAll(randomClip, static c => c.Name);

    // ---- the step

    public override void OnInit(PointsManager walker)
    {
        if (walker.TargetAnim?.anim == null) return;
        foreach (var each in randomClip) walker.TargetAnim.AddClip(each);
    }

    public override void OnStart(PointsManager walker)
    {
        curmanager = walker;
        CrossFadeRandomClip(walker);
    }

    public override bool OnUpdate(PointsManager walker)
    {
        if (IsOver(ref time)) CrossFadeRandomClip(walker);
        return false;
    }

    public override void OnEnd(PointsManager walker) => FORCEreset();

    public override void OnWholeEnd(PointsManager walker)
    {
        if (!removeClipAtLast) return;
        foreach (var each in randomClip) walker.TargetAnim?.RemoveClip(each);
    }

    void CrossFadeRandomClip(PointsManager walker)
    {
        IsIdle = !IsIdle;
        if (IsIdle) Breathe(walker);
        else ShowOff(walker);
    }

    void Breathe(PointsManager walker)
    {
        if (IDLEClip == null) return;
        PlayaniSound(IDLEClip.Name);
        walker.TargetAnim?.AddClip(IDLEClip);
        Play(walker, IDLEClip.Name);
    }

    void ShowOff(PointsManager walker)
    {
        if (randomClipName is not { Length: > 0 } names) return;
        int pick = Rng.Looks.Range(0, names.Length);
        if (names[pick] == clip) pick = (pick + 1) % names.Length;
        clip = names[pick];
        if (Chosen == CharacterType.Quillo)
        {
            Model?.Quillo_Dish?.SetActive(clip == "intro_eat");
            Model?.Quillo_Food?.SetActive(clip == "Show_Idle4");
        }
        if (IsMenuInFront) PlayaniSound(clip);
        Play(walker, clip);
    }

    void Play(PointsManager walker, string name)
    {
        if (walker.Object.Name == "player") walker.TargetAnim?.PlayTamsyMirror(name);
        walker.TargetAnim?.Play(name);
        if (walker.TargetAnim?[name] is { } state) time = state.Length;
    }

    // ---- when the runner changes his clothes

    public void forceIDLEAnimation()
    {
        FORCEreset();
        time = 0;
    }

    public void setCurAvatarAni(AvatarAnimations? avatar) => curAvatarani = avatar;

    public void ResetAnimation(List<Clip> clips, Clip? breath)
    {
        randomClipName ??= new string[randomClip.Length];
        if (Walker?.TargetAnim is not { anim: not null } player || clips.Count == 0) return;
        for (int i = 0; i < randomClipName.Length; i++)
        {
            var next = clips[i % clips.Count];
            randomClipName[i] = next.Name;
            player.AddClip(next);
        }
        time = -1;
        IDLEClip = breath;
    }

    // ---- reactions

    public void PlaySwitchSceneLeftAnimation() => LookAfter(SwitchSceneLeft);
    public void PlaySwitchSceneRightAnimation() => LookAfter(SwitchSceneRight);

    void LookAfter(Clip[] clips)
    {
        if (curmanager?.TargetAnim is not { } player || clips.Length == 0) return;
        AudioPlayer.Instance?.PlaySound("qiehuan", false);
        CheckProps(React(player, clips).Name);
    }

    public void PlayUnLockNewScreenAnimation()
    {
        if (curmanager?.TargetAnim is not { } player || SwitchUnLockNewScreen.Length == 0) return;
        AudioPlayer.Instance?.PlaySound(Chosen switch
        {
            CharacterType.Tamsy => "sfx_CharT_Game_happy",
            CharacterType.Bexel => "sfx_CharB_Game_happy",
            _ => "sfx_CharQ_Game_happy"
        }, false);
        React(player, SwitchUnLockNewScreen);
    }

    Clip React(PointAnimationCtrl player, Clip[] clips)
    {
        var reaction = clips[Rng.Looks.Range(0, clips.Length)];
        player.AddClip(reaction);
        if (player[reaction.Name] is { } state) state.Time = 0;
        player.CrossFade(reaction.Name, FadeIn);
        time = reaction.Length;
        if (IDLEClip == null) return reaction;
        player.AddClip(IDLEClip);
        player.CrossFadeQueued(IDLEClip.Name, FadeOut);
        time += IDLEClip.Length;
        return reaction;
    }

    // ---- voices and props

    public void PlayaniSound(string clipName)
    {
        if (UIScreenController.Instance == null) return;
        CheckProps(clipName);
        if (!IsMenuInFront || curAvatarani == null || UIScreenController.Instance.isShowingPopup) return;       // he isn't heard through a popup
        foreach (var voice in curAvatarani.AudioListener)
        {
            if (voice == null || !AvatarAnimations.IsVoiceOf(clipName, voice)) continue;
            var player = XAudioPlayer.Instance;
            player.StopMainScreenAnimationSound();
            player.playSound(voice.Name, 1);
            player.SetMainScreenAnimationSound(voice.Name);
            return;
        }
    }

    void CheckProps(string clipName)
    {
        CheckSpaceManAnimation(clipName);
        CheckNewYearAnimation(clipName);
        CheckArmourBotAnimation(clipName);
        CheckClownAnimation(clipName);
        CheckQuillyChristmasAnimation(clipName);
    }

    public void CheckSpaceManAnimation(string clipName) => Model?.ShowSpaceman(clipName);
    public void CheckNewYearAnimation(string clipName) => Model?.ShowNewYear(clipName, 1);
    public void CheckArmourBotAnimation(string clipName) => Model?.ShowArmour(clipName);
    public void CheckClownAnimation(string clipName) => Model?.ShowClown(clipName, 1);
    public void CheckQuillyChristmasAnimation(string clipName) => Model?.ShowQuilloChristmas(clipName, 1);
    public void StopNewYearPropIdleCor() => Model?.StopNewYear();
    public void SetNewYearProp_idle1() => Model?.NewYearidle1?.Object.SetActive(false);
    public void SetNewYearProp_idle2() => Model?.NewYearidle2?.Object.SetActive(false);
    public void FORCEreset() => Model?.ShowNewYear("", 1);
}
