namespace LarderLane;

/// <summary>Shows what the runner does: clips, effects, voices.</summary>
public sealed partial class CharacterRendering : Component
{
    static readonly Scoped<CharacterRendering?> instance = new();
    public static CharacterRendering Instance => (instance.Value ??= World.Current.Find<CharacterRendering>(true))!;

    public ClipPlayer? characterAnimation;
    public Animations animations = new();
    public AudioSouceNames souceNames = new();
    public CharacterModel characterModel = null!;

    protected override void Awake()
    {
        instance.Value = this;
        characterModel = GetInChildren<CharacterModel>()!;
        Get<Character>()!.characterModel = characterModel;
        characterAnimation = characterModel.characterAnimation?.Get<ClipPlayer>();
    }

    public void Initialize() => Get<Character>()!.OnRoll += () => StartRoutine(Roll());

    /// <summary>Without a clip to end it, a roll lasts this long.</summary>
    const float SecondsOfRoll = 0.6f;

    IEnumerator Roll()                                              // [Later] the clips of all movements
    {
        yield return Wait.Seconds(SecondsOfRoll);
        EndRollAnim();
    }

    public void EndRollAnim() => Get<Character>()!.EndRoll();
    public void OnGetCardBagAnim() { }                              // [Later] holds the bag up
    public void PlayXuanYunEffect(bool IsActive) { }                // [Later] dizzy
    public void PlayZhaoHuoEffect(bool IsActive) { }                // [Later] on fire
    public void PlayXiaHuaEffect(bool IsActive) { }                 // [Later] sliding down
    public void StopSpeedUpEffectWhenDie() { }                      // [Later]
    public void SetCharacterShadowSize(float x, float y, float z) { }   // [Later]
    public void ResetCharacterShadowRotation() { }                  // [Later]
}
