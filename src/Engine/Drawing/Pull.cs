namespace LarderLane.Engine;

/// <summary>Which four joints move a vertex of a skin, and how much each does; a byte for each, and the shares add up to 255.</summary>
public struct Pull
{
    public uint Joints, Shares;
}
