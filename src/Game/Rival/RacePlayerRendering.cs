namespace LarderLane;

/// <summary>How the rival looks in what he does.</summary>
public class RacePlayerRendering : Component
{
    const float RunFade = 0.1f, RollingHeight = 4, UsualHeight = 9;

    public CharacterRendering.Animations animations = null!;
    public ClipPlayer characterAnimation = null!;
    public CharacterModel characterModel = null!;
    public ChangeCharModel? changeCharModel;
    public MotionController characterController = null!;
    public BasePlayer player = null!;
    public ParticleSystem? runEffect;
    public bool isRolling;
    public string jumpAnimation = "";

    Routine? _roll;

    protected Game game => Game.Instance;

    public virtual void Initialize()
    {
        player = Get<BasePlayer>()!;
        characterController = player.characterController;
        characterModel = player.characterModel;
        if (player is RacePlayer) ChangeEnemyCharacterShow(0, 0);
        game.OnIntroRun += OnIntroRun;
        player.OnLanding += OnLanding;
        player.OnJump += OnJump;
        player.OnRoll += OnRollPlayAnimation;
        player.OnHangtime += OnHangtime;
        player.OnChangeTrack += OnChangeTrack;
        player.IsGrounded.OnChange += ShowShadow;
    }

    protected override void OnDestroy()
    {
        if (Game.Instance is { } run) run.OnIntroRun -= OnIntroRun;
    }

    public void ChangeEnemyCharacterShow(int characterType, int skin) => characterModel.ChangeCharacterOfEnemy(characterType, skin);

    /// <summary>He has no voice: the names of his sounds are not kept.</summary>
    public void ChangeCharacterType(ClipPlayer clips, CharacterRendering.Animations names, CharacterRendering.AudioSouceNames voices,
        ChangeCharModel switcher) =>
        (characterAnimation, animations, changeCharModel) = (clips, names, switcher);

    void ShowShadow(bool grounded)
    {
        if (characterModel.shadow is { } shadow) shadow.Enabled = grounded;
    }

    protected virtual void OnChangeTrack(OnChangeTrackDirection direction) { }

    protected virtual void OnHangtime()
    {
        if (!isRolling) characterAnimation.CrossFade(animations.Hangtime, 0.3f);
    }

    protected virtual void OnJump()
    {
        jumpAnimation = animations.Jump;
        characterAnimation.CrossFade(jumpAnimation, 0.15f);
        if (runEffect is { IsPlaying: true }) runEffect.Stop();
    }

    protected virtual void OnLanding(Transform where)
    {
        string run = OnRun();
        if (!isRolling)
        {
            characterAnimation.CrossFade(animations.Land, 0.05f);
            characterAnimation.CrossFadeQueued(run, RunFade);
        }
        if (runEffect is { IsPlaying: false }) runEffect.Play();
    }

    protected virtual void OnRollPlayAnimation()
    {
        _roll?.Stop();
        _roll = StartRoutine(Roll());
    }

    IEnumerator Roll()
    {
        isRolling = true;
        string roll = animations.Roll, run = OnRun();
        characterController.Height = RollingHeight;
        characterAnimation.CrossFade(roll, RunFade);
        characterAnimation.CrossFadeQueued(run, RunFade);
        var state = characterAnimation[roll];
        float end = Time.Now + (state?.Length ?? 0);
        while (Time.Now < end && state is { Enabled: true } && isRolling) yield return null;
        isRolling = false;
        player.EndRoll();
        characterController.Height = UsualHeight;
        _roll = null;
    }

    /// <summary>Draws a run that keeps pace with the game.</summary>
    protected virtual string OnRun()
    {
        string run = animations.Run;
        if (characterAnimation[run] is { } state) state.Speed = game.NormalizedGameSpeed;
        return run;
    }

    protected virtual void OnIntroRun()
    {
        isRolling = false;
        characterModel.Transform.LocalPosition = Vector3.Zero;
        characterAnimation.Stop();
        characterAnimation.CrossFade(animations.Run, RunFade);
    }
}
