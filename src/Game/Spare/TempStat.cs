namespace LarderLane;

/// <summary>Counters of a single run.</summary>
public enum TempStat
{
    CurrentCoinsJetpack, CurrentTaskSetOneRun, CurrentTimeActiveSnack, CurrentScoreNoCoins,
}
