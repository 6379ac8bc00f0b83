namespace LarderLane;

/// <summary>A level of the battle pass: how far to run for it in a season, and a reward on each of the two tracks.</summary>
public sealed record BattlePassLevel(int Number, int Distance, BattlePassReward Free, BattlePassReward Medal);
