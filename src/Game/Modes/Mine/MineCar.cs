namespace LarderLane;

/// <summary>A ride in the mine cart. It ends when the runner leaves the cart, and only then.</summary>
public sealed class MineCar : CharacterAttachment<MineCar>
{
    const string Rolling = "mine_loop";

    public bool InMinCar;

    /// <summary>The cart rumbles while it is on the rails.</summary>
    public bool PlayMineRunSound = true;

    public event Action? OnMineCarStart, OnMineCarStop;

    public override bool ShouldPauseInFlypack => false;

    public override IEnumerator Begain()
    {
        var (game, character) = (Game.Instance, Character.Instance);
        Start(game, character);
        while (InMinCar)
        {
            if (PlayMineRunSound && !game.isDead && !MineBoundJump.Instance.isActive && character.IsGrounded.Value)
                AudioPlayer.instance?.PlayCharModelSound(Rolling, false);
            else AudioPlayer.instance?.StopSound(Rolling);
            yield return null;
        }
        AudioPlayer.instance?.StopSound(Rolling);
        PlayMineRunSound = false;
        if (character.characterModel.meshMineCar is { } cart) cart.Enabled = false;
        if (CoinMagnet.Instance.IsActive) CoinMagnet.Instance.Hold();
        if (OnMineCarStop == null || MineBoundJump.Instance.isActive || !game.IsInGame.Value) yield break;
        game.forceChangeScreenBg = true;
        OnMineCarStop();
    }

    public override void Pause()
    {
        base.Pause();
        AudioPlayer.instance?.StopSound(Rolling);
    }

    void Start(Game game, Character character)
    {
        Paused = false;
        if (character.isStumbling) character.StopStumble();
        if (OnMineCarStart != null)
        {
            game.forceChangeScreenBg = true;
            OnMineCarStart();
        }
        if (character.characterModel.meshMineCar is { } cart)
        {
            cart.Transform.LocalPosition = Vector3.Zero;
            cart.Enabled = true;
        }
        PlayMineRunSound = true;
    }
}
