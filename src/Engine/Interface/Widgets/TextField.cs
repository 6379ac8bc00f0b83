/*
 * Takes typed text for one focused field at a time, the one the interface system holds as its
 * Focus. While focused, Update turns the frame's keys into edits, which go through the Value
 * setter, so limiting, redrawing and the Changed call happen in one place. Unfocus ends editing
 * and reports the text through EditEnded; Escape restores the text saved by Focus and leaves
 * without that report.
 */
namespace LarderLane.Engine;

/// <summary>A line of text that the player types.</summary>
public sealed class TextField : InterfacePart, IPointerClick
{
    const float BlinkSeconds = 0.5f;

    string _value = "", _before = "";
    int _caret;
    bool _isMarked;
    double _focusedAt;

    public string Value
    {
        get => _value;
        set
        {
            // Cleaned before comparing, so input that leaves the text as it was neither redraws
            // nor calls Changed.
            value = Text.Line(value ?? "", MaxLength > 0 ? MaxLength : int.MaxValue);
            if (_value == value) return;
            _value = value;
            _caret = Math.Min(_caret, value.Length);
            Show();
            Changed?.Invoke(value);
        }
    }

    /// <summary>Shows the typed text.</summary>
    public Text? Label { get; set; }

    /// <summary>Shown while the field is empty.</summary>
    public SceneObject? Hint { get; set; }

    /// <summary>0 for any length.</summary>
    public int MaxLength { get; set; }
    public bool ReadOnly { get; set; }
    public bool Interactable { get; set; } = true;
    public bool IsFocused => World.Current.Interface.Focus == this;

    /// <summary>Called after every change, also one made by code.</summary>
    public Action<string>? Changed { get; set; }

    /// <summary>Called when the player is done: with the enter key, or by tapping elsewhere. The escape key takes back what was typed.</summary>
    public Action<string>? EditEnded { get; set; }

    public void Focus()
    {
        if (ReadOnly || !Interactable || IsFocused) return;
        // The field that had focus ends its edit first, so its EditEnded runs before this one
        // takes over.
        World.Current.Interface.Focus?.Unfocus();
        World.Current.Interface.Focus = this;
        _before = _value;
        _caret = _value.Length;
        _focusedAt = Time.RealNow;
        Show();
    }

    /// <summary>Focuses and marks the whole text, so that typing replaces it.</summary>
    public void SelectAll()
    {
        Focus();
        // Focus may have refused, as for a read-only field; then nothing is marked.
        _isMarked = IsFocused && _value.Length > 0;
        ShowCaret();
    }

    public void Unfocus()
    {
        if (Leave()) EditEnded?.Invoke(_value);
    }

    bool Leave()
    {
        if (!IsFocused) return false;
        _isMarked = false;
        World.Current.Interface.Focus = null;
        Show();
        return true;
    }

    public void OnPointerClick(PointerEvent e) => Focus();

    protected internal override void OnEnable() => Show();

    protected internal override void OnDisable()
    {
        Unfocus();
        base.OnDisable();
    }

    protected internal override void Update()
    {
        if (!IsFocused) return;
        if (Input.Shortcut(Key.A)) SelectAll();
        bool erases = Input.Typed(Key.Backspace) || Input.Typed(Key.Delete);
        if (_isMarked && (erases || Input.Text.Length > 0))
        {
            // The key has done its work by emptying the marked text, so it must not erase again
            // below.
            _isMarked = erases = false;
            Value = "";
        }
        if (Input.Text.Length > 0) Type(Input.Text);
        if (erases) Remove(Input.Typed(Key.Backspace) ? _caret - 1 : _caret);
        if (Input.Typed(Key.Left)) MoveCaret(_caret - 1);
        if (Input.Typed(Key.Right)) MoveCaret(_caret + 1);
        if (Input.WentDown(Key.Home)) MoveCaret(0);
        if (Input.WentDown(Key.End)) MoveCaret(_value.Length);
        if (Input.WentDown(Key.Enter)) Unfocus();
        else if (Input.WentDown(Key.Escape))
        {
            Value = _before;
            Leave();
        }
        ShowCaret();
    }

    void Type(string text)
    {
        int before = _value.Length, caret = _caret;
        Value = _value.Insert(_caret, text);
        // Moves by what was really added: if the length limit lets in one of two typed characters,
        // the caret moves one place.
        MoveCaret(caret + _value.Length - before);
    }

    void Remove(int at)
    {
        if (at < 0 || at >= _value.Length) return;
        // a character outside the basic plane is two
        int count = 1;
        if (char.IsLowSurrogate(_value[at]) && at > 0) (at, count) = (at - 1, 2);
        else if (char.IsHighSurrogate(_value[at]) && at + 1 < _value.Length) count = 2;
        // Worked out before Value is set, because the setter may clamp the caret. Backspace at
        // caret 3 behind a pair at 1 and 2 gives at 1, count 2 and caret 1; Delete leaves the
        // caret where it is.
        int caret = _caret > at ? Math.Max(at, _caret - count) : _caret;
        Value = _value.Remove(at, count);
        MoveCaret(caret);
    }

    void MoveCaret(int to)
    {
        _isMarked = false;
        _caret = Math.Clamp(to, 0, _value.Length);
        // Restarts the blinking, so the caret shows at once after each move.
        _focusedAt = Time.RealNow;
    }

    void Show()
    {
        if (Label != null) (Label.ReadsMarks, Label.Value) = (false, _value);
        Hint?.SetActive(_value.Length == 0 && !(World.Exists && IsFocused));
        ShowCaret();
    }

    void ShowCaret()
    {
        if (Label == null || !World.Exists) return;
        Label.IsMarked = _isMarked;
        // Minus one means no caret. It shows for the first half of each second: at 1.2 seconds the
        // remainder 0.2 shows it, at 1.7 the remainder 0.7 hides it.
        Label.Caret = IsFocused && !_isMarked && (Time.RealNow - _focusedAt) % (BlinkSeconds * 2) < BlinkSeconds ? _caret : -1;
    }
}
