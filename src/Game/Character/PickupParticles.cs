namespace LarderLane;

/// <summary>
/// What one hears and sees of a pickup. Coins taken in one jump climb a scale, coins on the ground begin it anew, and those of a flight
/// follow a curve of their own.
/// </summary>
public sealed class PickupParticles : Component
{
    const string CoinSound = "Zintra_Hr_coin", PowerUpSound = "Zintra_Hr_powerUp", PackSound = "sfx_game_getpack";
    const float FlightHeight = 80, GroundHeight = 0.1f;
    const int NotesOfCurve = 48, SemitonesOfOctave = 12;

    /// <summary>Where the runner can stand: coins on such a surface are no jump coins.</summary>
    static readonly (float From, float To)[] surfaces = [(8.795f, 8.805f), (9.95f, 10.05f), (28.95f, 29.05f), (34.95f, 35.05f)];

    public static readonly Vector3 coinEfxOffset = new(0, 0, 1.2f);

    public SceneObject? CoinEFX, DoubleCoinEFX, PowerUpEFX;
    public Curve compressCurve = Curve.Linear();
    public EffectDetails coinEffect = new(), powerupEffect = new(), doubleCoinEffect = new();

    /// <summary>Semitones; 12 is the sound as it was recorded.</summary>
    public List<int> slendro = [12, 13, 14, 15, 16, 17, 18, 19, 20, 21, 22, 23, 24, 25, 26, 27, 28];
    public int coinStairway, flyCount;

    Flypack? flypack;

    protected override void Start()
    {
        flypack = Flypack.Instance;
        if (flypack != null) flypack.OnStop += OnFlypackStop;
    }

    protected override void OnDestroy()
    {
        if (flypack != null) flypack.OnStop -= OnFlypackStop;
    }

    public void OnFlypackStop() => flyCount = 0;

    /// <summary>Puts the coin burst back to the runner's hands; the magnet moves it.</summary>
    public void ResetCoinEFX()
    {
        if (CoinEFX != null) CoinEFX.LocalPosition = coinEfxOffset;
    }

    public void PickedupCoin(IPickup pickup, bool nosound)
    {
        var at = pickup.Transform.Position;
        AudioPlayer.Instance?.PlaySound(CoinSound, NextPitch(at.Y), at);
        Burst(PlayerInfo.Instance.hasDoubleCoins ? doubleCoinEffect : coinEffect);
    }

    float NextPitch(float height)
    {
        if (height > FlightHeight)
        {
            coinStairway = 0;
            return MathF.Pow(2, compressCurve.Evaluate((float)flyCount++ / NotesOfCurve));
        }
        flyCount = 0;
        if (IsOnSurface(height)) coinStairway = 0;
        else if (coinStairway < slendro.Count - 1) coinStairway++;
        return MathF.Pow(2, slendro[coinStairway % slendro.Count] / (float)SemitonesOfOctave) / 2;
    }

    static bool IsOnSurface(float height)
    {
        if (height < GroundHeight) return true;
        foreach (var (from, to) in surfaces)
            if (height > from && height < to) return true;
        return false;
    }

    public void PickedupPowerUp(bool IsCardBag, bool isPlaySound)
    {
        if (IsCardBag)
        {
            AudioPlayer.Instance?.PlaySound(PackSound, true);
            AudioPlayer.Instance?.PlayCharModelSound(CharacterRendering.Instance.souceNames.HappyPick, true);
        }
        else if (isPlaySound) AudioPlayer.Instance?.PlaySound(PowerUpSound, true);
        PickedupDefaultPowerUp();
    }

    public void PickedupDefaultPowerUp() => Burst(powerupEffect);

    /// <summary>Bursts soon after each other are one long burst.</summary>
    static void Burst(EffectDetails effect)
    {
        effect.end = Time.Now + effect.duration;
        effect.curParticle?.Play();
    }

    protected override void Update()
    {
        End(coinEffect);
        End(doubleCoinEffect);
        End(powerupEffect);
    }

    static void End(EffectDetails effect)
    {
        if (effect.end == 0 || Time.Now < effect.end) return;
        effect.end = 0;
        effect.curParticle?.Stop();
    }
}
