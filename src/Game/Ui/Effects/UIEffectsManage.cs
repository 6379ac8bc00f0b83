namespace LarderLane;

/// <summary>
/// Ready-made effects: icons that fly to the counters and their sparks, celebrations, and the puffs at the runner's feet. At the start it
/// makes one group of them a frame, so that no frame stalls.
/// </summary>
public sealed partial class UIEffectsManage : Component, ISole<UIEffectsManage>
{
    /// <summary>The puff appears where the runner will be after so many frames.</summary>
    const float FramesAhead = 6;

    public static UIEffectsManage? Instance => ISole<UIEffectsManage>.Instance;

    public List<CoinFly> mCoinPrefab_move = [], mCoinPrefab_Get = [], mCoinPrefab_Pay = [];
    public CharEffect? mVFX_Char_Dodge, mVFX_Char_Jump, mVFX_Char_Slide, mVFX_Char_FallInWater;
    public InterfaceParticles? mVFX_UI__Prop_levelUp, mVFX_UI_Char_Unlock, mVFX_UI_Char_UpgradePower;
    public Vector3 CharUpgradePoweroffset;
    public CoinsAnimation? m_coinsani;
    public SceneObject? SceneBg;

    /// <summary>The canvas in which icons and sparks fly.</summary>
    public SceneObject? flyingLayer;

    public List<CoinFly> M_CoinPrefab_move = [], M_CoinPrefab_Get = [], M_CoinPrefab_Pay = [];
    public ParticleSystem? M_VFX_Char_Dodge, M_VFX_Char_Jump, M_VFX_Char_Slide, M_VFX_Char_FallInWater;
    public InterfaceParticles? M_VFX_UI_Prop_levelUp, M_VFX_UI_Char_Unlock, M_VFX_UI_Char_UpgradePower;

    protected override void Start() => StartRoutine(SetUp());

    IEnumerator SetUp()
    {
        M_CoinPrefab_move.AddRange(mCoinPrefab_move.Select(static entry => new CoinFly { mflytype = entry.mflytype, icon = entry.icon }));
        yield return null;
        M_CoinPrefab_Get.AddRange(mCoinPrefab_Get.Select(entry => new CoinFly { mflytype = entry.mflytype, ps = Make(entry.ps) }));
        yield return null;
        M_CoinPrefab_Pay.AddRange(mCoinPrefab_Pay.Select(entry => new CoinFly { mflytype = entry.mflytype, ps = Make(entry.ps) }));
        yield return null;
        M_VFX_Char_Dodge = Make(mVFX_Char_Dodge);
        yield return null;
        M_VFX_Char_Jump = Make(mVFX_Char_Jump);
        yield return null;
        M_VFX_Char_Slide = Make(mVFX_Char_Slide);
        yield return null;
        M_VFX_Char_FallInWater = Make(mVFX_Char_FallInWater);
        yield return null;
        M_VFX_UI_Prop_levelUp = Make(mVFX_UI__Prop_levelUp);
        yield return null;
        M_VFX_UI_Char_Unlock = Make(mVFX_UI_Char_Unlock);
        yield return null;
        M_VFX_UI_Char_UpgradePower = Make(mVFX_UI_Char_UpgradePower);
        yield return null;
        m_coinsani?.COIN();
    }

    InterfaceParticles? Make(InterfaceParticles? template)
    {
        if (template == null) return null;
        var made = template.Object.Clone();
        made.Get<InterfaceParticles>()!.PlaysOnEnable = false;
        made.SetParent(flyingLayer ?? Object, false);
        return made.Get<InterfaceParticles>();
    }

    ParticleSystem? Make(CharEffect? effect)
    {
        if (effect?.ps is not { } template) return null;
        var made = template.Object.Clone();
        made.Get<ParticleSystem>()!.PlaysOnAwake = false;
        made.SetParent(Object, false);
        return made.Get<ParticleSystem>();
    }

    // ---- money

    public SceneObject? GetCoin_move(fly_type type)
    {
        if (M_CoinPrefab_move.Find(entry => entry.mflytype == type)?.icon is { } icon) return icon;
        GlobalInit.LogError("have no this flytype prefab!" + type);
        return null;
    }

    /// <summary>The sparks on a counter that has received something.</summary>
    public InterfaceParticles? GetCoin_Get(fly_type type) => M_CoinPrefab_Get.Find(entry => entry.mflytype == type)?.ps;

    /// <summary>The sparks where something was paid.</summary>
    public InterfaceParticles? GetCoin_Pay(fly_type type) => M_CoinPrefab_Pay.Find(entry => entry.mflytype == type)?.ps;

    public void PayEffect(PriceType price, Vector3 position)
    {
        if (price is PriceType.coins or PriceType.gems) Play(GetCoin_Pay(price == PriceType.coins ? fly_type.Coin : fly_type.Gem), position);
    }

    // ---- the runner

    public void Play_Char_Dodge() => PlayAhead(M_VFX_Char_Dodge, mVFX_Char_Dodge);
    public void Play_Char_Jump() => PlayAhead(M_VFX_Char_Jump, mVFX_Char_Jump);
    public void Play_Char_Slide() => PlayAhead(M_VFX_Char_Slide, mVFX_Char_Slide);
    public void Play_CharFallInWater() => PlayAtRunner(M_VFX_Char_FallInWater, mVFX_Char_FallInWater, 0);

    static void PlayAhead(ParticleSystem? puff, CharEffect? effect) =>
        PlayAtRunner(puff, effect, (Game.Instance?.currentSpeed ?? 0) * Time.Delta * FramesAhead);

    static void PlayAtRunner(ParticleSystem? puff, CharEffect? effect, float ahead)
    {
        if (puff == null || Character.Instance?.characterModel is not { } model) return;
        puff.Object.Position = model.Transform.Position + effect!.offsetFromChar + new Vector3(0, 0, ahead);
        puff.Play();
    }

    // ---- celebrations

    public void Play_UI_Prop_Levelup(Vector3 position) => Play(M_VFX_UI_Prop_levelUp, position);
    public void Play_CharUnlock(Vector3 position) => Play(M_VFX_UI_Char_Unlock, position);
    public void Play_CharUpgradePower(Vector3 position) => Play(M_VFX_UI_Char_UpgradePower, position + CharUpgradePoweroffset);

    static void Play(InterfaceParticles? sparks, Vector3 position)
    {
        if (sparks == null) return;
        sparks.Object.Position = position;
        sparks.Play();
    }
}
