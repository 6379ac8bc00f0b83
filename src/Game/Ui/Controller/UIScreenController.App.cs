namespace LarderLane;

// What the interface does when the player leaves the window and comes back.
public sealed partial class UIScreenController
{
    bool _gameIsFocused = true, _isApplicationResuming;

    /// <summary>Raised at the end of the frame after the player has come back.</summary>
    public static event Action? OnApplicationResumed;

    public bool GameIsFocused => _gameIsFocused;

    public static bool CheckNetwork() => Device.IsOnline;

    protected override void OnApplicationFocus(bool focused)
    {
        _gameIsFocused = focused;
        if (isGetBtnPressed) return;
        HandlePause(!focused);
        if (!focused && TopScreenName == nameof(UITypeName.IngameUI) && Game.Instance is { isDead: false }) Time.Scale = 0;
    }

    protected override void OnApplicationPause(bool paused)
    {
        if (!isGetBtnPressed) HandlePause(paused);
    }

    void HandlePause(bool paused)
    {
        if (!paused)
        {
            _isApplicationResuming = true;
            return;
        }
        GameOverScreen.KeepRunCoins();
        PlayerInfo.Instance.SaveIfDirty();
        LocalDB.Save();
    }

    protected override void OnApplicationQuit() => GameOverScreen.KeepRunCoins();

    // The return is reported twice, as focus and as the end of a pause; by the end of the frame it is one.
    protected override void LateUpdate()
    {
        if (!_isApplicationResuming) return;
        _isApplicationResuming = false;
        if (TopScreenName == nameof(UITypeName.IngameUI) && Game.Instance is { isDead: false, InStartGameTime: false })
            PushPopup(nameof(UITypeName.PausePopup));
        OnApplicationResumed?.Invoke();
    }

    /// <summary>Lets all figures below an object stand still, or idle on.</summary>
    public void _PauseAnimations(bool pause, Transform root)
    {
        foreach (var child in root.Object.Children) _PauseAnimations(pause, child.Transform);
        if (root.Object.Get<CharacterModel>() is not { } figure) return;
        if (pause) figure.StopIdleAnimations();
        else if (TopScreenName != "HelmScreen") figure.StartIdleAnimations(nameof(UIModelController.ModelScreen.Character), false, false);
    }
}
