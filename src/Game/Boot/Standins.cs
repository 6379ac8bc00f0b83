namespace LarderLane;

// [Later] Stand-ins for what the run brings along: whoever brings one deletes it here.

public sealed class Game
{
    public static Game? Instance => null;
    public int scoreLotteryAdd;
    public bool isMainScreenPushShop, StartCamMove;
    public void Pause(bool paused) { }
}

public sealed class GameStats
{
    public static GameStats? Instance => null;
    public bool scoreBoosterActivated;
}
