namespace LarderLane;

/// <summary>
/// The characters who walk about in the menu, and clear the stage for a run. The run's intro ends when the player's stop event is
/// raised: without it nobody can steer.
/// </summary>
public sealed partial class TopMenuAnimations : Component
{
    public PointsManager[] managers = [];
    public PointsManager player = null!;
    public PointsManager? enemy;

    /// <summary>A way for each character that the player can have chosen.</summary>
    public PointList[] PlayersList = [], EnemyList = [];

    static int Chosen => PlayerInfo.Instance.currentCharacter;

    public void AddPlayerOnStopEvent(Action action) => player.onStop += action;
    public void RemovePlayerOnStopEvent(Action action) => player.onStop -= action;

    public void AddEnemyOnStopEvent(Action action)
    {
        if (enemy != null) enemy.onStop += action;
    }

    public void RemoveEnemyOnStopEvent(Action action)
    {
        if (enemy != null) enemy.onStop -= action;
    }

    public void StartPlayIdleRummagesAnimation()
    {
        Enabled = true;
        player.list = PlayersList.ElementAtOrDefault(Chosen);
        if (enemy != null) enemy.list = EnemyList.ElementAtOrDefault(Chosen);
        foreach (var walker in managers)
        {
            walker.Dismiss();                                       // he might be the one who has just been chosen
            walker.Play();
        }
        player.Play();
        Game.Instance.InStartGameTime = true;
        RacePlayer.Instance?.StopRun(true);
        enemy?.Play();
    }

    public void StopPlayIdleRummagesAnimation() => Enabled = false;

    public void OnNewGameStart()
    {
        foreach (var walker in managers) walker.BreakLoop();
        player.BreakLoop();
        enemy?.BreakLoop();
    }

    public void Continue()
    {
        foreach (var walker in managers) walker.Wait = false;
    }

    public void ResetIdelLoop() => Game.Instance.curMainPlayer = PlayersList.ElementAtOrDefault(Chosen)?.GetInChildren<IdelLoopRandomAnimation>();
}
