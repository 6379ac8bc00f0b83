namespace LarderLane;

/// <summary>The button of a screen that the enter key or the space bar presses, as long as nothing lies over it.</summary>
public sealed class AnswersEnter : Component
{
    protected override void Update()
    {
        if (!Input.WentDown(Key.Enter) && !Input.WentDown(Key.Space)) return;
        var surface = World.Current.Interface;
        if (surface.Focus == null) surface.Tap(Object);
    }
}
