namespace LarderLane;

/// <summary>Celebrates a character or skin that has just been unlocked, and chooses it for the next run; or cards that lead to one.</summary>
public sealed partial class CharacterTipPopup : UIBaseScreen, IPointerDown
{
    const float SecondsToConfetti = 1.5f, SecondsToTurn = 0.9f;

    public static CharacterTipPopup? instance { get; private set; }

    public Text CharacterText = null!;
    public List<InterfaceParticles> ParticleList = [];

    LanguageLocal _title = null!, _reason = null!;
    SolidCard _card = null!;

    protected override void Awake() => instance ??= this;

    public void ShowUnlockCharacter(CharacterType character, int skin, string reason = "", int number = 0)
    {
        _reason.Object.Active = reason != "";
        if (reason != "") _reason.ReplaceText(_reason.languageKey = reason, $"{number}");
        UIModelController.Instance?.ShowUnLockChar(character, skin, UITypeName.CharacterTipPopup);
        Unlocking.WriteTitle(_title, skin);
        SetCurrentCharacterNickName(character, skin);
        CharacterScreenManager.Instance.SelectCharacter(character, skin);
        ThrowConfetti();
    }

    /// <summary>The cards that a city gives: one of them turns over, and the title says how many there are.</summary>
    public void ShowCards(BuildCompletReward reward)
    {
        _reason.Object.Active = false;
        _title.ReplaceText(_title.languageKey = reward.cardsLanguageKey, "");
        SetCurrentCharacterNickName(reward.unlockCharacterType, reward.unlockCharThemIndex);
        _card.Object.Active = true;
        _card.Print(reward.unlockCharSprite, Tones.Coral, GlobalData.Instance.GetSymbolQualityByType(reward.rewardSymbolType));
        StartRoutine(myTween.To(SecondsToTurn, share => _card.Turned = Easing.Smooth(share)));
        ThrowConfetti();
    }

    void ThrowConfetti() => StartRoutine(DelayInvoke.start(() => ParticleList.ForEach(static particles => particles.Play()), SecondsToConfetti));

    public void SetCurrentCharacterNickName(CharacterType character, int skin) =>
        CharacterText.Value = GlobalData.Instance.GetNickName(character, skin) ?? CharacterText.Value;

    public void OnPointerDown(PointerEvent e) => OnBack();

    public override void Hide()
    {
        base.Hide();
        if (_card.Object.Active) _card.Object.Active = false;
        else UIModelController.Instance?.SeeOffUnLockChar();
        string? screen = UIScreenController.Instance?.TopScreenName;
        if (screen != nameof(UITypeName.CharacterScreen)) UIModelController.Instance?.SetCharacterscreenChar(false);
        if (screen == nameof(UITypeName.MapPopUI)) MainButtomButtonCtrl.instance?.OnClickButtonByIndexNow(MainButtomButtonCtrl.Menu);
    }
}
