namespace LarderLane;

/// <summary>The rope of the shark tow sinks after a crash, while the offer to go on is on its way.</summary>
readonly struct RescueRope
{
    const int Points = 30;
    const float SinkDepth = 5, SecondsToSink = 1;

    readonly SharkRun _shark;
    readonly Vector3 _left, _right;

    public RescueRope(CharacterModel? model, SharkRun shark)
    {
        _shark = shark;
        _left = model?.sharkLine_L?.Position ?? default;
        _right = model?.sharkLine_R?.Position ?? default;
    }

    public void Draw(float seconds)
    {
        if (!_shark.canReplaceRope || _shark.sharkLineRenderer is not { } line) return;
        var sunk = new Vector3(0, -SinkDepth * Maths.Clamp01(seconds / SecondsToSink), 0);
        _shark.LayRope(Points, _left + sunk, _right + sunk);
        line.Enabled = true;
    }
}
