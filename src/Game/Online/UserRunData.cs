namespace LarderLane;

/// <summary>Values of a player's run record. The names are its keys.</summary>
public enum UserRunData
{
    version, runtime, getcoin, curlevel, revivetimes, headfly, doublecoinstimes, doublescoretimes,
}
