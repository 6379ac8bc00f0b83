/*
 * Runs each active power-up as a routine, advanced by hand one step per Update. Add starts the
 * routine, Update drops it when it has no more steps, and pausing merely skips its steps. Stop and
 * StopWithNoEnding only leave a flag on the attachment, whereas Reset empties the list at once.
 */
namespace LarderLane;

/// <summary>The power-ups that ride on the runner now.</summary>
public sealed class CharacterAttachmentCollection
{
    public readonly List<ICharacterAttachment> modifiers = [];
    readonly List<ICharacterAttachment> deadModifiers = [];

    public Helmet Helmet => Helmet.Instance;
    public SuperShoes SuperShoes => SuperShoes.Instance;
    public CoinMagnet CoinMagnet => CoinMagnet.Instance;
    public DoubleScoreMultiplier DoubleScoreMultiplier => DoubleScoreMultiplier.Instance;
    public DoubleCoins DoubleCoins => DoubleCoins.Instance;
    public MineCar MineCar => MineCar.Instance;

    /// <summary>Starts a power-up, or starts it again.</summary>
    public void Add(ICharacterAttachment attachment)
    {
        // Resetting instead of adding keeps an attachment from being listed, and so stepped,
        // twice; the old routine is replaced below either way.
        if (IsActive(attachment)) attachment.Reset();
        else modifiers.Add(attachment);
        attachment.Current = attachment.Begain();
    }

    public bool IsActive(ICharacterAttachment attachment) => modifiers.Contains(attachment);

    /// <summary>One step of each that is not paused; those that have ended leave.</summary>
    public void Update()
    {
        if (modifiers.Count == 0) return;
        deadModifiers.Clear();
        // The count is taken beforehand, so a power-up added during a step waits for the next
        // Update. Ended ones are removed after the loop, as removal inside it would shift the
        // indexes.
        for (int i = 0, count = modifiers.Count; i < count; i++)
            if (modifiers[i] is { Paused: false } attachment && !Step(attachment)) deadModifiers.Add(attachment);
        foreach (var dead in deadModifiers) modifiers.Remove(dead);
    }

    static bool Step(ICharacterAttachment attachment)
    {
        // A missing routine counts as ended, and one that throws is reported and dropped without
        // holding up the others.
        try { return attachment.Current?.MoveNext() == true; }
        catch (Exception exception)
        {
            World.Current.Report(exception, null);
            return false;
        }
    }

    public void PauseInFlypackMode()
    {
        foreach (var attachment in modifiers)
            if (attachment.ShouldPauseInFlypack) attachment.Pause();
    }

    public void Pause()
    {
        foreach (var attachment in modifiers) attachment.Pause();
    }

    public void Resume()
    {
        foreach (var attachment in modifiers) attachment.Resume();
    }

    public void Stop() => EndAll(StopFlag.STOP);
    public void StopWithNoEnding() => EndAll(StopFlag.STOP_NO_ENDING);

    void EndAll(StopFlag how)
    {
        // The attachment stays listed until its routine finishes in Update, which a paused one
        // can't do before it is resumed.
        foreach (var attachment in modifiers) attachment.Stop = how;
    }

    public void Reset()
    {
        foreach (var attachment in modifiers) attachment.Reset();
        modifiers.Clear();
    }
}
