namespace LarderLane;

/// <summary>Knocked aside by a puffer fish. The shark swims on, and so does the rope.</summary>
public sealed class PufferFishHit : Ride<PufferFishHit>
{
    const int RopePoints = 30;
    const float Surface = -10;

    public Vector3 hitToPostions;

    /// <summary>Seconds of the way aside.</summary>
    public float alltime;

    public override bool PauseActiveModifiers => false;
    protected override bool IgnoresSwipes => true;

    public void SetAllHitPostion(Transform to, HitDirection direction) => hitToPostions = to.Position;
    public void SetHitMovingAllTime(float seconds) => alltime = seconds;

    public override IEnumerator Begin()
    {
        AudioPlayer.Instance?.PlaySound("puffer_puff", true);
        var start = character.Transform.Position;
        character.PufferHitChnageTrack(start.X <= hitToPostions.X ? OnChangeTrackDirection.Right : OnChangeTrackDirection.Left);
        for (float factor = 0; factor < alltime;)
        {
            factor += Time.Delta;
            game.LayTrackChunks();
            game.UpdateMeters();
            game.HandleControls();
            character.ApplyGravity();
            character.MoveForward();
            float way = factor / alltime;
            var place = Maths.Lerp(start, hitToPostions, way) with { Y = character.Transform.Position.Y };
            character.Transform.Position = place;
            (character.x, character.z) = (place.X + Track.LaneWidth, place.Z);
            characterCamera.UpdatePosition(place, Quaternion.Identity, Time.Delta, false);
            DrawRope();
            yield return null;
        }
        character.ResetCharPosByX();
        game.PickUpShark();
    }

    static void DrawRope()
    {
        var tow = game.sharkRun;
        if (!tow.canReplaceRope || tow.sharkTransform is not { } shark) return;
        shark.Position = new(0, Surface, character.z + tow.MaxSharkCharDistance);
        tow.LayRope(RopePoints);
        if (tow.sharkLineRenderer is { } line) line.Enabled = true;
    }
}
