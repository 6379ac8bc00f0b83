namespace LarderLane;

/// <summary>From time to time a piece full of presents follows the laid track.</summary>
partial class TrackController
{
    const float SecondsToFirstBonus = 10, BonusAhead = 1080, ShareKept = 0.8f;

    /// <summary>How many bonus pieces have come, which says how long the next will take, and the seconds counted towards it.</summary>
    public int GenerateBonusLevel;
    public float runTime;

    protected override void Update()
    {
        BuildCities();
        if (Game.Instance is not { awakeDone: true } game) return;
        if (game.IsInGame.Value && XGlobal.AllowBonusTrack && !game.isDead && Time.Scale != 0)
        {
            runTime += Time.Delta;
            if (IsBonus() && trackPieces.GetBonusPiece() is { } present && !activeTrackPieces.Contains(present)) LayBonusPieces(game.character.z);
        }
        if (IsLerpDistort) lerpDistort();
    }

    /// <summary>Whether a bonus is due; the answer yes starts the count for the next one.</summary>
    public bool IsBonus()
    {
        var waits = GlobalData.Instance.GenerateBonusTrack;
        if (!Opens.Baskets || waits.Count == 0) return false;
        if (TutorialStep.Basket.IsNow)
        {
            if (GenerateBonusLevel != 0 || runTime <= SecondsToFirstBonus) return false;
        }
        else if (runTime < waits[GenerateBonusLevel] || Game.Instance.fallingRun.isActive) return false;
        GenerateBonusLevel = Math.Min(GenerateBonusLevel + 1, waits.Count - 1);
        runTime = 0;
        return true;
    }

    public float LayBonusPieces(float characterZ)
    {
        LayTracksUpTo(characterZ, currentTrack!.aheadDistance + BonusAhead, false, false, true);
        return trackPieceZ - characterZ;
    }

    /// <summary>A bonus piece lost at a change of city comes back soon.</summary>
    public void ChangeCityResetBonus()
    {
        var waits = GlobalData.Instance.GenerateBonusTrack;
        int index = waits.Count - 1;
        if (GenerateBonusLevel < index) index = GenerateBonusLevel--;
        GenerateBonusLevel = Math.Max(GenerateBonusLevel, 0);
        runTime = waits[Math.Max(index, 0)] * ShareKept;
    }
}
