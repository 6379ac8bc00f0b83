namespace LarderLane;

/// <summary>How the rival runs. He steps it himself; it is never the state of the run.</summary>
public sealed class RacePlayerRunning : CharacterState
{
    const float StepDown = 2;

    public override IEnumerator Begin()
    {
        var player = Get<RacePlayer>()!;
        yield return null;
        player.lastGroundedY = player.Transform.Position.Y;
        player.characterController.Move(new(0, -StepDown, 0));
        GlobalInit.Log("RacePlayer:" + Time.Frame);
        while (true)
        {
            yield return null;
            player.ApplyGravity();
            player.MoveForward();
            player.CheckInAirJump();
        }
    }
}
