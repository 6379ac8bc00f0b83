namespace LarderLane;

public sealed class SuperShoesPickup : PowerUpPickup
{
    protected override void Begin()
    {
        Game.Instance.attachment.Add(SuperShoes.Instance);
        GameStats.Instance.superShoesPickups++;
    }
}
