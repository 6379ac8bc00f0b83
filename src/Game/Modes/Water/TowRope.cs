namespace LarderLane;

/// <summary>A rope from two hands to something far away.</summary>
static class TowRope
{
    public static LineRenderer Make()
    {
        const float width = 0.7f;
        Color berry = "C23B78";
        return new() { StartWidth = width, EndWidth = width, StartColor = berry, EndColor = berry };
    }

    /// <summary>
    /// Lays a line's points: the hands, then on from the right one. The rope is cut in "parts"; a line may have more points or fewer.
    /// </summary>
    /// <param name="line">The line.</param>
    /// <param name="points">How many it gets.</param>
    /// <param name="parts">How many there are from hand to end.</param>
    /// <param name="hands">Left and right.</param>
    /// <param name="far">The other end.</param>
    /// <param name="across">How the rope gets to the other end's side.</param>
    /// <param name="sag">How deep it hangs in its middle.</param>
    public static void Lay(LineRenderer line, int points, int parts, (Vector3 Left, Vector3 Right) hands, Vector3 far, Curve across, float sag)
    {
        line.Count = points;
        line[0] = hands.Left;
        line[1] = hands.Right;
        for (int i = 2; i < points; i++)
        {
            float at = i / (float)parts;
            var point = Maths.LerpUnclamped(hands.Right, far, at);
            point.X = Maths.LerpUnclamped(hands.Right.X, far.X, across.Evaluate(at));
            point.Y -= sag * 4 * at * MathF.Max(0, 1 - at);
            line[i] = point;
        }
    }
}
