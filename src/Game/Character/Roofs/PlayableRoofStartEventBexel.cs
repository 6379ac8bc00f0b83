namespace LarderLane;

public sealed class PlayableRoofStartEventBexel : PlayableUpRoofStartEvent;
