namespace LarderLane;

/// <summary>
/// An ambush beside the rails, shown in a picture of its own: somebody lights a fuse, the powder goes up as the runner comes past, and his
/// cart gets a push. The black cat then makes off ahead of him.
/// </summary>
public sealed class MineBlackCatController : BaseO
{
    /// <summary>Somebody, or something, and the clips that play one after the other.</summary>
    [CopiedWithOwner]
    public sealed class AnimationAndClips
    {
        public ClipPlayer? curAnimation;
        public List<Clip> clips = [];
    }

    static readonly Vector3 facingRunner = new(0, 180, 0);

    public Camera? cameraBC;
    public AnimationAndClips charAni = new(), boomAni = new();
    public List<ParticleSystem> particleSystems = [];
    public AudioClipInfo? clipInfo;

    /// <summary>It begins so many seconds before the runner gets there, whatever his speed, unless its zone stays where it is.</summary>
    public bool hide;
    public float interval = 1.5f;

    /// <summary>The object is turned round.</summary>
    public bool hasTurnZ_180;
    public BoxCollider? boxCollider;

    public bool IsBalckCat;
    public Transform? blackCatTrans;
    public float hideBlackCatTime = 4;
    public Vector3 blackOriPos;

    /// <summary>What is left of it.</summary>
    public SceneObject? boomCopy;
    public ParticleSystem? boomCopyEffect;

    protected override void Awake()
    {
        boxCollider ??= Get<BoxCollider>();
        if (IsBalckCat && blackCatTrans != null) blackOriPos = blackCatTrans.LocalPosition;
    }

    public override void OnActivate()
    {
        ShowPicture(false);
        if (boxCollider != null)
        {
            boxCollider.Enabled = true;
            float lead = Game.Instance.currentLevelSpeed * interval;
            if (hide) boxCollider.Center = boxCollider.Center with { Z = hasTurnZ_180 ? lead : -lead };
        }
        if (!IsBalckCat) return;
        PutCatBack();
        boomAni.curAnimation?.Object.SetActive(true);
        boomCopy?.SetActive(false);
        boomCopyEffect?.Stop();
    }

    /// <summary>A run that ends in the middle of it must not leave its picture on the screen.</summary>
    public override void OnDeactivate()
    {
        StopAllRoutines();
        ShowPicture(false);
    }

    protected override void OnTriggerEnter(Collider other)
    {
        if (!Character.IsBody(other)) return;
        ShowPicture(true);
        StartRoutine(PlayCharacter());
        StartRoutine(PlayExplosion());
        foreach (var particles in particleSystems) particles.Play();
        if (clipInfo?.Clip is { } sound) AudioPlayer.Instance?.PlaySound(sound.Name, true);
    }

    IEnumerator PlayCharacter()
    {
        yield return null;
        for (int i = 0; i < charAni.clips.Count; i++)
        {
            charAni.curAnimation?.CrossFade(charAni.clips[i].Name);
            if (IsBalckCat && i == 1) MakeOff();
            for (float time = 0; time < charAni.clips[i].Length; time += Time.Delta) yield return null;
            yield return null;
        }
    }

    IEnumerator PlayExplosion()
    {
        yield return null;
        foreach (var clip in boomAni.clips)
        {
            boomAni.curAnimation?.CrossFade(clip.Name);
            for (float time = 0; time < clip.Length; time += Time.Delta) yield return null;
            yield return null;
        }
        boomCopy?.SetActive(true);
        boomCopyEffect?.Play();
        Character.Instance.NotifyOnMineCarSpeedUpStart();
        boomAni.curAnimation?.Object.SetActive(false);
        ShowPicture(false);
    }

    void MakeOff()
    {
        ShowPicture(false);
        if (boxCollider != null) boxCollider.Enabled = false;
        if (blackCatTrans == null) return;
        blackCatTrans.LocalAngles = Vector3.Zero;
        StartRoutine(RunAhead(blackCatTrans));
    }

    /// <summary>Twice as fast as the runner.</summary>
    IEnumerator RunAhead(Transform cat)
    {
        float way = 0;
        for (float time = 0; time < hideBlackCatTime; time += Time.Delta)
        {
            way += 2 * Game.Instance.currentLevelSpeed * Time.Delta;
            cat.LocalPosition = blackOriPos + new Vector3(0, 0, way);
            yield return null;
        }
        PutCatBack();
    }

    void PutCatBack()
    {
        if (blackCatTrans == null) return;
        blackCatTrans.LocalPosition = blackOriPos;
        blackCatTrans.LocalAngles = facingRunner;
    }

    void ShowPicture(bool on) => cameraBC?.Object.SetActive(on);
}
