using System.Globalization;
using System.Numerics;

namespace LarderLane.Engine;

/// <summary>
/// Writing in its rectangle: it wraps there and shrinks until it fits. Spans take a colour with
/// <c>&lt;color=#RRGGBB&gt;...&lt;/color&gt;</c>, and <c>&lt;icon=name&gt;</c> stands for a sprite.
/// </summary>
public sealed partial class Text : Graphic
{
    /// <summary>How far it may shrink to fit its rectangle, as a share of its size.</summary>
    const float SmallestSize = 0.4f;

    string? _value = "";
    TextStyle _style = standard;
    Align _alignX = Align.Center, _alignY = Align.Center;
    bool _wraps = true, _readsMarks = true;
    string? _language;
    char[]? _characters;                // instead of the value, while they change all the time
    int _length;

    [NotCopied] TextLayout? _layout;
    Vector2 _laidOutFor;
    int _languageVersion;
    bool _isCurrent;

    static readonly TextStyle standard = new();
    static readonly NumberFormatInfo amounts = new() { NumberGroupSeparator = "\u00A0", NumberDecimalDigits = 0 };

    public Text() => TakesTaps = false;

    public string Value
    {
        get => _value ??= new string(_characters!, 0, _length);
        set
        {
            if (_value == value) return;
            _value = value ?? "";
            Redo();
        }
    }

    /// <summary>Off: marks are shown as they stand, as in what players typed.</summary>
    public bool ReadsMarks { get => _readsMarks; set { _readsMarks = value; Redo(); } }

    /// <summary>The look. <see cref="Graphic.Color"/> tints all of it, spans included.</summary>
    public TextStyle Style { get => _style; set { if (_style != value) { _style = value; Redo(); } } }

    /// <summary>Shorthand for the same style in another size.</summary>
    public float Size { get => _style.Size; set => Style = _style with { Size = value }; }

    public Align AlignX { get => _alignX; set { _alignX = value; Redo(); } }
    public Align AlignY { get => _alignY; set { _alignY = value; Redo(); } }

    /// <summary>On: its start is on the left in every language, as that of a name beside a portrait.</summary>
    public bool KeepsSide { get; init; }

    /// <summary>Off: all in one line.</summary>
    public bool Wraps { get => _wraps; set { _wraps = value; Redo(); } }

    /// <summary>The language, when it is not that of the interface: it decides how some characters look.</summary>
    public string? Language { get => _language; set { _language = value; Redo(); } }

    /// <summary>Shows a number that may change every frame: nothing is allocated for it.</summary>
    /// <param name="digits">Zeros are put in front up to this many digits.</param>
    public void SetNumber(long number, string before = "", string after = "", int digits = 0)
    {
        Span<char> text = stackalloc char[64 + before.Length + after.Length];
        before.CopyTo(text);
        Span<char> format = ['D', (char)('0' + digits / 10), (char)('0' + digits % 10)];
        number.TryFormat(text[before.Length..], out int written, digits > 0 ? format : FormatOf(number), amounts);
        after.CopyTo(text[(before.Length + written)..]);
        SetCharacters(text[..(before.Length + written + after.Length)]);
    }

    /// <summary>
    /// An amount as it is written everywhere. From 10 000 on a space parts the thousands: no language takes that for a decimal point.
    /// </summary>
    public static string Write(long number) => number.ToString(FormatOf(number), amounts);

    static string FormatOf(long number) => Math.Abs(number) < 10000 ? "D" : "N";

    /// <summary>The beginning of somebody's words, in one line and with no character cut in half.</summary>
    public static string Line(string words, int longest)
    {
        if (words.AsSpan().ContainsAnyInRange('\0', '\x1F')) words = string.Concat(words.Where(static c => c >= ' '));
        return words.Length <= longest ? words : words[..(char.IsHighSurrogate(words[longest - 1]) ? longest - 1 : longest)];
    }

    /// <summary>Shows characters that may change every frame, such as a clock. They are not searched for spans.</summary>
    public void SetCharacters(ReadOnlySpan<char> characters)
    {
        if (_value == null ? characters.SequenceEqual(_characters.AsSpan(0, _length)) : characters.SequenceEqual(_value)) return;
        if (_characters == null || _characters.Length < characters.Length) _characters = new char[Math.Max(16, characters.Length * 2)];
        characters.CopyTo(_characters);
        _length = characters.Length;
        _value = null;
        Redo();
    }

    /// <summary>The size of the writing when its lines may have the given width, 0 for one long line.</summary>
    public Vector2 Measure(float width = 0)
    {
        var setter = World.Current.Interface.Typesetter;
        if (_value == null && setter.MeasurePlain(_characters.AsSpan(0, _length), _style) is { X: >= 0 } plain) return plain;
        return setter.Measure(Shape(World.Current.Interface), _style, _wraps ? width : 0);
    }

    ShapedText Shape(InterfaceSystem system) => system.Typesetter.Shape(Value, _language ?? system.Language, _style.Light, _readsMarks);

    /// <summary>The number of lines and the text size with which it fits.</summary>
    public (int Lines, float Size) Fitted => (Layout.Lines, Layout.Size);

    /// <summary>
    /// The place of the writing itself, in the same terms as its rectangle. It reaches beyond that when the text doesn't fit even as
    /// small as it may become.
    /// </summary>
    public Rect Written
    {
        get
        {
            var layout = Layout;
            var area = Rect.Rect;
            float height = layout.Lines > 1 ? layout.Height : layout.Size;
            var alignX = KeepsSide ? _alignX : Towards(layout.Source);
            return new(area.X + Start(alignX, area.Width - layout.Width), area.Y + area.Height - height - Start(_alignY, area.Height - height),
                layout.Width, height);
        }
    }

    /// <summary>Writing from the right begins at the other side.</summary>
    Align Towards(ShapedText? text) => text is { RightToLeft: true } ? Align.End - (int)_alignX : _alignX;

    static float Start(Align align, float room) => align switch { Align.Start => 0, Align.Center => room / 2, _ => room };

    void Redo()
    {
        _isCurrent = false;
        InterfaceSystem.MarkChanged();
    }

    internal TextLayout Layout
    {
        get
        {
            var system = World.Current.Interface;
            var box = Rect.Size;
            if (_layout != null && _isCurrent && _laidOutFor == box && _languageVersion == system.LanguageVersion) return _layout;
            (_laidOutFor, _languageVersion, _isCurrent) = (box, system.LanguageVersion, true);
            _layout ??= new TextLayout();
            if (_value == null && system.Typesetter.SetPlain(_layout, _characters.AsSpan(0, _length), _style, box, _alignX, _alignY, SmallestSize)) return _layout;
            var shape = Shape(system);
            system.Typesetter.Set(_layout, shape, _style, box, KeepsSide ? Towards(shape) : _alignX, _alignY, _wraps, SmallestSize);
            return _layout;
        }
    }
}
