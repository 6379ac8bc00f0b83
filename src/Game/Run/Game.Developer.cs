namespace LarderLane;

/// <summary>Keys that help while working on the game. They only answer when "developerKeys" is set in the settings file.</summary>
partial class Game
{
    const int GiftOfGems = 100, GiftOfCoins = 10000, ObstaclesCleared = 1500;

    protected override void Update()
    {
        if (GameSettings.Current.developerKeys) HandleDebugControls();
    }

    public void HandleDebugControls()
    {
        if (characterState == null) return;
        if (Input.WentUp(Key.O)) PickCollection(IngameScreen.instance?.curCollectionId ?? 0);
        if (Input.WentUp(Key.F)) PickupFlypack();
        if (Input.WentUp(Key.B))
        {
            character.showSpacePlane(false);
            SetTransitionCityOrder(CityTransitionType.Boss_Enter);
            ChangeState(traversingCity);
        }
        if (Input.WentUp(Key.N)) ChangeState(traversingCity);
        if (Input.WentDown(Key.Q)) PlayerInfo.Instance.amountOfKeys += GiftOfGems;
        if (Input.WentUp(Key.Q)) trackController.RemovePieceObstacles(character.characterRoot.Position.Z + ObstaclesCleared, false);
        if (Input.WentDown(Key.E)) PlayerInfo.Instance.amountOfCoins += GiftOfCoins;
        if (Input.WentDown(Key.Space) && System.Diagnostics.Debugger.IsAttached) System.Diagnostics.Debugger.Break();
        if (Input.WentDown(Key.S)) Give(PowerUpKind.Shoes);
        if (Input.WentDown(Key.M)) Give(PowerUpKind.Magnet);
        if (Input.WentDown(Key.W)) Give(PowerUpKind.DoubleScore);
        if (Input.WentDown(Key.D)) Give(PowerUpKind.DoubleCoins);
        if (Input.WentDown(Key.X))
        {
            attachment.Stop();
            stats.DropPowerups();
            lastControllerTime = Time.Now;
        }
        if (Input.WentDown(Key.N))
        {
            Megaheadstart();
            lastControllerTime = Time.Now;
        }
        if (Input.WentDown(Key.F12))
        {
            characterState?.HandleDoubleTap();
            lastControllerTime = Time.Now;
        }
    }

    void Give(PowerUpKind kind)
    {
        kind.Give(this);
        lastControllerTime = Time.Now;
    }
}
