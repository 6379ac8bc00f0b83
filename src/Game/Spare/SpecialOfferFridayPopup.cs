namespace LarderLane;

/// <summary>A character for one day of the year. He was never drawn, so nothing opens it.</summary>
public sealed class SpecialOfferFridayPopup : PackPopup;
