namespace LarderLane;

/// <summary>A popup with a wheel that spins for a video. Nobody leaves it while the wheel still turns.</summary>
public abstract class WheelPopup : UIBaseScreen
{
    public LuckyTurntable luck = null!;
    public Button CloseBtn = null!;

    /// <summary>The segments' chances, in their order.</summary>
    public abstract List<Card> Entries { get; }

    /// <summary>The wheel will stop on an entry. Nobody loses it by closing the game meanwhile.</summary>
    public virtual void OnDrawn(Card won) { }

    /// <summary>The wheel rests on an entry.</summary>
    public abstract void OnFinish(Card won);

    public void OnClose() => OnBack();

    public override void OnBack()
    {
        if (luck.CurState == LuckyTurntable.State.None) UIScreenController.Instance?.ClosePopup();
    }
}
