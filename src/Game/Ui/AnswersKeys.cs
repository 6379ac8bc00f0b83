namespace LarderLane;

/// <summary>A button that keys press too, as long as nothing lies over it: the enter key and the space bar, or its own.</summary>
public sealed class AnswersKeys : Component
{
    static readonly Key[] usual = [Key.Enter, Key.Space];

    public Key[] Keys = usual;

    int _shownIn;

    protected override void OnEnable() => _shownIn = Time.Frame;

    protected override void Update()
    {
        if (_shownIn == Time.Frame) return;                         // the key has opened it
        var surface = World.Current.Interface;
        foreach (var key in Keys)
            if (Input.WentDown(key) && surface.Focus == null) surface.Tap(Object);
    }
}
