namespace LarderLane;

/// <summary>Coins, gems and bricks: opened in the menu, and now and then by somebody who leaves the table.</summary>
public sealed partial class SuperOfferPopup : PackPopup;
