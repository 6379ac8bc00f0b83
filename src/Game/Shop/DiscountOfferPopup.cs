namespace LarderLane;

/// <summary>Gems, bags and head starts: opened in the menu, and now and then by somebody who leaves his characters.</summary>
public sealed partial class DiscountOfferPopup : PackPopup;
