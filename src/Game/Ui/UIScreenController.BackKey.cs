namespace LarderLane;

public sealed partial class UIScreenController
{
    /// <summary>From this step of the tutorial on the player may leave by the back key.</summary>
    const int FirstStepToLeave = 18;

    protected override void Update()
    {
        if (!Input.WentDown(Key.Escape) || World.Current.Interface.Focus != null) return;       // there it ends the typing
        if (Game.Instance is { IsInGame.Value: true, isDead: false, isPaused: false }) PushPopup(nameof(UITypeName.PausePopup));
        else if (LocalDB.GetTutorialStep() >= FirstStepToLeave) LumoSdk.Instance.OnExit();
    }
}
