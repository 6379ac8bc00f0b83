namespace LarderLane;

/// <summary>Deadly hits: saved by the helmet, rewound by the tutorial, or the end of the run. And the way back.</summary>
partial class Game
{
    const float SecondsToCrash = 0.2f, SecondsToSkipRevive = 0.1f;

    /// <summary>A raft sweeps away what it runs into.</summary>
    const float SweptAhead = 20;

    /// <summary>Seconds until the tutorial takes the runner back, and that the way takes.</summary>
    public float backToCheckpointDelayTime = 0.7f, backToCheckpointZoomTime = 1;
    public bool goingBackToCheckpoint;

    /// <summary>What the runner hit last.</summary>
    public Character.CriticalHitType type;

    public bool GoingBackToCheckpoint => goingBackToCheckpoint;
    public Character.CriticalHitType HitType => type;

    public void OnCriticalHit(Character.CriticalHitType type)
    {
        if (characterState == null) return;
        this.type = type;
        AudioPlayer.Instance?.PlaySound("Zintra_Hr_death", true);
        characterState.HandleCriticalHit(type != Character.CriticalHitType.FallIntoWater);
    }

    /// <summary>The second stumble while still dizzy ends the run.</summary>
    public void OnStumble(Character.StumbleType stumbleType, Character.StumbleHorizontalHit horizontalHit, Character.StumbleVerticalHit verticalHit,
        string colliderName)
    {
        if (!character.isStumbling || characterState == null || PlayerInfo.Instance.IsNeverDizzy) return;
        StartRoutine(StumbleDeathSequence());
    }

    IEnumerator StumbleDeathSequence()
    {
        currentSpeed = speed.min;
        yield return Wait.Seconds(SecondsToCrash);
        if (!IsInGame.Value || running.Pause || IsInFlypackMode || IsInSpringJumpMode || IsInBoundJumpMode) yield break;
        if (characterRendering.animations?.STUMBLE_Death is [var clip, ..]) characterAnimation?.CrossFade(clip, SecondsToCrash);
        characterState?.HandleCriticalHit(true);
    }

    public void WillDie()
    {
        if (attachment.IsActive(attachment.Helmet))
        {
            attachment.Helmet.Stop = StopFlag.STOP;
            if (character.isStumbling) character.StopStumble();
            stats.RemoveHoverHelmPowerup();
            if (type == Character.CriticalHitType.FallIntoWater) character.SetFrontToCheckPoint(null);
        }
        else if (character.immuneToCriticalHit) trackController.LayEmptyPieces(character.z, SweptAhead);
        else if (trackController.IsRunningOnTutorialTrack)
        {
            if (!goingBackToCheckpoint) StartRoutine(BackToCheckPointSequence());
        }
        else
        {
            stats.pausePowerups = true;
            MovingO.ActivateAutoPilot();
            isDead = true;
            GameOverScreen.KeepRunCoins();                          // he may leave without hearing that he can go on
            stats.duration = GetDuration();
            OnGameOver?.Invoke(stats);
            OnGameEnded?.Invoke();
            StopAllRoutines();
            if (characterState is { OutlivesDeath: false } state) state.Abandon();
            ChangeState(die);
        }
    }

    IEnumerator BackToCheckPointSequence()
    {
        goingBackToCheckpoint = true;
        ChangeState(null);
        yield return Wait.Seconds(backToCheckpointDelayTime);
        if (IsInGame.Value)
        {
            character.SetBackToCheckPoint(backToCheckpointZoomTime);
            yield return Wait.Seconds(backToCheckpointZoomTime);
        }
        goingBackToCheckpoint = false;
    }

    /// <summary>A routine that tells the death state, a moment later, that nobody wants to go on.</summary>
    public IEnumerator SkipRevive()
    {
        yield return Wait.Seconds(SecondsToSkipRevive);
        die.SkipRevive = true;
    }

    /// <summary>Puts the run back into play, at a checkpoint where the place of the crash is no place to stand.</summary>
    public void Revive(TrackPiece.TrackCheckPoint? tp)
    {
        character.StopStumble();
        character.ResetWalls();
        stats.pausePowerups = false;
        IsInGame.Value = true;
        StopAllRoutines();
        characterCamera.Revive();
        if (type == Character.CriticalHitType.FallIntoWater || trackController.CheckSubsceneRevivePoint()) character.SetFrontToCheckPoint(tp);
        ChangeState(fallingRun.isActive ? fallingRun : sharkRun.isActive ? sharkRun : running);
        isDead = false;
        type = Character.CriticalHitType.None;
    }
}
