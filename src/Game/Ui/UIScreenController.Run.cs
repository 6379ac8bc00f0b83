namespace LarderLane;

// From the run back to the menu and to the result.
public sealed partial class UIScreenController
{
    static readonly Scoped<bool> getBtnPressed = new();
    public static bool isGetBtnPressed { get => getBtnPressed.Value; set => getBtnPressed.Value = value; }

    public void ShowMainMenu() { }                          // [Later] the main menu

    public void GoToMainMenuFromGame(object sender)
    {
        if (Game.Instance is not { } game) return;
        Game.ResetTest(false);
        game.StartTopMenu();
        game.TriggerPause(false);
    }

    /// <summary>The run is over. Leaving through the pause menu is followed by the runner's death: both are one game over.</summary>
    public void GameOverTriggered()
    {
        var game = Game.Instance;
        if (!game.isGameOverCounted)
        {
            game.isGameOverCounted = true;
            PlayerInfo.Instance.RunCompleted();
            game.OncePlayNum++;
            game.HandleGameover(false);
        }
        InitAssets.Instance.SetStartSceneCityShader(1, true);           // [Later] also the runner's shadow
    }
}
