/*
 * Hands the double score kind to PowerUpPickup and adds nothing else.
 */
namespace LarderLane;

public sealed class DoubleScoreMultiplierPickup() : PowerUpPickup(PowerUpKind.DoubleScore);
