/*
 * Shows the player's level as the multiplier and, once the wheel rests, counts it up by the score
 * of the chosen entry. OnFinish starts that count; OnStartPlayClick closes the popup and hands the
 * same bonus to StartGame.
 */
namespace LarderLane;

/// <summary>A wheel before a run: what it stops on is added to the multiplier of that run's points.</summary>
public sealed class ScoreLotteryPopUp : WheelPopup
{
    const float CountsASecond = 2;

    public Text scoreMultiple = null!;

    public override List<Card> Entries => GlobalData.Instance.scoreLotteryData;

    int Level => XGlobal.instance.GetPlayerCurLevel();
    /// <summary>
    /// Read afresh from the wheel's current choice at each use, so it means the prize only after a
    /// draw.
    /// </summary>
    int Bonus => luck.itemList[luck.curChooseIdx].score;

    public override void Show()
    {
        base.Show();
        luck.InitItem();
        scoreMultiple.SetNumber(Level, "x");
        foreach (var item in luck.itemList) item.Object.LocalScale = Vector3.One;
    }

    public void OnStartClick()
    {
        NexoCloud.Instance.Report("Video_ScoreLottery_Click");
        luck.OnStartClick();
    }

    public override void OnFinish(Card won)
    {
        luck.btnRandom.Object.Active = true;
        StartRoutine(CountUp());
    }

    IEnumerator CountUp()
    {
        var ticks = Get<ScoreCounterSoundPlayer>();
        for (float factor = 0; factor < 1;)
        {
            ticks?.PlayCoinSound(factor);
            factor += CountsASecond * Time.Delta;
            // The cap makes the last step land exactly on level plus bonus: level 5 and bonus 10
            // show 7 at factor 0.25, then 15.
            scoreMultiple.SetNumber(Level + (int)(Bonus * Math.Min(factor, 1)), "x");
            yield return null;
        }
        ticks?.StopScoreSound();
    }

    public void OnStartPlayClick()
    {
        UIScreenController.Instance?.ClosePopup();
        LumoSdk.Instance.TrackEvent("Main_GoBtn_Click");
        Game.Instance.StartGame(Bonus);
    }
}
