/*
 * Hands the double coins kind to PowerUpPickup and adds nothing else.
 */
namespace LarderLane;

public sealed class DoubleCoinPickup() : PowerUpPickup(PowerUpKind.DoubleCoins);
