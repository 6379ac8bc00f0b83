namespace LarderLane;

/// <summary>The way from one city into the next, behind a flash of light.</summary>
public sealed class TraversingCity : RunMode<TraversingCity>
{
    const float SecondsLonger = 0.2f, ClearedAhead = 100, ClearedAfterFall = 300, SafeHeight = 10;

    public Color color = Color.White;
    public float fadeUpTime = 0.35f, waitTime = 0.3f, fadeDownTime = 0.6f;
    CameraCulling cameraCulling => CharacterCamera.Instance.Get<CameraCulling>()!;

    /// <summary>Where the runner stands in the new city.</summary>
    public Vector3 position;

    static Game game => Game.Instance;
    static Character character => Character.Instance;
    static TrackController track => TrackController.Instance;

    public override IEnumerator Begin()
    {
        var (left, entered) = (game.preTransType, game.curTransType);
        bool fallen = left == CityTransitionType.FallingCity_Enter, flashes = fallen || left == CityTransitionType.MainCity_Enter;
        if (entered == CityTransitionType.Boss_Enter)
        {
            ChangeCity();
            LayStreet();
        }
        else
        {
            AudioPlayer.Instance?.PlaySound("portal_pass", true);
            if (flashes)
            {
                cameraCulling.SetToAndThenBack(color, fadeUpTime, waitTime, fadeDownTime);
                for (float factor = 0; factor < fadeUpTime; factor += Time.Delta) yield return null;
            }
            ChangeCity();
            bool abroad = track.GetCurrentCity()!.order != 0;
            if (abroad || fallen)
            {
                track.SetCharacterPosition(character);
                position = character.Transform.Position;
                CharacterCamera.Instance.Reset(position, Quaternion.Identity, true);
            }
            if (fallen) track.LayRelicToCityPieces();
            LayStreet();
            if (abroad || fallen) track.RemovePieceObstacles(character.characterRoot.Position.Z + (fallen ? ClearedAfterFall : ClearedAhead), false);
            if (flashes)
                for (float factor = 0; factor < waitTime + SecondsLonger; factor += Time.Delta) yield return null;
        }
        if (left <= CityTransitionType.Boss_Enter && entered > CityTransitionType.Boss_Enter && character.trackIndex != 1)
            character.ChangeTrack(1 - character.trackIndex, Running.Instance.characterChangeTrackLength / game.currentSpeed, false, false);
        DelayInvoke.delayDo(LiftOut, 1, true);
        game.ChangeState(Running.Instance);
    }

    static void ChangeCity()
    {
        track.SetPreCityOrder(track.GetCurrentCity()!.order);
        track.SetPreCitySubOrder(track.GetCurrentSubScene()!.order);
        track.ChangeToNextCity(true);
    }

    static void LayStreet()
    {
        game.LayTrackChunks();
        LetItSnow();
    }

    /// <summary>At home it snows in the first street only.</summary>
    public static void LetItSnow()
    {
        var city = track.GetCurrentCity()!;
        CharacterRendering.Instance.ActivateSnow(city.allowSnow && (city.order != 0 || track.GetCurrentSubScene()!.order == 0));
    }

    /// <summary>Who has slipped below the new ground comes back up.</summary>
    static void LiftOut()
    {
        if (character is { IsDestroyed: false } && character.Transform.Position.Y < 0)
            character.Transform.Position = character.Transform.Position with { Y = SafeHeight };
    }
}
