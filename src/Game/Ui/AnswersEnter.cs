namespace LarderLane;

/// <summary>The button of a screen that the enter key or the space bar presses, as long as nothing lies over it.</summary>
public sealed class AnswersEnter : Component
{
    int _shownIn;

    protected override void OnEnable() => _shownIn = Time.Frame;

    protected override void Update()
    {
        if (_shownIn == Time.Frame) return;                         // the key has opened it
        if (!Input.WentDown(Key.Enter) && !Input.WentDown(Key.Space)) return;
        var surface = World.Current.Interface;
        if (surface.Focus == null) surface.Tap(Object);
    }
}
