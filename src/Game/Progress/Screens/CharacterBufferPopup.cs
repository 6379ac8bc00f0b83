namespace LarderLane;

/// <summary>Lays the card of whoever is on the stage in front of him.</summary>
public sealed partial class CharacterBufferPopup : UIBaseScreen
{
    public static CharacterBufferPopup? instance { get; private set; }

    public CharacterUpgradeCardInfo characterUpgradeCardInfo = null!;

    protected override void Awake() => instance ??= this;

    public override void GainFocus()
    {
        base.GainFocus();
        CharacterScreen.instance?.UpdateCharacterState();
        characterUpgradeCardInfo.RefreshBySelectCharacter();
    }

    public override void LooseFocus()
    {
        UIModelController.Instance?.ClearModels();
        base.LooseFocus();
    }

    public override void Hide()
    {
        characterUpgradeCardInfo.PutAway();
        base.Hide();
    }

    public override void OnBack() => characterUpgradeCardInfo.OnClickClose();
    public void OnCardInfoPanelSelectCharacter() { }
}
