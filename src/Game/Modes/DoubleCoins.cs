/*
 * Holds PlayerInfo.hasDoubleCoins up between Begin and End, counts each start and sends a message
 * at both ends.
 */
namespace LarderLane;

/// <summary>Every coin counts twice.</summary>
public sealed class DoubleCoins : TimedAttachment<DoubleCoins>
{
    protected override PowerUpKind Kind => PowerUpKind.DoubleCoins;

    public override void Reset()
    {
        base.Reset();
        // Cleared here as well, so that it is off after a reset whether or not End has run.
        PlayerInfo.Instance.hasDoubleCoins = false;
    }

    protected override void Begin()
    {
        Game.gamedoubleCoinTimes++;
        PlayerInfo.Instance.hasDoubleCoins = true;
        MsgFacade.sendTrackObjMsg(MsgType.DoubleCoinStart);
    }

    protected override void End()
    {
        PlayerInfo.Instance.hasDoubleCoins = false;
        MsgFacade.sendTrackObjMsg(MsgType.DoubleCoinEnd);
    }
}
