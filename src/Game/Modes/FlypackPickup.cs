namespace LarderLane;

public sealed class FlypackPickup() : PowerUpPickup(PowerUpKind.Jetpack);
