namespace LarderLane;

/// <summary>Which helmets there are for the player, and which one he sees.</summary>
public sealed class HelmetManager
{
    public static HelmetManager Instance => field ??= new();

    static readonly Stored<int> displayed = new("DisplayedHelmet");

    public Helmets.HelmType currentlyDisplayedHelmet { get => (Helmets.HelmType)displayed.Value; set => displayed.Value = (int)value; }
    public event Action<Helmets.HelmType>? OnDisplayedHelmetChange;

    public Helmets.HelmType CurrentlyDisplayedHelmet => currentlyDisplayedHelmet;

    /// <summary>The design for the run: the one seen last, if it is the player's.</summary>
    public Helmets.Helm Worn => Helmets.helmData.ContainsKey(currentlyDisplayedHelmet) && isHelmetUnlocked(currentlyDisplayedHelmet)
        ? Helmets.helmData[currentlyDisplayedHelmet] : Helmets.helmData[Helmets.HelmType.normal];

    public bool isHelmetUnlocked(Helmets.HelmType helmet) =>
        Helmets.helmData[helmet].unlockType == Helmets.UnlockType.alwaysUnlocked || PlayerInfo.Instance.IsHelmetUnlocked(helmet);

    public bool isHelmActive(Helmets.HelmType helmet) => Helmets.helmData[helmet].unlockType != Helmets.UnlockType.hiddenUntillUnlocked;

    public void ChangedDisplayedHelmet(Helmets.HelmType helmet)
    {
        currentlyDisplayedHelmet = helmet;
        OnDisplayedHelmetChange?.Invoke(helmet);
    }
}
