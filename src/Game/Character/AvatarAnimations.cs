namespace LarderLane;

/// <summary>How a skin passes its time in the menus.</summary>
public sealed partial class AvatarAnimations : Component
{
    public List<Clip> randomClipStartGame = [];
    public Clip? Breath;

    public void StarEarAni() { }                                                            // [Later] all of these
    public void StartGameOverAnimations() { }
    public void StartIdleAnimations(bool IsShowTime, bool speedZero) { }
    public void StopIdleAnimations() { }
    public void StartIdlePopupAnimations() { }
    public void StartCharacterScreenBreathAnimation(bool speedZero) { }
    public void StartChooseCharAnimation() { }
    public void StartUpgradeCharAnimation() { }
    public void oldResetSpecailAnimationAndEffect(CharacterModel model, bool breathe) { }
}
