/*
 * Prepares characters and helmets for celebrations and poses them. The two show methods set
 * isShownInCelebrate before calling _ActivateModel, which uses the flag up, while
 * DeactivateCelebrationPopupModels stops the routines and clears the popup copies.
 * AnimateUnlockBackground moves its object through poses by way of UpdateCelebrationRotation.
 */
namespace LarderLane;

/// <summary>Characters and helmets in front of a celebration.</summary>
partial class UIModelController
{
    const float SecondsOfPose = 2.5f;

    /// <summary>
    /// Each pose adds its offset to this: the first, (45, 100, 130), ends at (45, 0, 130).
    /// </summary>
    static readonly Vector3 celebrationPlace = new(0, -100, 0);

    /// <summary>What is unlocked is seen from three sides, one after the other.</summary>
    static readonly (Vector3 Angles, Vector3 Offset)[] unlockPoses = [(new(27, 205, 16), new(45, 100, 130)), (new(350, 90, 350), new(0, 90, 170)),
        (new(10, 210, 0), new(0, 100, 120))];

    public SceneObject? ShowCharacterInCelebration(CharacterType character, int skin, ModelScreen screen)
    {
        // Must precede _ActivateModel, which would otherwise clear the cached models first.
        isShownInCelebrate = true;
        // Gives null unless _ActivateModel places a figure, which it does only for the GameOver
        // screen.
        return _ActivateModel(character, skin, screen)?.Object;
    }

    public void ActivateCelebrationHelmWithStripes(Helmets.HelmType helmet, ModelScreen screen)
    {
        isShownInCelebrate = true;
        currentCelebrateHelmType = helmet;
        // For a high score it is the character chosen for the run, otherwise the one last shown;
        // the skin is the player's chosen one in both cases.
        _ActivateModel(screen == ModelScreen.CelebrationHighScore ? Chosen : _currentCharacterShownModel, PlayerInfo.Instance.currentThemeIndex,
            screen);
    }

    public void DeactivateCelebrationPopupModels()
    {
        // Outside the high score this routine loops without end, so it has to be stopped here.
        StopRoutine(nameof(AnimateUnlockBackground));
        StopRoutine(nameof(AnimateRunningCharacterForBragCelebration));
        isAnimationPlaying = isShownInCelebrate = false;
        ClearTutorialPopup();
    }

    public void ClearTutorialPopup()
    {
        foreach (var model in TutorialPopupAnchor.Children) model.Destroy();
    }

    /// <summary>A figure like the runner's, in any version of himself.</summary>
    public CharacterModel InstantiateCharacterModelForPopup(CharacterType character, int modelVersion, ModelScreen screen, Vector3 position,
        Vector3 rotation, Vector3 scale)
    {
        // The copy hangs on TutorialPopupAnchor, so ClearTutorialPopup destroys it; don't use the
        // returned model after that.
        var copy = World.Current.Instantiate(ModelPrefab, TutorialPopupAnchor);
        copy.SetLayer(TutorialPopupAnchor.Layer);
        (copy.LocalPosition, copy.LocalScale, copy.LocalAngles) = (position, scale, rotation);
        var model = copy.Get<CharacterModel>()!;
        model.ChangeCharacterModel(GetCharModelName(character), modelVersion);
        model.HideAllPowerups();
        return model;
    }

    /// <summary>
    /// Waits a single frame and ends; the character is left as he is.
    /// </summary>
    public IEnumerator AnimateRunningCharacterForBragCelebration(SceneObject character)
    {
        yield return null;
    }

    public IEnumerator AnimateUnlockBackground(SceneObject background)
    {
        if (_currentActivatedScreenModel == ModelScreen.CelebrationHighScore)
        {
            // A high score has one fixed pose, so the routine ends at once.
            UpdateCelebrationRotation(background, new(5, 210, 0), celebrationPlace, new(0, 90, 100), default);
            yield break;
        }
        // The index wraps round as 0, 1, 2, 0, and each pose stays for SecondsOfPose.
        for (int i = 0; ; i = (i + 1) % unlockPoses.Length)
        {
            UpdateCelebrationRotation(background, unlockPoses[i].Angles, celebrationPlace, unlockPoses[i].Offset, default);
            yield return Wait.Seconds(SecondsOfPose);
        }
    }

    public static void UpdateCelebrationRotation(SceneObject? thing, Vector3 rotation, Vector3 position, Vector3 positionOffset,
        Vector3 backgroundOffset)
    {
        // Nothing to pose is accepted and ignored.
        if (thing == null) return;
        thing.LocalAngles = rotation;
        thing.LocalPosition = position + positionOffset;
    }
}
