/*
 * Shows the helmet designs with a turning preview of the worn one. Tap wears an unlocked design
 * and passes a locked one to its own button logic. OnHelmUnlocked is bound to Wear, so a newly
 * unlocked helmet is put on at once, and Refresh then redraws list and preview from the manager.
 */
namespace LarderLane;

/// <summary>All designs of the helmet, of which one is worn, and more helmets to take along.</summary>
public sealed partial class HelmetPopup : UIBaseScreen
{
    readonly List<HelmetSelectButton> _designs = [];

    /// <summary>The worn one, all around.</summary>
    PropView _preview = null!;
    LanguageLocal _name = null!;

    static HelmetManager Manager => HelmetManager.Instance;

    protected override void Awake()
    {
        // Needed before the first Refresh, as UpdateSelectState ignores a design that isn't
        // initialised.
        foreach (var design in _designs) design.InitButton();
        _preview.Stand.With(new AutoRotate { angularSpeed = 40, ignoreTimeScale = true });
    }

    /// <summary>
    /// Bound only while enabled, so a hidden popup doesn't change the helmet.
    /// </summary>
    protected override void OnEnable() => PlayerInfo.Instance.OnHelmUnlocked += Wear;
    protected override void OnDisable() => PlayerInfo.Instance.OnHelmUnlocked -= Wear;

    public override void Show()
    {
        base.Show();
        Refresh();
    }

    void Tap(HelmetSelectButton design)
    {
        if (design.helmunlocked) Wear(design.currentHelmtype);
        else design.OnClick();
    }

    void Wear(Helmets.HelmType helmet)
    {
        Manager.ChangedDisplayedHelmet(helmet);
        Refresh();
    }

    void Refresh()
    {
        foreach (var design in _designs)
        {
            // Sets currentHelm, which the next line compares with the worn one.
            design.UpdateSelectState(design.currentHelmtype);
            bool isWorn = design.currentHelm == Manager.Worn;
            design.worn?.SetActive(isWorn);
            if (!isWorn) continue;
            // UpdateSelectState has just switched this on for an unlocked design; the worn one
            // shows its mark instead.
            design.select?.SetActive(false);
            _name.ReplaceText("Helmet_" + design.currentHelmtype, "");
        }
        _preview.Model = Manager.Worn.helmModelName;
        // Measured after the model is set. A model reaching down to -0.2 is lifted by 0.2.
        float low = _preview.Thing!.Get<SkinnedRenderer>()!.Model!.Bounds.Min.Y;
        _preview.Thing.LocalPosition = new(0, -low, 0);             // made for a head, it lies on the ground here
    }
}
