using System.Numerics;

namespace LarderLane.Engine;

/// <summary>
/// Writing in its rectangle: it wraps there and shrinks until it fits. Spans take a colour with
/// <c>&lt;color=#RRGGBB&gt;...&lt;/color&gt;</c>, and <c>&lt;icon=name&gt;</c> stands for a sprite.
/// </summary>
public sealed class Text : Graphic
{
    string _value = "";
    TextStyle _style = new();

    public Text() => TakesTaps = false;

    public string Value { get => _value; set => Change(ref _value, value ?? ""); }

    /// <summary>The look. <see cref="Graphic.Color"/> tints all of it, spans included.</summary>
    public TextStyle Style { get => _style; set => Change(ref _style, value); }

    /// <summary>Shorthand for a style of another size.</summary>
    public float Size { get => _style.Size; set => Style = _style with { Size = value }; }

    public Align AlignX { get; set; } = Align.Center;
    public Align AlignY { get; set; } = Align.Center;

    /// <summary>Off: all in one line, however long.</summary>
    public bool Wraps { get; set; } = true;

    /// <summary>How far it may shrink to fit its rectangle, as a share of its size; 1 never shrinks.</summary>
    public float SmallestSize { get; set; } = 0.4f;

    /// <summary>The language, when it is not that of the game: it decides how some characters look.</summary>
    public string? Language { get; set; }

    /// <summary>Shows a number that may change every frame: nothing is allocated for it.</summary>
    /// <param name="digits">Zeros are put in front up to this many digits.</param>
    /// <param name="grouped">Separates the thousands.</param>
    public void SetNumber(long number, string before = "", string after = "", int digits = 0, bool grouped = false) { }

    /// <summary>Shows characters that may change every frame, such as a clock. They are not searched for spans.</summary>
    public void SetCharacters(ReadOnlySpan<char> characters) { }

    /// <summary>The size of the writing in a rectangle of the given width, 0 for one long line.</summary>
    public Vector2 Measure(float width = 0) => default;
}
