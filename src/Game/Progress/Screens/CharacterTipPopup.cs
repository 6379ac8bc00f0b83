namespace LarderLane;

/// <summary>Celebrates a character or skin that has just been unlocked, and chooses it for the next run.</summary>
public sealed partial class CharacterTipPopup : UIBaseScreen, IPointerDown
{
    const float SecondsToConfetti = 1.5f;

    public static CharacterTipPopup? instance { get; private set; }

    public Text CharacterText = null!;
    public List<InterfaceParticles> ParticleList = [];

    LanguageLocal _title = null!;

    protected override void Awake() => instance ??= this;

    public void ShowUnlockCharacter(CharacterType character, int skin)
    {
        UIModelController.Instance?.ShowUnLockChar(character, skin, UITypeName.CharacterTipPopup);
        Unlocking.WriteTitle(_title, skin);
        SetCurrentCharacterNickName(character, skin);
        CharacterScreenManager.Instance.SelectCharacter(character, skin);
        StartRoutine(DelayInvoke.start(() => ParticleList.ForEach(static particles => particles.Play()), SecondsToConfetti));
    }

    public void SetCurrentCharacterNickName(CharacterType character, int skin) =>
        CharacterText.Value = GlobalData.Instance.GetNickName(character, skin) ?? CharacterText.Value;

    public void OnPointerDown(PointerEvent e) => OnBack();

    public override void Hide()
    {
        base.Hide();
        UIModelController.Instance?.SeeOffUnLockChar();
        string? screen = UIScreenController.Instance?.TopScreenName;
        if (screen != nameof(UITypeName.CharacterScreen)) UIModelController.Instance?.SetCharacterscreenChar(false);
        if (screen == nameof(UITypeName.MapPopUI)) MainButtomButtonCtrl.instance?.OnClickButtonByIndexNow(MainButtomButtonCtrl.Menu);
    }
}
