/*
 * Passes menu movements on to the AvatarAnimations of the skin in currentRender, or of a renderer
 * that the caller gives. The skin is looked up at each call, so a new one counts at once, and
 * without a skin or that component nothing happens. StartIdleAnimations alone chooses what to
 * start, by the screen on top.
 */
namespace LarderLane;

/// <summary>What the figure does in menus: the movements belong to the skin it wears, and so do the props.</summary>
partial class CharacterModel
{
    public SceneObject? Quillo_Dish, Quillo_Food;

    AvatarAnimations? Avatar => currentRender?.Get<AvatarAnimations>();

    public void StartIdleAnimations(string screenKind, bool IsShowTime, bool speedZero)
    {
        // Without a controller the name is null, which ends in the default case and starts the
        // idle.
        switch (UIScreenController.Instance?.GetTopScreenName())
        {
            case nameof(UITypeName.GameoverUI):
                Avatar?.StarEarAni();
                Avatar?.StartGameOverAnimations();
                break;
            case nameof(UITypeName.DinnerScreen) or nameof(UITypeName.IngameUI) or nameof(UITypeName.FrontUI):
                // On these screens the movements stay as they are.
                break;
            default:
                Avatar?.StartIdleAnimations(IsShowTime, speedZero);
                break;
        }
    }

    public void StopIdleAnimations() => Avatar?.StopIdleAnimations();
    public void StartIdlePopupAnimations() => Avatar?.StartIdlePopupAnimations();
    public void CharacterScreenBreathAnimation(bool speedZero) => Avatar?.StartCharacterScreenBreathAnimation(speedZero);
    public void CharacterScreenChooseAnimation() => Avatar?.StartChooseCharAnimation();
    public void CharacterScreenUpgradeAnimation() => Avatar?.StartUpgradeCharAnimation();
    public void StartIdleAnimationsInCharacterOther(SkinnedRenderer? otherRender) =>
        otherRender?.Get<AvatarAnimations>()?.StartIdleAnimations(false, false);
    public void ResetSpecailAnimationAndEffect() => Avatar?.oldResetSpecailAnimationAndEffect(this, true);
}
