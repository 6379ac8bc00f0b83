namespace LarderLane.Engine;

/// <summary>A line of text that the player types.</summary>
public sealed class TextField : Component
{
    public string Value { get; set; } = "";

    /// <summary>Shows the typed text.</summary>
    public Text? Label { get; set; }

    /// <summary>Shown while the field is empty.</summary>
    public Text? Hint { get; set; }
    public int MaxLength { get; set; }
    public bool DigitsOnly { get; set; }
    public bool ReadOnly { get; set; }
    public bool Interactable { get; set; } = true;
    public bool IsFocused { get; private set; }

    /// <summary>Called after every change, also one made by code.</summary>
    public Action<string>? Changed { get; set; }

    /// <summary>Called when the player is done: with the enter key or by tapping elsewhere.</summary>
    public Action<string>? EditEnded { get; set; }

    public void Focus() => IsFocused = !ReadOnly;
    public void Unfocus() => IsFocused = false;
}
