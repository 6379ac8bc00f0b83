namespace LarderLane;

/// <summary>The buttons of the result that lead on: another run, or the card bags.</summary>
public sealed class UIGameOverScreenButton : UIButtonGame
{
    public override void Send()
    {
        if (messageType != GameMessage.StartNewRun) return;
        if (Game.Instance != null) SaveMeManager.ResetSaveMeForNewRun();
        if (!StartRun()) GlobalInit.LogError("UIGameOverScreenButton:Send");
    }

    public void ShowCardBag()
    {
        BagRequest.Clear();
        UIScreenController.Instance?.PushScreen(nameof(UITypeName.GameoverUI));
    }

    public void OnOpenCardShop() => Game.Instance.OnOpenCardShop(false);
}
