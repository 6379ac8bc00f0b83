/*
 * Shows one model at a time through the shared UIModelController, which Init must have fetched
 * before SetCharacter can do anything. SetCharacter clears the popup's earlier model, places a new
 * one and starts its animation; disabling the screen clears it again.
 */
namespace LarderLane;

/// <summary>A popup with a character in a pose of its own.</summary>
public sealed class CharacterPopup : UIBaseScreen
{
    const float Depth = 50;

    static readonly Vector3 usualAngles = new(50, 200, 0);

    public CharacterModel? characterModel;
    public UIModelController? uimodelController;

    public override void Init()
    {
        base.Init();
        uimodelController = UIModelController.Instance;
    }

    public void SetCharacter(CharacterType character, Vector2? offsetFromAnchor, Vector3? rotationOffset, float scale, bool posing, Clip? pose)
    {
        if (uimodelController is not { } models) return;
        models.ClearTutorialPopup();
        var place = offsetFromAnchor ?? new(35, 23);
        // rotationOffset counts only when posing, with no turn if it is null; otherwise the usual
        // angles apply.
        characterModel = models.InstantiateCharacterModelForPopup(character, 0, UIModelController.ModelScreen.TutorialPopup, new(place, Depth),
            posing ? rotationOffset ?? default : usualAngles, new(scale));
        // Posing without a clip, or without a ClipPlayer below the model, starts no animation
        // here.
        if (!posing) characterModel.StartIdlePopupAnimations();
        else if (pose != null && characterModel.Object.GetInChildren<ClipPlayer>() is { } player)
        {
            player.AddClip(pose);
            player.Play(pose.Name);
        }
    }

    protected override void OnDisable() => UIModelController.Instance?.ClearTutorialPopup();
}
