namespace LarderLane;

/// <summary>What somebody wants a tip to say. Each mode knows what its subjects are.</summary>
public readonly record struct TipContent(object? First = null, object? Second = null, object? Third = null, Action? Action = null,
    bool IsLevel = false, bool IsLackIngredient = false);
