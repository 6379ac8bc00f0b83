/*
 * Hands the magnet kind to PowerUpPickup and adds no behaviour of its own.
 */
namespace LarderLane;

public sealed class CoinMagnetPickup() : PowerUpPickup(PowerUpKind.Magnet);
