/*
 * Lends character models to screens and sets up the three of the carousel. Start makes the single
 * models at once and fills one pool per body kind in three delayed steps; GetCharojb fills a pool
 * itself if it is asked sooner. ShowMenuCharacterModel is the way into the carousel: it names the
 * neighbours, but builds the three models only while _cachedActiveModel is null, which is the
 * state ClearModels leaves behind. Models go back to their pool through OnDisActive, and IsUse
 * tells who is still lent.
 */
namespace LarderLane;

/// <summary>
/// The characters that stand on screens. There are three of each to lend, for the carousel of the character screen, and one of each for
/// all other screens. How the carousel turns and what other screens show stands in files of its own.
/// </summary>
public sealed partial class UIModelController : Component, ISole<UIModelController>
{
    /// <summary>
    /// The three places of the carousel may hold the same character in three skins, which takes
    /// three models from one pool.
    /// </summary>
    const int CopiesOfEach = 3;
    const string Previous = "pre", Current = "cur", Next = "next";
    static readonly Vector3 leaningBack = new(-10, 0, 0);

    public static UIModelController? Instance => ISole<UIModelController>.Find();

    // ---- set by the scene

    public SceneObject CharacterAnchor = null!;
    public SceneObject ModelPrefab_Q = null!, ModelPrefab_B = null!, ModelPrefab_T = null!;
    public SceneObject? levelRewardBoxEffect;

    /// <summary>Shows who celebrates; the result has a window for it.</summary>
    public Camera? screenModels;

    /// <summary>Draws the models before popups, and only while there are some.</summary>
    public Camera? popupModels;

    /// <summary>They show where the result is celebrated, and the stage of the character screen with all who stand on it.</summary>
    public Camera? square, wardrobe;

    // ---- who is there

    public NewCharacterModel? _cachedActiveModel;
    /// <summary>
    /// What was last asked for, kept so that ShowMenuCharacterModel can tell a repeated call from a
    /// change.
    /// </summary>
    public CharacterType _currentCharacterShownModel = CharacterType.None;
    public int _currentCThemeShownIndex;
    public List<NewCharacterModel> charGameobj_list = [], charGameobj_listB = [], charGameobj_listT = [];
    public NewCharacterModel? preCharacter, curCharacter, nextCharacter, MainCharacterNew;
    public NewCharacterModel QOneChar = null!, BOneChar = null!, TOneChar = null!, BOneCharsub = null!;
    /// <summary>
    /// Who stands, or will stand, on either side. A turn under way reads these when it brings the
    /// newcomer.
    /// </summary>
    public CharacterType pidcharName, nidcharName;
    public int pid, nid;

    public CharacterType currentCharacterModelShown => _currentCharacterShownModel;
    public int currentCThemeShownIndex => _currentCThemeShownIndex;

    protected override void Awake()
    {
        levelRewardBoxEffect?.SetActive(false);
        if (UIScreenController.Instance is { } screens) screens.characterCamera = screenModels;
    }

    /// <summary>Spread over the first second, so that no frame has to make them all.</summary>
    protected override void Start()
    {
        QOneChar = Make(ModelPrefab_Q);
        BOneChar = Make(ModelPrefab_B);
        BOneCharsub = Make(ModelPrefab_B);
        TOneChar = Make(ModelPrefab_T);
        DelayInvoke.delayDo(() => Fill(charGameobj_list, ModelPrefab_Q), 0.5f, true);
        DelayInvoke.delayDo(() => Fill(charGameobj_listB, ModelPrefab_B), 0.7f, true);
        DelayInvoke.delayDo(() =>
        {
            Fill(charGameobj_listT, ModelPrefab_T);
            // Raised with the last pool; the other two were due 0.4 and 0.2 seconds before it.
            XGlobal.CharModelLoaded = true;
        }, 0.9f, true);
    }

    static NewCharacterModel Make(SceneObject template)
    {
        var model = World.Current.Instantiate(template).Get<NewCharacterModel>()!;
        // Goes through the same call as a returned model, so that new and returned ones wait in
        // the same state.
        model.OnDisActive();
        return model;
    }

    /// <summary>
    /// Tops the pool up to three, so a later call from Start adds nothing where GetCharojb has
    /// already filled it.
    /// </summary>
    static void Fill(List<NewCharacterModel> pool, SceneObject template)
    {
        while (pool.Count < CopiesOfEach) pool.Add(Make(template));
    }

    protected override void LateUpdate()
    {
        // Asked anew each frame, so the cameras follow the top screen without being told; with no
        // screen controller both stay off.
        string? screen = UIScreenController.Instance?.TopScreenName;
        if (square != null) square.Enabled = screen == nameof(UITypeName.GameoverUI);
        if (wardrobe != null) wardrobe.Enabled = screen == nameof(UITypeName.CharacterScreen);
        if (popupModels != null) popupModels.Enabled = IsShown(TryAnchor) || IsShown(UnlockCharAnchor) || IsShown(SubscribeAnchor);
    }

    /// <summary>
    /// Looks two levels down, anchor, place, model. An active model that waits at parkingPlace does
    /// not count as shown.
    /// </summary>
    static bool IsShown(SceneObject anchor)
    {
        if (!anchor.IsActiveInHierarchy) return false;
        var places = anchor.Children;
        for (int i = 0; i < places.Count; i++)                      // foreach would make garbage every frame
            for (int k = 0; k < places[i].Children.Count; k++)
                if (places[i].Children[k] is { Active: true } model && model.LocalPosition != parkingPlace) return true;
        return false;
    }

    // ---- lending

    (List<NewCharacterModel> Pool, SceneObject Template) PoolOf(CharacterType character) => character switch
    {
        CharacterType.Bexel => (charGameobj_listB, ModelPrefab_B),
        CharacterType.Tamsy => (charGameobj_listT, ModelPrefab_T),
        _ => (charGameobj_list, ModelPrefab_Q),
    };

    public NewCharacterModel? GetCharojb(CharacterType character, SceneObject parent)
    {
        // Bexel and Tamsy have pools of their own; any other character draws from charGameobj_list
        // and is told apart only when Dress changes the model.
        var (pool, template) = PoolOf(character);
        Fill(pool, template);                                       // who is very quick comes before they are made
        // Null when all three are lent, so callers have to cope with getting nobody.
        if (pool.Find(static model => !model.IsUse) is not { } free) return null;
        free.OnActive(parent);
        return free;
    }

    public void DisUseOneChar(NewCharacterModel model)
    {
        // The single models, such as QOneChar, are in no pool and are left alone here.
        if (AllPooled.Contains(model)) model.OnDisActive();
    }

    public void DisUseAllChar()
    {
        foreach (var model in AllPooled) model.OnDisActive();
    }

    IEnumerable<NewCharacterModel> AllPooled => charGameobj_list.Concat(charGameobj_listB).Concat(charGameobj_listT);

    /// <summary>
    /// Returns the models but keeps _cachedActiveModel; ClearModels is the call after which the
    /// carousel is built anew.
    /// </summary>
    public void ClearScreenModel() => DisUseAllChar();

    public void ClearModels()
    {
        // Comes before the models are returned, because a running turn would go on to move them
        // and lend another.
        ResetTurn();
        // Null makes the next _ChangeCharacterModel build all three places.
        _cachedActiveModel = null;
        DisUseAllChar();
        foreach (var root in GameOverAnchor.Children)
            foreach (var model in root.Children)
            {
                // These are moved out of sight and stay active, which is why IsShown compares
                // positions as well.
                model.Position = parkingPlace;
                model.Get<NewCharacterModel>()?.StopIdleAnimations();
            }
    }

    // ---- the carousel at rest

    public void ShowMenuCharacterModel(CharacterType character, int skin)
    {
        // A repeated call with the same character and skin skips the change and only sets the
        // animations again.
        if (_cachedActiveModel == null || character != _currentCharacterShownModel || skin != _currentCThemeShownIndex)
        {
            (_currentCharacterShownModel, _currentCThemeShownIndex) = (character, skin);
            _ChangeCharacterModel(character, skin);
        }
        preCharacter?.CharacterScreenBreathAnimation(false);
        nextCharacter?.CharacterScreenBreathAnimation(false);
        MainCharacterNew?.StartIdleAnimations(ModelScreen.Character, true, false);
    }

    /// <summary>
    /// Once built, the models change by turning, and only the names of the neighbours are new. Who is called by name comes at once.
    /// </summary>
    void _ChangeCharacterModel(CharacterType character, int skin)
    {
        // After a turn the middle model already is the one asked for, so nothing is cleared and
        // the next two lines only name the neighbours. Somebody else called by name fails the
        // comparison, and all three are rebuilt.
        if (curCharacter != null && (curCharacter.charactertype, curCharacter.curThemeIdx) != (character, skin)) ClearModels();
        (nidcharName, nid) = Entry(GetNextIdx(new((int)character, skin)));
        (pidcharName, pid) = Entry(GetPreIdx(new((int)character, skin)));
        if (_cachedActiveModel == null)
        {
            preCharacter = ActivateModelOnlyShow(pidcharName, pid, Previous);
            nextCharacter = ActivateModelOnlyShow(nidcharName, nid, Next);
            // The middle comes last, so that _cachedActiveModel ends as the model in front and not
            // as a neighbour.
            curCharacter = ActivateModelOnlyShow(character, skin, Current);
            // The models have just been activated, so they are hidden again when another screen is
            // on top.
            SetCharacterscreenChar(UIScreenController.Instance?.TopScreenName == nameof(UITypeName.CharacterScreen));
        }
        MainCharacterNew = curCharacter;
        if (MainCharacterNew != null) MainCharacterNew.curThemeIdx = skin;
    }

    /// <summary>
    /// When nobody can be lent, _cachedActiveModel keeps its former value.
    /// </summary>
    public NewCharacterModel? ActivateModelOnlyShow(CharacterType character, int skin, string anchorName) =>
        Bring(character, skin, anchorName) is { } model ? _cachedActiveModel = model : null;

    NewCharacterModel? Bring(CharacterType character, int skin, string anchorName)
    {
        // The name has to be one of the three anchor names; the anchor is used without a further
        // check.
        var anchor = CharacterAnchor.Find(anchorName)!;
        if (GetCharojb(character, anchor) is not { } model) return null;
        Place(model, anchor, leaningBack);
        Dress(model, character, skin);
        model.CharacterScreenBreathAnimation(false);
        return model;
    }

    static void Place(NewCharacterModel model, SceneObject anchor, Vector3 angles)
    {
        model.Object.LocalPosition = Vector3.Zero;
        // Takes over the layer of the anchor, so that a camera that picks by layer treats both
        // alike.
        model.Object.SetLayer(anchor.Layer);
        model.Object.LocalScale = Vector3.One;
        model.Object.LocalAngles = angles;
    }

    static void Dress(NewCharacterModel model, CharacterType character, int skin)
    {
        model.curThemeIdx = skin;
        model.ChangeCharacterModel(GetCharModelName(character), skin);
    }

    public void SetCharacterscreenChar(bool shown)
    {
        // Places may be empty when a pool had nobody left, so null entries are passed over.
        foreach (var model in (ReadOnlySpan<NewCharacterModel?>)[preCharacter, curCharacter, nextCharacter]) model?.Object.SetActive(shown);
    }

    /// <summary>
    /// Hangs the middle model under its own anchor again and centres it; scale and angles stay as
    /// they are.
    /// </summary>
    public void SetCardCharacterToCur()
    {
        if (curCharacter == null) return;
        curCharacter.Object.SetParent(CharacterAnchor.Find(Current));
        curCharacter.Object.LocalPosition = Vector3.Zero;
    }

    public void ReSetCharacterScreenAnimation(bool unused) => curCharacter?.CharacterScreenBreathAnimation(false);

    public static string GetCharModelName(CharacterType character) => Characters.characterData[character].modelName;
    /// <summary>
    /// Zero when the character has no set of skins.
    /// </summary>
    public static int GetSkinAmount(CharacterType character) =>
        CharacterRendering.Instance.characterModel.characterCustomization.GetCustomSetsInfoByCharacterType(character)?.Skins.Count ?? 0;
}
