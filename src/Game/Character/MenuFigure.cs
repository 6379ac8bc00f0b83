namespace LarderLane;

/// <summary>
/// A figure with the things that some skins bring into the menus: balls, presents, a mirror. Each belongs to one clip of the figure
/// and has a clip of its own, with a name that begins alike.
/// </summary>
public abstract class MenuFigure : Component
{
    /// <summary>The one skin, of Quillo's, with a cape.</summary>
    internal const int CapeSkin = 9;

    public SceneObject? Cape;
    public Transform? maskEar_L, maskEar_R;
    public SceneObject? Quillo_spacemanother;
    public ClipPlayer? Clownball1, Clownball2, MaskEarKwillo, NewYearidle1, NewYearidle2, TamsyMirrorLeft, TamsyMirrorRight, TamsyChristmas1,
        TamsyChristmas2, QuillaChristmas;
    public ParticleSystem? ArmourBot_Idle2_Hand_left, ArmourBot_Idle2_Hand_right, ArmourBot_Idle1_Hand_Screen, ArmourBot_Idle1_Hand,
        ArmourBot_Idle2_Hand_atk,
        NewYearidle1_effect, NewYearidle2_effect, NewYearidle1_effect_main, NewYearidle2_effect_main, QuilloCharistmasEffect,
        QuilloCharistmasEffectChild;

    Routine? _newYear;

    /// <summary>The runner's figure throws larger sparks than those on the screens.</summary>
    protected virtual bool IsOnScreen => false;

    protected void ShowCape(string wearer, int skin)
    {
        if (wearer == nameof(CharacterType.Quillo)) Cape?.SetActive(skin == CapeSkin);
    }

    public void ShowProps(CharacterType who, string clip, float speed)
    {
        switch (who)
        {
            case CharacterType.Quillo:
                ShowSpaceman(clip);
                ShowNewYear(clip, speed);
                ShowQuilloChristmas(clip, speed);
                break;
            case CharacterType.Bexel:
                ShowClown(clip, speed);
                ShowArmour(clip);
                break;
            case CharacterType.Tamsy:
                ShowTamsy(clip, speed);
                break;
        }
    }

    public void HideProps()
    {
        const string none = "";
        ShowSpaceman(none);
        ShowNewYear(none, 1);
        ShowQuilloChristmas(none, 1);
        ShowClown(none, 1);
        ShowArmour(none);
        ShowTamsy(none, 1);
    }

    public void ShowSpaceman(string clip) => Quillo_spacemanother?.SetActive(clip is "Show_Idle1_spaceman" or "Show_Idle2_spaceman");

    /// <summary>These vanish when their own clip has run once.</summary>
    public void ShowNewYear(string clip, float speed)
    {
        StopNewYear();
        bool first = clip == "Show_idle1_newyear", second = clip == "Show_idle2_newyear";
        Perform(NewYearidle1, first, "Show_idle1_newyear_other", speed);
        Perform(NewYearidle2, second, "Show_idle2_newyear_other", speed);
        Burst(IsOnScreen ? NewYearidle1_effect : NewYearidle1_effect_main, first);
        Burst(IsOnScreen ? NewYearidle2_effect : NewYearidle2_effect_main, second);
        if ((first ? NewYearidle1 : second ? NewYearidle2 : null) is { } prop && prop[clip + "_other"] is { } state)
            _newYear = StartRoutine(DelayInvoke.start(() => prop.Object.SetActive(false), state.Length));
    }

    public void StopNewYear()
    {
        _newYear?.Stop();
        _newYear = null;
    }

    public void ShowQuilloChristmas(string clip, float speed)
    {
        bool on = clip == "idle1";
        Perform(QuillaChristmas, on, "Quillo_christmas_other", speed);
        Burst(QuilloCharistmasEffect, on, speed);
        Burst(QuilloCharistmasEffectChild, on, speed);
    }

    public void ShowClown(string clip, float speed)
    {
        Perform(Clownball1, clip == "Show_Idle1_clown", "Show_Idle1_clown_Ball", speed);
        Perform(Clownball2, clip == "Show_Idle2_clown", "Show_Idle2_clown_Ball", speed);
    }

    public void ShowArmour(string clip)
    {
        bool first = clip == "Show_Idle1_armourbot", second = clip == "Show_Idle2_armourbot";
        Burst(ArmourBot_Idle1_Hand_Screen, first);
        Burst(ArmourBot_Idle1_Hand, first);
        Burst(ArmourBot_Idle2_Hand_left, second);
        Burst(ArmourBot_Idle2_Hand_right, second);
        Burst(ArmourBot_Idle2_Hand_atk, second);
    }

    public void ShowTamsy(string clip, float speed)
    {
        Perform(TamsyMirrorLeft, clip == "Show_Idle1", "intro_run_other", speed);
        Perform(TamsyMirrorRight, clip == "intro_run", "intro_run_other", speed);
        Perform(TamsyChristmas1, clip == "Show_idle1_christmas", "Show_idle1_christmas_other", speed);
        Perform(TamsyChristmas2, clip == "Show_idle2_christmas", "Show_idle2_christmas_other", speed);
    }

    static void Perform(ClipPlayer? prop, bool on, string clip, float speed)
    {
        prop?.Object.SetActive(on);
        if (!on || prop?[clip] is not { } state) return;
        prop.Stop();
        (state.Speed, state.Time) = (speed, 0);
        prop.Play(clip);
    }

    static void Burst(ParticleSystem? effect, bool on, float speed = 1)
    {
        if (effect == null) return;
        effect.Object.SetActive(on);
        if (!on) return;
        effect.PlaybackSpeed = speed;
        effect.Clear();
        effect.Play();
    }
}
