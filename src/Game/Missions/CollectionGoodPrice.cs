namespace LarderLane;

/// <summary>What some goods of an event cost, and what they are called. The server names them by reward numbers.</summary>
public readonly record struct CollectionGoodPrice(int goodId, int price, string goodLanguageKey);
