/*
 * Keeps many characters under one figure and shows one skin of one of them. Awake prepares the
 * switchers in changeCharModels. A change of character then takes two steps: the switcher from
 * SwitcherOf copies its parts into the fields here, and Dress switches on the mesh and sets
 * currentRender. LastCharacterId guards the first step, so a new skin alone needs only the second.
 * The remaining methods mount rafts and helmets, hide what is worn, and move what falls behind the
 * runner.
 */
namespace LarderLane;

/// <summary>
/// The runner's figure: all characters with all their skins, of which it shows one. What the runner wears and where things hang is
/// copied here from the set of the character it shows, so that others find it in one place. The menu, the rival and the roofs have
/// copies of their own.
/// </summary>
public sealed partial class CharacterModel : MenuFigure, ICharacterModel
{
    /// <summary>The mesh of the skin shown now.</summary>
    public SkinnedRenderer? currentRender;
    public ClipPlayer? characterAnimation;

    // ---- what the runner wears and rides

    public SkinnedRenderer? meshSuperShoes, meshMineCar, meshHelmet;
    public MeshRenderer? meshCoinMagnet, mineMeshCoinMagnet;
    public List<SkinnedRenderer> meshFlypack = [];
    public ClipPlayer? animFlypack;

    /// <summary>The jetpack that drops after a flight, and the cart that stays behind after a ride.</summary>
    public SceneObject? boomFlypack, leaveMineCar;
    public SceneObject? currentRaft, currentHelmet;
    public Transform? raftRoot;

    // ---- shadows and effects

    public Renderer? meshBlobShadow, shadow;
    public ParticleSystem? mineCarLandEfect, tuPaoPaoParticel, spaceIntoParticle;
    public ClipPlayer? spaceIntoAni;
    public List<ParticleSystem> sharkWaterParticle = [];

    public TowHandle? towHandle;

    // ---- bones

    public Transform? spineTransform, shoulderTransform, headJoint, rightHand, leftFoot, rightFoot;
    public Transform? flypackCloudPosition, sharkLine_L, sharkLine_R;

    // ---- the characters

    public List<ChangeCharModel> changeCharModels = [];
    public CharacterCustomization characterCustomization = null!;

    /// <summary>The character whose clips are bound; the skin changes more often.</summary>
    public int LastCharacterId = -1;

    /// <summary>Helmet parts and effects of a preview.</summary>
    public readonly List<SceneObject> currentModuleHelmModels = [];
    /// <summary>
    /// Filled by AddModuleHelmetModel only, with null for a part that has no renderer. Effects
    /// enter just the list above, so the two lists don't match by index.
    /// </summary>
    public readonly List<Renderer?> currentModuleHelmModelsRenderes = [];

    Transform? helmetRoot;
    ClipPlayer? _animationComponent;

    public Transform? BoneHead => headJoint;
    public Transform? BoneHelmet => meshHelmet?.Transform;
    public Transform? BoneRightHand => rightHand;

    protected override void Awake()
    {
        characterCustomization = Get<CharacterCustomization>()!;
        // Taken once. GetHelmetRoot keeps answering this transform, while BoneHelmet follows the
        // meshHelmet of each new character.
        helmetRoot = BoneHelmet;
        // A character that SwitcherOf can find must be in this list too, because ChangMainChar
        // passes on the clip and voice lists that Initial makes.
        foreach (var switcher in changeCharModels) switcher.Initial();
    }

    // ---- who is shown

    /// <summary>The character and skin that the player has chosen.</summary>
    public void ChangeCharacterOfPlayByPlayerInfo()
    {
        int who = PlayerInfo.Instance.currentCharacter;
        if (LastCharacterId != who)
        {
            // The parts must be lent before Dress, which shows or hides the shoes, magnet and
            // jetpack that the fields hold at that moment.
            SwitcherOf(who)?.ChangMainChar();
            XGlobal.instance.myselfPlayer?.SaveUserCharacterIndex(who, null);
        }
        LastCharacterId = who;
        Dress();
        ShowIdleOf(currentRender);
    }

    /// <summary>Only the looks of the player's choice.</summary>
    public void Dress()
    {
        var player = PlayerInfo.Instance;
        ChangeCharacterModel(Characters.characterData[(CharacterType)player.currentCharacter].modelName, player.currentThemeIndex);
    }

    public void ChangeCharacterModel(string name, int themeIndex)
    {
        Dress(name, themeIndex);
        ShowCape(name, themeIndex);
        // A change during a run keeps active super shoes visible; without a Character they are
        // hidden. The magnet and jetpack below are hidden in any case.
        if (meshSuperShoes != null) meshSuperShoes.Enabled = Character.Instance?.superShoes is { IsActive: true };
        if (meshCoinMagnet != null) meshCoinMagnet.Enabled = false;
        foreach (var part in meshFlypack) part.Enabled = false;
    }

    /// <summary>The rival always wears his first skin.</summary>
    public void ChangeCharacterOfEnemy(int characterType, int themeIndex)
    {
        if (characterType != LastCharacterId) SwitcherOf(characterType)?.ChangEnemyChar();
        LastCharacterId = characterType;
        ChangeCharacterModel(characterCustomization.Customs[characterType].name, 0);
    }

    public void ChangeCharacterOfRace(CharacterType characterType, int themeIndex)
    {
        if ((int)characterType != LastCharacterId) SwitcherOf((int)characterType)?.ChangRaceChar();
        LastCharacterId = (int)characterType;
        // Goes straight to the mesh, so cape, shoes, magnet and jetpack are left as they are,
        // unlike in ChangeCharacterOfEnemy.
        Dress(Characters.characterData[characterType].modelName, themeIndex);
    }

    public void ResetCharacterEar() => SwitcherOf(PlayerInfo.Instance.currentCharacter)?.ChangeMainEar();

    /// <summary>
    /// The number is used as an index: character 3 is looked for below Customs[3]. The list must
    /// therefore follow the numbers of CharacterType, and a number outside it throws. Where no
    /// switcher is found, the callers skip the lending.
    /// </summary>
    ChangeCharModel? SwitcherOf(int character) => characterCustomization.Customs[character].customSets.GetInChildren<ChangeCharModel>();

    void Dress(string name, int themeIndex)
    {
        characterCustomization.Customize(name, themeIndex, out var render);
        // An unknown name or a skin beyond the list gives null, and currentRender then keeps the
        // last mesh found.
        if (render != null) currentRender = render;
    }

    /// <summary>The idle movements of the menu are those of the skin.</summary>
    static void ShowIdleOf(SkinnedRenderer? skin)
    {
        if (Game.Instance?.curMainPlayer is not { } idle || skin?.Get<AvatarAnimations>() is not { } avatar) return;
        idle.ResetAnimation(avatar.randomClipStartGame, avatar.Breath);
        idle.setCurAvatarAni(avatar);
    }

    // ---- what it wears

    public void HideAllPowerups()
    {
        if (meshHelmet != null) meshHelmet.Enabled = false;
        boomFlypack?.SetActive(false);
        leaveMineCar?.SetActive(false);
        foreach (var part in meshFlypack) part.Enabled = false;
        animFlypack?.Stop();
        // These effects belong to the one shared CharacterRendering, whichever figure the call is
        // made on.
        if (CharacterRendering.Instance is { } rendering)
        {
            rendering.PlayFlyBoomEffect(false);
            rendering.PlayMagnetEffect(false);
            rendering.PlayMineMagnetEffect(false);
        }
        foreach (Renderer? worn in (ReadOnlySpan<Renderer?>)[meshSuperShoes, meshCoinMagnet, meshMineCar, mineMeshCoinMagnet])
            if (worn != null) worn.Enabled = false;
    }

    public void HideBlobShadow() => ShowBlobShadow(false);

    public void ShowBlobShadow(bool on = true)
    {
        if (meshBlobShadow != null) meshBlobShadow.Enabled = on;
    }

    public void SetRaft(SceneObject raft)
    {
        currentRaft = raft;
        // Needs the raftRoot that a character has lent; without it this throws.
        Mount(raft, raftRoot!.Object, 1);
    }

    public void RemoveRaft()
    {
        // Detached but not destroyed, so the raft's further fate lies with the caller.
        currentRaft?.SetParent(null);
        currentRaft = null;
    }

    public SceneObject SetNewHelmet(SceneObject root, SceneObject newHelm, string helmName)
    {
        const float previewSize = 1.2f;
        currentHelmet?.Destroy();
        // Parts of the old helmet go as well. Those for the new one must be added after this call.
        DeleteHelmModels();
        currentHelmet = World.Current.Instantiate(newHelm, root);
        Mount(currentHelmet, root, previewSize);
        currentHelmet.Name = helmName;
        // Reaches all renderers below root, so anything else that hangs there changes its layer
        // too.
        foreach (var renderer in root.GetAllInChildren<Renderer>()) renderer.Object.Layer = Layers.Character;
        return currentHelmet;
    }

    public void AddModuleHelmetModel(SceneObject? template, bool isMenu, Transform parent)
    {
        if (template == null) return;
        var part = AddModule(template, parent);
        currentModuleHelmModelsRenderes.Add(part.GetInChildren<Renderer>());
        if (!isMenu) return;
        part.Layer = Layers.Character;
        foreach (var renderer in part.GetAllInChildren<Renderer>()) renderer.Object.Layer = Layers.Character;
    }

    public void AddModuleHelmetMenuFX(SceneObject? template, Transform parent)
    {
        if (template != null) AddModule(template, parent);
    }

    SceneObject AddModule(SceneObject template, Transform parent)
    {
        var part = World.Current.Instantiate(template, parent.Object);
        Mount(part, parent.Object, 1);
        currentModuleHelmModels.Add(part);
        return part;
    }

    public void DeleteHelmModels()
    {
        foreach (var part in currentModuleHelmModels) part.Destroy();
        currentModuleHelmModels.Clear();
        currentModuleHelmModelsRenderes.Clear();
    }

    static void Mount(SceneObject thing, SceneObject on, float size)
    {
        // The parent comes first, since place, turn and size below are measured against it.
        thing.SetParent(on, false);
        thing.LocalPosition = Vector3.Zero;
        thing.Transform.LocalRotation = Quaternion.Identity;
        thing.LocalScale = new(size);
    }

    /// <summary>
    /// Kept from the first success on, so it doesn't follow a later change of character. As long as
    /// nothing is found, each call searches again.
    /// </summary>
    public ClipPlayer? GetAnimation() => _animationComponent ??= GetInChildren<ClipPlayer>();
    public SceneObject? GetHelmetRoot() => helmetRoot?.Object;

    // ---- what falls behind; the clips call these

    public void WaitBoomFlyPack() => StartRoutine(WaitHideFly());
    public void WaitLeaveMineCar() => StartRoutine(WaitHideMineCar());

    /// <summary>The empty jetpack falls ahead of the runner, bursts, and clears the way.</summary>
    public IEnumerator WaitHideFly()
    {
        const float secondsOfBurst = 0.3f, cleared = 720;
        if (boomFlypack == null || animFlypack == null) yield break;
        var (game, flight) = (Game.Instance, Flypack.Instance);
        // The start is read once. From here the jetpack keeps its own path, whatever the runner
        // does.
        var from = PutAt(boomFlypack, animFlypack.Transform);
        for (float factor = 0; factor < flight.boomFlyTime;)
        {
            factor += Time.Delta;
            // factor counts seconds but serves as the share of the way. From z 200, with speed 100
            // and ratio 0.5, the goal is 250 and half a second gives 225.
            float z = Maths.Lerp(from.Z, from.Z + game.currentLevelSpeed * flight.boomFlyZ_Ratio, factor);
            // The curve scales the starting height: at 0.5, a jetpack that began at 20 is at 10.
            boomFlypack.Position = new(from.X, from.Y * flight.boomFlyDownCurve.Evaluate(factor), z);
            yield return null;
        }
        boomFlypack.SetActive(false);
        // The jetpack is hidden but still stands where it ended, which gives the burst its place.
        CharacterRendering.Instance.SetFlyBoomPos(boomFlypack.Transform);
        CharacterRendering.Instance.PlayFlyBoomEffect(true);
        yield return Wait.Seconds(secondsOfBurst);
        // The runner has moved on during the waits, so his position is read only now.
        TrackController.Instance.RemoveBoomPieceObstacles(game.character.characterRoot.Position.Z + cleared, true);
    }

    /// <summary>The empty cart sinks away.</summary>
    public IEnumerator WaitHideMineCar()
    {
        if (leaveMineCar == null || meshMineCar == null) yield break;
        var start = PutAt(leaveMineCar, meshMineCar.Transform);
        // The sinking takes one second of frame time: a cart that began at height 8 is at 4 after
        // half of it.
        for (float factor = 0; factor < 1;)
        {
            factor += Time.Delta;
            leaveMineCar.Position = start with { Y = Maths.Lerp(start.Y, 0, factor) };
            yield return null;
        }
        leaveMineCar.SetActive(false);
    }

    static Vector3 PutAt(SceneObject thing, Transform place)
    {
        thing.SetActive(true);
        thing.Position = place.Position;
        thing.Transform.Rotation = place.Rotation;
        return place.Position;
    }
}
