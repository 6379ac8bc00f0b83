namespace LarderLane;

/// <summary>A sale for some days. It has nothing to sell, so nothing opens it.</summary>
public sealed class SuperSalePopup : PackPopup;
