/*
 * Starts a run when its message type asks for one, and resets the save-me state only after the
 * start has succeeded.
 */
namespace LarderLane;

/// <summary>The menu's button that starts a run.</summary>
public class UIButtonGame : UIBasicButton
{
    public enum GameMessage { _notSet, StartNewRun, RestartFromPause }

    public GameMessage messageType;

    public override void Send()
    {
        if (messageType != GameMessage.StartNewRun) return;
        if (!StartRun()) GlobalInit.LogError("UIButtonGame:Send");
        else SaveMeManager.ResetSaveMeForNewRun();
    }

    protected static bool StartRun()
    {
        // Without a game nothing is started, and the caller reports the failure.
        if (Game.Instance is not { } game) return false;
        game.StartGame();
        return true;
    }
}
