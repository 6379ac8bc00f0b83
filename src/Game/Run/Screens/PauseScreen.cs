namespace LarderLane;

/// <summary>The popup of a paused run: go on, leave, music and sound.</summary>
public sealed class PauseScreen : UIBaseScreen
{
    /// <summary>The run was left through the menu: no offer to go on.</summary>
    public static bool pause2GameOver;

    public SceneObject exitBtn = null!, MusicBtn = null!, SoundBtn = null!;

    protected override void OnEnable()
    {
        SettingsPopup.IsInPause = true;
        FreshSoundMusicState();
    }

    protected override void OnDisable() => SettingsPopup.IsInPause = false;

    public override void Show()
    {
        base.Show();
        if (Game.Instance is { } game)
        {
            game.TriggerPause(true);
            game.character.sameLaneTimeStamp = Time.Now;
            game.curNoSwipeDir = SwipeDir.None;
        }
        ShowExit();
    }

    public override void GainFocus()
    {
        base.GainFocus();
        ShowExit();
    }

    /// <summary>In the very first run nobody leaves before he has learnt to run.</summary>
    void ShowExit() => exitBtn.Active = Opens.Exit;

    public override void OnBack() => OnContinue();

    /// <summary>The run's display lets the game go on when it is shown again.</summary>
    public void OnContinue()
    {
        if (Game.Instance is { } game) game.isPauseOutctl = true;
        var screens = UIScreenController.Instance;
        screens?.ClosePopup();
        screens?.PushScreen(nameof(UITypeName.IngameUI));
    }

    public void OnMenuClick()
    {
        var screens = UIScreenController.Instance;
        screens?.ClosePopup();
        screens?.GoToMainMenuFromGame(this);
        if (Game.Instance is not { } game) return;
        pause2GameOver = true;
        game.WillDie();
        screens?.GameOverTriggered();
    }

    // ---- music and sound

    public void FreshSoundMusicState() => SoundSwitches.Show(MusicBtn, SoundBtn);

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
}
