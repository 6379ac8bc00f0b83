namespace LarderLane;

/// <summary>The sound that accompanies a sprint.</summary>
public enum SprintAudioType
{
    Normal, LoopBack, Sprial, Tower,
}
