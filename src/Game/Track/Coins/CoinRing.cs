/*
 * Sends the coins below this object flying to the runner once a collider tagged as the player
 * enters. Start notes where the particle objects rest and leaves them hidden. StartPickRingCion
 * collects the coins and glows afresh and starts one Pull routine per coin, so the coins fly side
 * by side. Pulls that carry a glow also show the shared particle objects and put them back at the
 * end.
 */
namespace LarderLane;

/// <summary>A ring of coins that all fly into the runner when he passes through it.</summary>
public sealed class CoinRing : Component
{
    public float pullSpeed = 100;
    public SceneObject[] particleObjs = [];
    readonly List<IPickup> coins = [];
    readonly List<Glow> glows = [];
    List<ParticleSystem> particleSystems = [];
    Vector3[] particleObjsOriPos = [];

    protected override void Start()
    {
        // The rest positions must be noted before the first PlayParticleSystems(false), which
        // reads them by the same index.
        particleObjsOriPos = [.. particleObjs.Select(static effect => effect.LocalPosition)];
        particleSystems = Object.GetAllInChildren<ParticleSystem>();
        PlayParticleSystems(false);
        Enabled = false;
    }

    void PlayParticleSystems(bool on)
    {
        if (on)
            foreach (var effect in particleObjs) effect.SetActive(true);
        foreach (var effect in particleSystems)
            if (on) effect.Play();
            else effect.Stop();
        if (on) return;
        for (int i = 0; i < particleObjs.Length; i++)
        {
            particleObjs[i].LocalPosition = particleObjsOriPos[i];
            particleObjs[i].SetActive(false);
        }
    }

    protected override void OnTriggerEnter(Collider other)
    {
        if (other.Tag != Tags.Player) return;
        if (LocalDB.soundOn) Get<AudioSource>()?.Play();
        StartPickRingCion();
    }

    public void StartPickRingCion()
    {
        coins.Clear();
        glows.Clear();
        Object.GetAllInChildren(coins);
        Object.GetAllInChildren(glows);
        // Coins and glows pair up by index: with five coins and two glows, coins 0 and 1 carry a
        // glow and the others get null.
        for (int i = 0; i < coins.Count; i++) StartRoutine(Pull(coins[i], i < glows.Count ? glows[i] : null));
    }

    IEnumerator Pull(IPickup coin, Glow? glow)
    {
        var (runner, place) = (Game.Instance.character, coin.Object.Parent);
        var (start, glowStart) = (coin.Transform.Position, glow?.Transform.Position ?? default);
        // A coin 50 away, with pullSpeed 100 and a normalized speed of 1, takes half a second.
        float seconds = Vector3.Distance(start, runner.Transform.Position) / (pullSpeed * Game.Instance.NormalizedGameSpeed);
        if (glow != null) PlayParticleSystems(true);
        yield return CoroutineC.Instance.StartCoroutineC(myTween.To(seconds, t =>
        {
            if (coin.Object.Parent != place) return;                    // the runner was quicker, and it may lie elsewhere by now
            var goal = Goal(runner, glow != null);
            // Squaring t makes the coin start slowly: at t = 0.5 it has covered a quarter of the
            // way. The goal is read anew at each step, so the coin follows a moving runner.
            coin.Transform.Position = Maths.Lerp(start, goal, t * t);
            if (glow != null) glow.Transform.Position = Maths.Lerp(glowStart, goal, t * t);
        }));
        if (glow != null) PlayParticleSystems(false);
        if (coin.Object.Parent == place) runner.NotifyPickup(coin);
    }

    static Vector3 Goal(Character runner, bool withGlow)
    {
        var model = CharacterRendering.Instance.characterModel;
        var magnet = MineCar.Instance.InMinCar ? model.mineMeshCoinMagnet : model.meshCoinMagnet;
        return !withGlow && magnet != null ? magnet.Transform.Position : model.Transform.Position;
    }
}
