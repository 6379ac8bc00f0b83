namespace LarderLane;

/// <summary>A button that keys press too, as long as nothing lies over it: the enter key and the space bar, or its own.</summary>
public sealed class AnswersKeys : Component
{
    static readonly Key[] usual = [Key.Enter, Key.Space];

    public Key[] Keys = usual;

    int _shownIn;
    bool _wasTyping;

    protected override void OnEnable() => _shownIn = Time.Frame;

    protected override void Update()
    {
        var surface = World.Current.Interface;
        bool wasTyping = _wasTyping;
        _wasTyping = surface.Focus != null;
        if (_wasTyping || wasTyping || _shownIn == Time.Frame) return;          // the key belongs to a text, or has opened this
        foreach (var key in Keys)
            if (Input.WentDown(key)) surface.Tap(Object);
    }
}
