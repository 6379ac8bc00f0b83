namespace LarderLane;

/// <summary>The end of a run: the body settles, a way back may be offered, then the result is shown.</summary>
public sealed class Die : RunMode<Die>
{
    const float SecondsToSettle = 0.5f, SecondsOfRope = 2;
    const int DearestRevive = 50, DearestReviveInTutorial = 16;

    /// <summary>1 in the first run after the lesson, 2 when that is over.</summary>
    public static readonly Stored<int> FirstFreeRun = new("IsNewPlayerStatus");

    public float waitTimeBeforeScreen = 3;
    public int RelayTimes = 1;
    public bool HasRelay = true;

    static Game game => Game.Instance;
    static Character character => Character.Instance;
    static CharacterCamera characterCamera => CharacterCamera.Instance;
    bool skipRevive;

    public bool SkipRevive { set => skipRevive = true; }
    public override bool PauseActiveModifiers => true;

    public void SetRelayTimes(int times) => RelayTimes = times;
    void SetHasRelay() => HasRelay = RelayTimes > 0;

    public override IEnumerator Begin()
    {
        skipRevive = false;
        SharkRun.MakeWaves(false);
        float time = 0;
        switch (game.type)
        {
            case Character.CriticalHitType.FallIntoWater:
                Report(MissionType.FallIntoWaterDie, 1);
                for (; time < 2 * SecondsToSettle; time += Time.Delta)
                {
                    characterCamera.FollowBody();
                    yield return null;
                }
                break;
            case Character.CriticalHitType.MovingTrain:
                yield return null;
                break;
            default:
                CharacterRendering.Instance.PlayXuanYunEffect(true);
                for (; !character.characterController.IsGrounded && time < SecondsToSettle; time += Time.Delta)
                {
                    character.MoveWithGravity();
                    characterCamera.FollowBody();
                    yield return null;
                }
                for (time = 0; time < SecondsToSettle; time += Time.Delta)
                {
                    characterCamera.FollowBody();
                    yield return null;
                }
                break;
        }
        Report(MissionType.TimeDeath, (int)MathF.Floor(game.GetDuration()));

        if (!PauseScreen.pause2GameOver)
        {
            bool isShowHelpMe = OffersRevive();
            if (isShowHelpMe)
            {
                var rope = new RescueRope(character.characterModel, game.sharkRun);
                for (time = 0; time < SecondsOfRope; time += Time.Delta)
                {
                    rope.Draw(time);
                    yield return null;
                }
                UIScreenController.Instance!.QueuePopup(nameof(UITypeName.SaveMePopup));
            }
            for (time = 0; time < waitTimeBeforeScreen && !skipRevive && !Tapped(); time += Time.Delta) yield return null;
            while (isShowHelpMe && !skipRevive) yield return null;
        }

        character.characterModel?.tuPaoPaoParticel?.Stop();
        SendEvent(NameOf(game.GetDuration()));
        StartRoutine(DelayGameOverScreen());
        yield return null;
        yield return null;
        game.StartTopMenu();
        game.UM_OnRunDuration();
    }

    static string NameOf(float duration) => duration switch
    {
        < 30 => "play_time_0_30s",
        < 60 => "play_time30_60s",
        < 120 => "play_time1_2min",
        < 180 => "play_time2_3min",
        < 300 => "play_time3_5min",
        < 360 => "play_time5_6min",
        < 420 => "play_time6_7min",
        _ => "play_time7_min",
    };

    static bool OffersRevive()
    {
        if (!Resources.HasTemplate("UIPrefab/Popups/" + nameof(UITypeName.SaveMePopup))) return false;
        int price = SaveMeManager.GetNumberOfKeysToSaveMe();
        return price < (Opens.Buying ? DearestRevive : DearestReviveInTutorial);
    }

    static bool Tapped()
    {
        var touches = Input.Touches;
        return touches.Count > 0 && touches[0].Phase is TouchPhase.Ended or TouchPhase.Cancelled;
    }

    public IEnumerator DelayGameOverScreen()
    {
        if (FirstFreeRun == 1)
        {
            SendEvent((Time.Now - game.startTime) switch
            {
                <= 30 => "NewPass_0_30s",
                <= 60 => "NewPass_30_60s",
                <= 90 => "NewPass_60_90s",
                <= 120 => "NewPass_90_120s",
                <= 180 => "NewPass_120_180s",
                <= 240 => "NewPass_180_240s",
                <= 300 => "NewPass_240_300s",
                _ => "NewPass_300s_",
            });
            FirstFreeRun.Value = 2;
        }
        MineCar.Instance.InMinCar = false;
        yield return null;
        if (game.isDead) UIScreenController.Instance?.GameOverTriggered();          // else the next run has begun in this very moment
    }

    static void Report(MissionType mission, int magnitude) => TasksManager.Instance.PlayerDidThis(mission, magnitude);
    static void SendEvent(string name) => NexoCloud.Instance.Statistics(name);
}
