/*
 * Holds what one character brings along and hands it to the figure that shows it. Initial comes
 * first, from the Awake of CharacterModel, and prepares overlay poses, clip lists and voice names.
 * ChangMainChar serves the player's figure: it passes clips and voices to CharacterRendering,
 * lends meshes and bones to mainModel, and has SetEffectPos follow a moment later. ChangEnemyChar
 * does a smaller job for rivals. LearnRides adds the ride clips later and binds the lists again.
 */
namespace LarderLane;

/// <summary>
/// One character of a <see cref="CharacterModel"/>: its clips, voices, bones and what it wears. It lends them to the model when the
/// model becomes this character, and exchanges lists of clip names when a special way of running begins or ends.
/// </summary>
public sealed partial class ChangeCharModel : Component
{
    const float SecondsToEffects = 0.1f;

    // what the runner draws from; lists are exchanged, never changed
    public CharacterRendering.Animations? animations;
    public CharacterRendering.AudioSouceNames? souceNames;

    // ---- set by the template

    public CharacterModel mainModel = null!;
    public ClipPlayer characterAnimation = null!;
    public SkinnedRenderer? meshSuperShoes, meshMineCar, meshHelmet;
    public MeshRenderer? meshCoinMagnet, mineMeshCoinMagnet;
    public List<SkinnedRenderer> meshFlypack = [];
    public ClipPlayer? animFlypack, spaceIntoAni;
    public SceneObject? boomFlypack, leaveMineCar;
    public Renderer? meshBlobShadow, shadow, meshPogostick, meshWakeboard;
    public TowHandle? towHandle;
    public ParticleSystem? mineCarLandEfect, tuPaoPaoParticel, spaceIntoParticle;
    public List<ParticleSystem> sharkWaterParticle = [];
    public Transform? spineTransform, shoulderTransform, flypackCloudPosition, raftRoot, MasKEar_L, MasKEar_R, leftFoot,
        rightFoot, headJoint, rightHand,
        sharkLine_L, sharkLine_R;

    /// <summary>Where the magnet glows, and where the runner is dizzy, on fire and sliding.</summary>
    public Transform? CoinMagnetEffect_Pos, MineCoinMagnetEffect_Pos, xuanyun_Pos, zhaohuo_Pos, xiahua_Pos;

    public AnimationClipLists defaultAnimations = new();
    public JetpackClips jetpackAnimations = new();
    public SuperSneaksClips SuperShoesAnimations = new();
    public PogostickClips pogostickClips = new();
    public WaterBoardClips WaterBoardAnimations = new();
    public FallingRunClips FallingRunAnimations = new();
    public MineCarRunClips MineCarRunAnimations = new();
    public MineBoundJumpClips MineBoundJumpAnimations = new();
    public SharkRunClips SharkRunAnimations = new();
    public AudioSourceInfos defaultAudioScurceInfos = new();

    /// <summary>The model with the clips for flights and rides. They are many, so only who runs gets them.</summary>
    public string rides = "";
    bool knowsRides;

    // ---- once, when the model awakes

    public void Initial()
    {
        InitialSpecialClips();
        BindClips();
        InitialAudioSouceName();
    }

    /// <summary>Poses that lie over a run, if the character has them.</summary>
    void InitialSpecialClips()
    {
        // The number is above the 2 that the stumble poses get below, and the pose stays disabled
        // until something enables it.
        if (characterAnimation["caught"] is { } caught) (caught.Layer, caught.Enabled) = (4, false);
        foreach (string name in (ReadOnlySpan<string>)["stumble", "stumbleCornerLeft", "stumbleCornerRight"])
        {
            if (characterAnimation[name] is not { } overlay) continue;
            // The spine is that of mainModel, not this character's own. Initial lends no bones, so
            // the model must have one set beforehand; otherwise the pose gets no mixing bone.
            if (mainModel.spineTransform is { } spine) overlay.AddMixingTransform(spine);
            (overlay.Layer, overlay.Weight) = (2, 1);
        }
    }

    void BindClips()
    {
        // The object is kept and only its lists are exchanged, so whoever already holds it sees
        // the new ones.
        animations ??= new();
        animations.Take(defaultAnimations);
    }

    /// <summary>Before the first run. The model was read meanwhile.</summary>
    public void LearnRides()
    {
        if (knowsRides) return;
        // Set before the work, so a second call returns at once, even if the load throws.
        knowsRides = true;
        var clips = Resources.Load<Model>(rides)!.Clips;
        foreach (var clip in clips) characterAnimation.AddClip(clip);
        Get<RunnerAnimation>()?.Learn(clips);
        ClipLists.OfRides(this);
        // animations still holds the lists it took earlier. A list replaced in defaultAnimations
        // since then shows only after binding again.
        BindClips();
    }

    void InitialAudioSouceName()
    {
        souceNames ??= new();
        var voices = defaultAudioScurceInfos;
        souceNames.STUMBLE = InitializeSouces(voices.stumble);
        souceNames.FALL = InitializeSouces(voices.fall);
        souceNames.FLY = InitializeSouces(voices.fly);
        souceNames.HITOVER = InitializeSouces(voices.hitOver);
        souceNames.HAPPYPICK = InitializeSouces(voices.happyPick);
        souceNames.CHANGETRACK = InitializeSouces(voices.changeTrack);
        souceNames.ROLL = InitializeSouces(voices.roll);
        souceNames.JUMP = InitializeSouces(voices.jump);
        souceNames.SPRINTNORMAL = InitializeSouces(voices.sprintNormal);
        souceNames.SPRINTLOOPBACK = InitializeSouces(voices.sprintLoopBack);
        souceNames.SPRINTSPIRAL = InitializeSouces(voices.sprintSpiral);
        souceNames.SPRINTTOWER = InitializeSouces(voices.sprintTower);
        souceNames.MINECHANGETRACK = InitializeSouces(voices.mineChangeTrack);
        souceNames.MINEFALL = InitializeSouces(voices.mineFall);
        souceNames.HITBOOM = InitializeSouces(voices.hitBoom);
    }

    /// <summary>
    /// A missing clip becomes an empty name, so names and clips keep the same count and positions.
    /// </summary>
    public static List<string> InitializeSouces(List<AudioClip> clips) => clips.ConvertAll(static clip => clip?.Name ?? "");

    public bool HavetClip(string clipName) => characterAnimation.HasClip(clipName);

    // ---- when the model becomes this character

    public void ChangMainChar()
    {
        // Asks ahead for the model that LearnRides will load, unless that has been done.
        if (!knowsRides) Model.ReadSoon(rides);
        var game = Game.Instance;
        if (game != null)
        {
            // The idle stops before the walker gets another clip player. SetEffectPos starts it
            // again if the menu is still open.
            game.topMenu.StopPlayIdleRummagesAnimation();
            if (game.topMenu.player.TargetAnim is { } walker) walker.anim = characterAnimation;
            game.topMenu.ResetIdelLoop();
        }
        // Both lists must exist by now, so Initial has to come before this.
        CharacterRendering.Instance.ChangeCharacterType(characterAnimation, animations!, souceNames!, this);
        DelayInvoke.delayDo(SetEffectPos, SecondsToEffects);
        LendToModel();
        var model = mainModel;
        // From here on come parts that only the player's figure receives. LendToModel, which
        // rivals use too, leaves them alone.
        model.mineMeshCoinMagnet = mineMeshCoinMagnet;
        model.boomFlypack = boomFlypack;
        model.leaveMineCar = leaveMineCar;
        // Both stay hidden until WaitHideFly and WaitHideMineCar of the model drop them.
        boomFlypack?.SetActive(false);
        leaveMineCar?.SetActive(false);
        model.mineCarLandEfect = mineCarLandEfect;
        model.tuPaoPaoParticel = tuPaoPaoParticel;
        model.spaceIntoAni = spaceIntoAni;
        model.spaceIntoParticle = spaceIntoParticle;
    }

    public void ChangRaceChar() => ChangEnemyChar();

    /// <summary>A rival has no voice and touches neither the menu nor the runner's effects.</summary>
    public void ChangEnemyChar()
    {
        // Puts the default lists back where a special way of running had exchanged them.
        // ChangMainChar doesn't do this.
        BindClips();
        LendToModel();
        mainModel.GetInParents<RacePlayerRendering>()?.ChangeCharacterType(characterAnimation, animations!, souceNames!, this);
    }

    public void LendToModel()
    {
        // Each field below is overwritten even with null, so a part this character lacks doesn't
        // remain from the one before.
        var model = mainModel;
        model.characterAnimation = characterAnimation;
        model.meshSuperShoes = meshSuperShoes;
        model.meshHelmet = meshHelmet;
        model.meshCoinMagnet = meshCoinMagnet;
        model.meshMineCar = meshMineCar;
        model.animFlypack = animFlypack;
        model.meshFlypack = meshFlypack;
        model.meshBlobShadow = meshBlobShadow;
        model.shadow = shadow;
        model.sharkWaterParticle = sharkWaterParticle;
        model.spineTransform = spineTransform;
        model.shoulderTransform = shoulderTransform;
        model.flypackCloudPosition = flypackCloudPosition;
        model.raftRoot = raftRoot;
        (model.leftFoot, model.rightFoot, model.headJoint, model.rightHand) = (leftFoot, rightFoot, headJoint, rightHand);
        (model.sharkLine_L, model.sharkLine_R) = (sharkLine_L, sharkLine_R);
        model.towHandle = towHandle;
        ChangeMainEar();
    }

    /// <summary>
    /// Stands apart from LendToModel so that CharacterModel.ResetCharacterEar can restore the ears
    /// alone.
    /// </summary>
    public void ChangeMainEar() => (mainModel.maskEar_L, mainModel.maskEar_R) = (MasKEar_L, MasKEar_R);

    public void SetEffectPos()
    {
        // The call arrives 0.1 after it was asked for, and the character may be gone by then.
        if (IsDestroyed) return;
        var (game, rendering) = (Game.Instance, CharacterRendering.Instance);
        // CharacterModel puts on the skin after ChangMainChar returns. Because of the delay,
        // currentRender is the new skin here and not the former one.
        var avatar = mainModel.currentRender?.Get<AvatarAnimations>();
        if (avatar != null) game?.curMainPlayer?.ResetAnimation(avatar.randomClipStartGame, avatar.Breath);
        rendering.SetMagnetPos(CoinMagnetEffect_Pos);
        rendering.SetMineMagnetPos(MineCoinMagnetEffect_Pos);
        rendering.SetXuanYunPos(xuanyun_Pos);
        rendering.SetZhaoHuoPos(zhaohuo_Pos);
        rendering.SetXiaHuaPos(xiahua_Pos);
        if (game is { IsInTopMenu.Value: true }) game.topMenu.StartPlayIdleRummagesAnimation();      // a run may have begun meanwhile
        CoinMagnet.Instance.ReSetCoinMagnet(characterAnimation);
        game?.curMainPlayer?.setCurAvatarAni(avatar);
    }
}
