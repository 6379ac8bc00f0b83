/*
 * Dresses a price in one call to Show: icon and number always, and the button's colour where there
 * is a button.
 */
namespace LarderLane;

/// <summary>What something costs, in the colour of the money it takes; grey when there is not enough of it.</summary>
public sealed class PriceTag : Component
{
    public Image Icon = null!;
    public Text Amount = null!;
    public Image? Button;

    public void Show(PriceType money, int amount, bool isAffordable = true)
    {
        // Free and money fall through to the coin too, but the icon is switched off for them
        // below.
        Icon.Sprite = Icons.Get(money switch
        {
            PriceType.gems => "gem",
            PriceType.buildIngredient => "BuildIngredient",
            PriceType.symbols => "cards",
            _ => "coin"
        });
        Icon.Object.Active = money is not (PriceType.free or PriceType.money);
        Amount.SetNumber(amount);
        // Being unaffordable outweighs the kind of money: 20 gems out of reach give a grey button
        // that still has the gem icon. Free and money turn it green.
        if (Button != null)
            Button.Sprite = !isAffordable ? Skins.GreyButton
                : money switch
                {
                    PriceType.coins => Skins.YellowButton,
                    PriceType.gems => Skins.VioletButton,
                    PriceType.buildIngredient => Skins.BlueButton,
                    _ => Skins.GreenButton
                };
    }
}
