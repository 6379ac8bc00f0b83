/*
 * Lends the single figures to the result, to popups and to offers by hanging each on the anchor
 * that needs it. SingleOf picks the figure, which is then placed and dressed, and Park puts it out
 * of sight until its next use. Since a figure is shared, a later user takes it from an earlier
 * one, and Resize gives up when it sees a changed parent. The subscription offer has its own
 * figure and its own resize routine. The last methods store the choice for the run.
 */
namespace LarderLane;

/// <summary>The single characters beside the result, in offers and when one is unlocked.</summary>
partial class UIModelController
{
    const float SecondsToResize = 0.14f;

    /// <summary>
    /// Figures are moved here rather than destroyed. It is a local position, so it counts from the
    /// parent the figure still hangs on.
    /// </summary>
    static readonly Vector3 parkingPlace = new(100, 100, 100);

    /// <summary>Its children are named after the characters, "Quillo_Root" and so on; those of the others have a child "cur".</summary>
    public SceneObject GameOverAnchor = null!, TryAnchor = null!, UnlockCharAnchor = null!, SubscribeAnchor = null!;
    public SceneObject CelebrationPopupAnchor = null!, PauseScreenAnchor = null!, TutorialPopupAnchor = null!, ModelPrefab = null!;

    /// <summary>
    /// Stays set after the popup has closed, so it may point to a parked figure.
    /// </summary>
    public NewCharacterModel? newunlockedCharacter;
    public ModelScreen _currentActivatedScreenModel;
    public Helmets.HelmType _currentHelmetShown, currentCelebrateHelmType;
    /// <summary>
    /// isShownInCelebrate holds for one call: _ActivateModel skips clearing the models when it is
    /// set, and resets it.
    /// </summary>
    public bool isShownInCelebrate, isAnimationPlaying = true;

    /// <summary>
    /// Kept apart so that the offer and an unlocked character can resize at the same time without
    /// stopping each other.
    /// </summary>
    Routine? _resizing, _resizingSubscriber;

    /// <summary>Who has just been tried; the next result shows him.</summary>
    public CharacterType pretrycharacter;
    public int pretryindex;
    public bool pretry;

    public Helmets.HelmType currentHelmetShown => _currentHelmetShown;

    static CharacterType Chosen => (CharacterType)PlayerInfo.Instance.currentCharacter;

    /// <summary>
    /// Everybody except Quillo and Bexel shares TOneChar, so two of the others can't be shown at
    /// once by this means.
    /// </summary>
    NewCharacterModel SingleOf(CharacterType character) =>
        character switch { CharacterType.Quillo => QOneChar, CharacterType.Bexel => BOneChar, _ => TOneChar };

    /// <summary>Models would cover a popup, so they go while one is in front.</summary>
    public void ActivateAnchors(bool shown)
    {
        // UnlockCharAnchor and TutorialPopupAnchor are not in the list, so what hangs on them
        // isn't affected.
        foreach (var anchor in (ReadOnlySpan<SceneObject>)[GameOverAnchor, CelebrationPopupAnchor, PauseScreenAnchor,
            SubscribeAnchor, TryAnchor]) anchor.Active = shown;
    }

    // ---- the result

    public void ActivateGameOverModel()
    {
        bool tried = pretry;
        // Cleared before showing, so a trial decides one result only and the next shows the chosen
        // character again.
        pretry = false;
        if (tried) _ActivateModel(pretrycharacter, pretryindex, ModelScreen.GameOver);
        else _ActivateModel(Chosen, PlayerInfo.Instance.currentThemeIndex, ModelScreen.GameOver);
    }

    /// <summary>
    /// Records the screen in any case but returns a figure only for GameOver, and there only if the
    /// anchor has a root for the chosen character as well as for the one asked for. Callers must
    /// expect null.
    /// </summary>
    public NewCharacterModel? _ActivateModel(CharacterType character, int skin, ModelScreen screen)
    {
        if (_cachedActiveModel != null && !isShownInCelebrate) ClearModels();
        else isShownInCelebrate = false;
        _currentActivatedScreenModel = screen;
        if (screen != ModelScreen.GameOver || GameOverAnchor.Find(Chosen + "_Root") == null
            || GameOverAnchor.Find(character + "_Root") is not { } root) return null;
        var model = SingleOf(character);
        model.Object.SetParent(root);
        Place(model, root, Vector3.Zero);
        model.curThemeIdx = skin;
        model.StopIdleAnimations();
        model.ChangeCharacterModel(GetCharModelName(character), skin);
        model.StartGameOverAnimations();
        // Grows him from nothing within 0.45 seconds; the easing goes a little beyond full size
        // before it settles.
        StartRoutine(myTween.To(0.45f, share => model.Object.LocalScale = new(Easing.OutBack(share))));
        return model;
    }

    public void ActivateHelmetModel()
    {
        (_currentCharacterShownModel, _currentCThemeShownIndex) = (Chosen, PlayerInfo.Instance.currentThemeIndex);
        // Helms places no figure, so what remains of this call is the recorded screen and the
        // clearing of old models.
        _ActivateModel(_currentCharacterShownModel, _currentCThemeShownIndex, ModelScreen.Helms);
    }

    // ---- popups

    public void ShowUnLockChar(CharacterType character, int skin, UITypeName screen)
    {
        bool isTrial = screen == UITypeName.TryPopup;
        // Somebody on trial stands idle, while one who was just unlocked plays the upgrade
        // animation.
        ShowUnLockChar(character, skin, (isTrial ? TryAnchor : UnlockCharAnchor).Find(Current)!, isTrial);
        // Must come after the call above, which stops whatever _resizing holds.
        _resizing = StartRoutine(Resize(newunlockedCharacter!, true));
    }

    /// <summary>On the stand of a view, where buttons can lie in front of him.</summary>
    public void ShowUnLockChar(CharacterType character, int skin, PropView view)
    {
        // The place is made on first use and found by its name later, so a view gets only one. It
        // is turned by 180 degrees.
        var place = view.Stand.Find(Current) ?? new SceneObject(Current) { Layer = view.Stand.Layer, LocalAngles = new(0, 180, 0) };
        if (place.Parent == null) view.Stand.Holding(place);
        ShowUnLockChar(character, skin, place, true);
    }

    void ShowUnLockChar(CharacterType character, int skin, SceneObject anchor, bool isIdle)
    {
        // A shrinking routine still running on the same anchor wouldn't notice the new use and
        // would park the figure at its end.
        _resizing?.Stop();
        CloseUnLockChar();                      // two may be unlocked at once, and the later one is shown
        var model = newunlockedCharacter = SingleOf(character);
        model.Object.SetParent(anchor);
        Place(model, anchor, Vector3.Zero);
        model.StopIdleAnimations();
        Dress(model, character, skin);
        if (isIdle) model.StartIdleAnimations(ModelScreen.Popup, true, false);
        else model.CharacterScreenUpgradeAnimation();
    }

    public void CloseUnLockChar() => Park(newunlockedCharacter);

    /// <summary>He shrinks away with the popup that showed him. From a view he goes by himself.</summary>
    public void SeeOffUnLockChar()
    {
        // Nothing to see off before the first popup, or while the figure hangs nowhere.
        if (newunlockedCharacter is not { Object.Parent: not null } model) return;
        _resizing?.Stop();
        _resizing = StartRoutine(Resize(model, false));
    }

    /// <summary>Solid as he is, he can't fade like his popup: he grows and shrinks, unless somebody else needs him at once.</summary>
    IEnumerator Resize(NewCharacterModel model, bool comes, float size = 1)
    {
        // The parent stands for the present user; once it differs, the figure belongs to somebody
        // else and its size is left alone.
        var place = model.Object.Parent;
        // Unscaled time keeps this going even when the game's time is slowed or stopped.
        for (float time = 0; time < SecondsToResize; time += Time.UnscaledDelta)
        {
            if (model.Object.Parent != place) yield break;
            float share = Easing.Smooth(time / SecondsToResize);
            model.Object.LocalScale = new(size * (comes ? share : 1 - share));
            yield return null;
        }
        // The loop ends before a full share has been applied, so the exact final size is set here,
        // or the figure is parked.
        if (comes) model.Object.LocalScale = new(size);
        else Park(model);
    }

    /// <summary>
    /// Changes neither parent nor scale, so whoever uses the figure next has to set them.
    /// </summary>
    static void Park(NewCharacterModel? model)
    {
        if (model == null) return;
        model.Object.LocalPosition = parkingPlace;
        model.StopIdleAnimations();
    }

    public void ShowSubscribeModel(bool show)
    {
        const int skin = 5;
        const float size = 0.8f;
        _resizingSubscriber?.Stop();
        if (show)
        {
            var anchor = SubscribeAnchor.Find(Current)!;
            BOneCharsub.Object.SetParent(anchor);
            Place(BOneCharsub, anchor, Vector3.Zero);
            // Comes after Place so that this position is the one that stays.
            BOneCharsub.Object.LocalPosition = new(0, 2, 0);
            Dress(BOneCharsub, CharacterType.Bexel, skin);
            BOneCharsub.StartIdleAnimations(ModelScreen.Popup, false, false);
        }
        // Runs for hiding as well: at half share the size is 0.8 × 0.5 = 0.4, and at the end the
        // figure is parked.
        _resizingSubscriber = StartRoutine(Resize(BOneCharsub, show, size));
        // The figures of the character screen are only touched while that screen is on top.
        if (UIScreenController.Instance?.TopScreenName != nameof(UITypeName.CharacterScreen)) return;
        if (show)
        {
            preCharacter?.StartIdleAnimations(ModelScreen.Character, false, false);
            nextCharacter?.StartIdleAnimations(ModelScreen.Character, false, false);
            curCharacter?.CharacterScreenBreathAnimation(false);
        }
        // The stage gets the opposite of the offer: hidden while it shows, back when it goes.
        SetCharacterscreenChar(!show);
    }

    // ---- choosing for the run

    public void SelectCharacterForPlay(CharacterType character, int skin)
    {
        PlayerInfo.Instance.currentCharacter = (int)character;
        PlayerInfo.Instance.currentThemeIndex = skin;
        // Both numbers are stored before this, as the runner's model takes its look from
        // PlayerInfo. Without a running game there is no runner to change.
        if (Game.Instance != null) CharacterRendering.Instance?.characterModel?.ChangeCharacterOfPlayByPlayerInfo();
    }

    /// <summary>
    /// Applies to the character last shown, who thereby becomes the chosen one too.
    /// </summary>
    public void SelectThemeForCurrentCharacterModel(int skin)
    {
        _currentCThemeShownIndex = skin;
        SelectCharacterForPlay(_currentCharacterShownModel, skin);
    }
}
