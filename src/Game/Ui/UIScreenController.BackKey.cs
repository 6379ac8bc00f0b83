namespace LarderLane;

public sealed partial class UIScreenController
{
    protected override void Update()
    {
        if (!Input.WentDown(Key.Escape) || World.Current.Interface.Focus != null) return;       // there it ends the typing
        if (Game.Instance is { IsInGame.Value: true, isDead: false, isPaused: false }) PushPopup(nameof(UITypeName.PausePopup));
        else if (TutorialStep.Free.IsReached) LumoSdk.Instance.OnExit();
    }
}
