namespace LarderLane;

public sealed class SuperShoesPickup() : PowerUpPickup(PowerUpKind.Shoes);
