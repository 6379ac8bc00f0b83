namespace LarderLane;

/// <summary>
/// The player's row climbs to its new place on the first board. It comes from below, and whoever it passes has to make room. Meanwhile the
/// list waits behind it, scrolled to the same rows.
/// </summary>
public sealed class LeaderboardAniamtionItemctl : Component
{
    const float Pause = 0.45f, SecondsOfClimb = 1.15f, SecondsOfLanding = 0.34f, Lift = 0.07f, Jolt = 12;

    public LeaderboardPopup boardPopup = null!;
    public LoopList loopNoramlList = null!;

    /// <summary>From top to bottom; the last one is the player's.</summary>
    public List<LeaderboardItem_Animation> animationlist = [];

    /// <summary>The place that is climbed to, and its cell.</summary>
    public int getRackidx = 3, objRank = 3;

    /// <summary>How many rows stand above the player, where the list allows it.</summary>
    public int offsetNum = 3;

    public InterfaceParticles Sparks = null!;

    int _formerPlace;

    LeaderboardItem_Animation Own => animationlist[^1];
    float RowStep => Own.Height + loopNoramlList.Spacing;

    public void Play(int formerPlace, int place)
    {
        _formerPlace = formerPlace;
        ShowPopup(true, place);
    }

    public void ShowPopup(bool movedUp, int rank)
    {
        getRackidx = rank;
        objRank = boardPopup.Prizes.CellOf(rank);
        loopNoramlList.Refill(Math.Max(0, objRank - offsetNum));
        Object.Active = true;
        Lay(movedUp);
        ShowList(false);
        StartRoutine(Climb());
    }

    /// <summary>Whoever leaves in the middle finds the list when he comes back.</summary>
    protected override void OnDisable()
    {
        ShowList(true);
        Object.Active = false;
    }

    void ShowList(bool shown) => loopNoramlList.Get<CanvasGroup>()!.Alpha = shown ? 1 : 0;

    /// <summary>Gives each row its cell and its way. Those below the player's new place begin where he doesn't need room yet.</summary>
    void Lay(bool movedUp)
    {
        int cell = loopNoramlList.FirstRow;
        var first = (RectTransform)loopNoramlList.CellOf(cell)!.Transform;
        float top = loopNoramlList.Transform.ToLocal(first.ToWorld(new(0, first.Rect.Y + first.Rect.Height, 0))).Y;
        for (int i = 0; i < animationlist.Count; cell++)
        {
            var row = cell == objRank ? Own : animationlist[i];
            if (row == Own && cell != objRank) break;
            row.Object.Active = cell < loopNoramlList.Count;
            row.idx = cell;
            if (row.Object.Active) row.FreshItem();
            row.endposy = top;
            row.startposy = row == Own ? movedUp ? -loopNoramlList.Rect.Height / 2 - RowStep : loopNoramlList.Rect.Height / 2 + row.Height
                : cell > objRank ? top + RowStep : top;
            row.Top = row.startposy;
            top -= row.Height + loopNoramlList.Spacing;
            if (row != Own) i++;
        }
    }

    IEnumerator Climb()
    {
        Own.ShowPlace(_formerPlace);
        MakeRoom(Own.startposy);
        yield return Wait.RealSeconds(Pause);
        int passed = 0;
        for (float time = 0; time < SecondsOfClimb; time += Time.UnscaledDelta)
        {
            float share = Easing.Smooth(time / SecondsOfClimb), top = Maths.Lerp(Own.startposy, Own.endposy, share);
            Own.Top = top;
            Own.Object.LocalScale = new(1 + Lift * Math.Min(1, time * 6), 1 + Lift * Math.Min(1, time * 6), 1);
            Own.ShowPlace((int)MathF.Round(Maths.Lerp(_formerPlace, getRackidx, share)));
            int before = passed;
            passed = MakeRoom(top);
            if (passed > before) XAudioPlayer.Instance.playSound("sfx_ui_peg");
            yield return null;
        }
        Own.ShowPlace(getRackidx);
        Sparks.Object.LocalPosition = new(0, Own.endposy - Own.Height / 2, 0);
        Sparks.Play();
        XAudioPlayer.Instance.playSound("sfx_ui_stamp");
        // it sets down with its whole weight, and the others feel it
        for (float time = 0; time < SecondsOfLanding; time += Time.UnscaledDelta)
        {
            float share = time / SecondsOfLanding, scale = 1 + Lift * (1 - Easing.OutBack(share));
            Own.Object.LocalScale = new(scale, scale, 1);
            float jolt = Jolt * MathF.Sin(share * MathF.PI) * (1 - share);
            foreach (var row in animationlist)
                if (row != Own) row.Top = row.endposy + (row.idx < objRank ? jolt : -jolt) / Math.Max(1, Math.Abs(row.idx - objRank));
            Own.Top = Own.endposy;
            yield return null;
        }
        Own.Object.LocalScale = Vector3.One;
        Object.Active = false;
    }

    /// <summary>Whoever the player passes moves down a place. Answers how many that are.</summary>
    int MakeRoom(float top)
    {
        int passed = 0;
        foreach (var row in animationlist)
        {
            if (row.idx <= objRank || !row.Object.Active) continue;
            float way = Maths.Clamp01((top - row.endposy) / RowStep);
            bool isPassed = way > 0.5f;
            row.Top = Maths.Lerp(row.startposy, row.endposy, Easing.Smooth(way));
            if (!row.hasKey) row.ShowPlace(boardPopup.Prizes.PlaceAt(row.idx) - (isPassed ? 0 : 1));
            if (isPassed) passed++;
        }
        return passed;
    }
}
