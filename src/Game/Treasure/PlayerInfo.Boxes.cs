namespace LarderLane;

/// <summary>
/// The four slots for boxes that were won. One box at a time unlocks, over six hours; <see cref="LastOpenCardDate"/> is its end.
/// </summary>
public sealed partial class PlayerInfo
{
    const int BoxSlots = 4, FirstBoxes = 4;
    const float HoursToUnlock = 6;

    static readonly Stored<int> boxType = new("BOXSTATETYPE"), firstBoxes = new("GetFirstBoxTimes"), resultBox = new("GameoverBoxType");

    /// <summary>One for each slot, made once: runs and the bottom bar ask for them all the time.</summary>
    static readonly Stored<int>[] boxState = [.. Enumerable.Range(0, BoxSlots).Select(static slot => new Stored<int>("BOXSTATE")[slot])];

    DateTime _lastOpenCardDate, _lastFirstOpenBoxDate;

    public int amountOfChestesOpened, amountOfSuperChestesOpened, amountOfMiniChestesOpened;
    public bool hasReceivedFirstMBKey, hasReceivedFirstSMBKey;

    /// <summary>When the box that is being unlocked will be ready (UTC).</summary>
    public DateTime LastOpenCardDate
    {
        get => EndOf(ref _lastOpenCardDate, HoursToUnlock);
        set
        {
            SetDate(ref _lastOpenCardDate, value);
            NoteGain();                                 // hours of waiting are worth something, too
        }
    }

    /// <summary>From when the free first box can be had (UTC).</summary>
    public DateTime LastFirstOpenBoxDate { get => EndOf(ref _lastFirstOpenBoxDate, CardOpenScreen.HoursBetweenFreeBoxes); set => SetDate(ref _lastFirstOpenBoxDate, value); }

    public void ResetLastOpenCardDate(float hours) => LastOpenCardDate = Time.UtcDate.AddHours(hours);
    public void ResetLastOpenCardDate_C(float hours) => LastOpenCardDate = LastOpenCardDate.AddHours(hours);
    public void ResetFirstOpenBoxDate(float hours) => LastFirstOpenBoxDate = Time.UtcDate.AddHours(hours);

    // ---- a slot's values

    public BoxOpenState GetBoxState(int slot) => (BoxOpenState)Math.Clamp(boxState[slot], 0, (int)BoxOpenState.Has_Card_Auto);
    public void SetBoxState(int slot, BoxOpenState state) => boxState[slot].Value = (int)state;

    /// <summary>0 for the normal box, 1 for the rare one.</summary>
    public int GetBoxType(int slot) => Math.Clamp(boxType[slot], 0, 1);
    public void SetBoxType(int slot, int type) => boxType[slot].Value = type;

    public int GetFirstBoxState(int slot) => firstBoxes[slot];
    public int GetFirstBoxTimes() => firstBoxes;
    public void SetFirstBoxTimes() => firstBoxes.Value = Math.Min(firstBoxes + 1, FirstBoxes);

    /// <summary>Marks whether the box in a slot is among the first that this player ever won.</summary>
    public void SetFirstBoxState(int slot)
    {
        firstBoxes[slot].Value = firstBoxes < FirstBoxes ? 1 : 0;
        SetFirstBoxTimes();
    }

    public int GameoverBoxType { get => resultBox; set => resultBox.Value = value >= BoxSlots ? 0 : value; }

    // ---- all slots together

    int FirstSlot(BoxOpenState state)
    {
        for (int slot = 0; slot < BoxSlots; slot++)
            if (GetBoxState(slot) == state) return slot;
        return -1;
    }

    public int GetBoxNum()
    {
        int count = 0;
        for (int slot = 0; slot < BoxSlots; slot++)
            if (GetBoxState(slot) != BoxOpenState.NO_Card) count++;
        return count;
    }

    public bool IsBoxFull() => GetBoxNum() == BoxSlots;
    public bool IsBoxEmpty() => GetBoxNum() == 0;
    public bool HasBox() => GetBoxNum() > 0;
    public bool IsBoxInCD() => FirstSlot(BoxOpenState.Has_Card_CD) >= 0;
    public bool HasLockBox() => FirstSlot(BoxOpenState.Has_Card_Unlock) >= 0;
    public bool HasBoxAuto() => FirstSlot(BoxOpenState.Has_Card_Auto) >= 0;
    public bool HasBoxIsCD() => IsBoxInCD() && LastOpenCardDate > Time.UtcDate;
    public bool HasBoxOpen() => FirstSlot(BoxOpenState.Has_Card_Open) >= 0 || IsBoxInCD() && LastOpenCardDate < Time.UtcDate;

    public void AddBox(int type)
    {
        int slot = FirstSlot(BoxOpenState.NO_Card);
        if (slot < 0) return;
        SetBoxType(slot, type);
        SetBoxState(slot, BoxOpenState.Has_Card_Unlock);
        SetFirstBoxState(slot);
        NoteGain();
    }

    public void ClearAutoBox()
    {
        while (FirstSlot(BoxOpenState.Has_Card_Auto) is >= 0 and var slot) SetBoxState(slot, BoxOpenState.Has_Card_Unlock);
    }

    /// <summary>The next queued box goes on from where the one before it ended.</summary>
    public void CheckAutoBoxOpenOrCD()
    {
        int slot = FirstSlot(BoxOpenState.Has_Card_Auto);
        if (slot < 0) return;
        SetBoxState(slot, BoxOpenState.Has_Card_CD);
        ResetLastOpenCardDate_C(HoursToUnlock);
        CardOpenScreen.instance?.InitAllCardItem();
    }

    /// <summary>Opens the box whose time has come and starts the next. The bottom bar asks for this all the time.</summary>
    public void CheckVipOpenBoxAuto()
    {
        while (FirstSlot(BoxOpenState.Has_Card_CD) is >= 0 and var slot)
        {
            if (LastOpenCardDate > Time.UtcDate) return;
            SetBoxState(slot, BoxOpenState.Has_Card_Open);
            CardOpenScreen.instance?.InitAllCardItem();
            CheckAutoBoxOpenOrCD();
        }
        int next = FirstSlot(BoxOpenState.Has_Card_Auto);
        if (next < 0) return;
        SetBoxState(next, BoxOpenState.Has_Card_CD);
        ResetLastOpenCardDate(HoursToUnlock);
        CardOpenScreen.instance?.InitAllCardItem();
    }

    /// <summary>Moves the boxes together after one has left. A box that waits behind the one that unlocks is queued.</summary>
    public void SortAllBox()
    {
        var boxes = new List<(BoxOpenState State, int Type)>();
        for (int slot = 0; slot < BoxSlots; slot++)
        {
            if (GetBoxState(slot) != BoxOpenState.NO_Card) boxes.Add((GetBoxState(slot), GetBoxType(slot)));
            SetBoxState(slot, BoxOpenState.NO_Card);
        }
        for (int slot = 0; slot < boxes.Count; slot++)
        {
            var (state, type) = boxes[slot];
            if (slot == 1 && boxes[0].State == BoxOpenState.Has_Card_CD && state == BoxOpenState.Has_Card_Unlock) state = BoxOpenState.Has_Card_Auto;
            SetBoxState(slot, state);
            SetBoxType(slot, type);
        }
    }
}
