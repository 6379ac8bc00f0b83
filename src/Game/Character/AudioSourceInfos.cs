namespace LarderLane;

/// <summary>A character's voices, several for an occasion where there is a choice.</summary>
public sealed class AudioSourceInfos
{
    public List<AudioClip> stumble = [], fall = [], fly = [], hitOver = [], happyPick = [], changeTrack = [], roll = [], jump = [], sprintNormal = [],
        sprintLoopBack = [], sprintSpiral = [], sprintTower = [], mineChangeTrack = [], mineFall = [], hitBoom = [];
}
