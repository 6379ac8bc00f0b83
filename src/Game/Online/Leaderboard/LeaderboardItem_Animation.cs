namespace LarderLane;

/// <summary>A row that moves while the player climbs. It shows what the first board's list shows in the same cell.</summary>
public sealed class LeaderboardItem_Animation : LeaderboardItem
{
    /// <summary>The cell of the first board.</summary>
    public int idx;

    /// <summary>It shows prizes, not a player.</summary>
    public bool hasKey;

    /// <summary>Heights of its upper edge, in the parent's units.</summary>
    public float startposy, endposy;

    public float Height => ((RectTransform)Transform).Height;

    /// <summary>Where its upper edge is now.</summary>
    public float Top { set => Object.LocalPosition = new(0, value - Height / 2, 0); }

    public void FreshItem()
    {
        hasKey = boardPopup.Prizes.HeaderAt(idx) > 0;
        itemIdx = idx;
        Fill(idx);
    }
}
