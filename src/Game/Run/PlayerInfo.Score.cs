/*
 * Works out what a run's points are multiplied by and keeps the best scores. The multiplier is
 * computed anew at each read, and onScoreMultiplierChanged is raised here by doubleScore or on
 * request, so a change in the booster or the lottery needs TriggerOnScoreMultiplierChanged to be
 * announced.
 */
namespace LarderLane;

/// <summary>What a run is worth, and the best scores.</summary>
public sealed partial class PlayerInfo
{
    const int ScoreBoosterBonus = 5, HighestBooster = 150, HighestRawMultiplier = 30;

    int _highestScore, _weeklyHighestScore;
    bool _doubleScore;

    public int scoreMultiplier
    {
        get
        {
            // A booster of 0 counts as 1; with a lottery add of 3 and the activated booster's 5
            // that makes 9, and 18 when doubled.
            int multiplier = Math.Clamp(XGlobal.playerScoreBooster, 1, HighestBooster) + (Game.Instance?.scoreLotteryAdd ?? 0);
            if (GameStats.Instance is { scoreBoosterActivated: true }) multiplier += ScoreBoosterBonus;
            return _doubleScore ? multiplier * 2 : multiplier;
        }
    }

    public int rawMultiplier => Math.Clamp(_currentTaskSet + 1, 1, HighestRawMultiplier);
    public bool IsNewUser => rawMultiplier < 2;

    public bool doubleScore
    {
        get => _doubleScore;
        set
        {
            if (_doubleScore == value) return;
            _doubleScore = value;
            onScoreMultiplierChanged?.Invoke();
        }
    }

    public void TriggerOnScoreMultiplierChanged() => onScoreMultiplierChanged?.Invoke();

    public int highestScore
    {
        get => _highestScore;
        // A lower score leaves the best one standing; SetHighestScore can lower it.
        set => Change(ref _highestScore, Math.Max(_highestScore, value));
    }

    public void SetHighestScore(int score) => Change(ref _highestScore, score);
    public void ResetWeeklyHighestScore(int score) => Change(ref _weeklyHighestScore, score);

    /// <summary>The best score of the week that the account service counts.</summary>
    public int WeekhighestScore
    {
        get
        {
            // A new week sets the score to 0 before it is read. The setter compares through this
            // getter, so last week's best cannot block a new one.
            if (LocalDB.IsNewWeek()) LocalDB.UpdateWeekHighScore(0);
            return LocalDB.GetWeekHighScore();
        }
        set
        {
            if (value > WeekhighestScore) LocalDB.UpdateWeekHighScore(value);
        }
    }
}
