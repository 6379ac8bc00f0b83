using static LarderLane.Lane;

namespace LarderLane;

/// <summary>The pieces that come only when they are called for.</summary>
partial class Scenes
{
    /// <summary>A flight of the longest time at full speed wants as many pieces below it.</summary>
    const int PiecesBelowAFlight = 11;

    /// <summary>Worth seeing from above.</summary>
    static readonly Sight[] aboveSights = [Sight.Fountain, Sight.None, Sight.Steamer, Sight.Bandstand, Sight.Regatta, Sight.Wheel];

    static IEnumerable<SceneObject> MakeSpecialPieces(int scene)
    {
        Func<string, float, Sight, Stretch> street = scene == 0 ? Market : Quay;
        return
        [
            street("Way Out", UsualLength, Sight.None).With(static piece => piece.trackPieceType = TrackPieceType.SubsceneTransition)
                .AddTall(harbour.Show("portal", new(0, 0, 240))).Coins(Middle, 60, 8).JumpBarrier(Left, 140).RollBar(Right, 140)
                .Ramp(Middle, 300, 1).RampCoins(Middle, 300).Train(Left, 310, 1).JumpBarrier(Right, 340).Build(),

            street("Landing", UsualLength, Sight.Flags).With(static piece => piece.trackPieceType = TrackPieceType.Jetpacklanding)
                .Coins(Middle, 120, 6).CoinsAcross(Middle, Left, 230).JumpBarrier(Middle, 400).RollBar(Right, 400).Build(),

            street("Present Day", UsualLength, Sight.Flags).With(static piece => piece.trackPieceType = TrackPieceType.Bonus)
                .Coins(Left, 40, 9).Coins(Middle, 40, 9).Coins(Right, 40, 9).Pickup(PickUPEntityType.gem, Middle, 220)
                .CoinsAcross(Left, Middle, 240).CoinsAcross(Right, Middle, 240).Coins(Middle, 300, 8).JumpBarrier(Left, 360).RollBar(Right, 360).Build(),

            .. Enumerable.Range(1, PiecesBelowAFlight)
            .Select(i => street("Roofs " + i, UsualLength, aboveSights[i % aboveSights.Length])
                .With(static piece => piece.trackPieceType = TrackPieceType.Jetpack).Build()),

            scene == 0 ? MakeFirstLesson() : MakeWallLesson(),
        ];
    }

    /// <summary>The first run of all: each movement once, with time to try it. Who crashes is put back before the obstacle.</summary>
    static SceneObject MakeFirstLesson() => Market("First Steps", 1920).With(static piece => piece.trackPieceType = TrackPieceType.Tutorial)
        .Checkpoint(0).Coins(Middle, 60, 8)
        .Lesson(260, SwipeDir.Left, Middle).Train(Middle, 300, 2).Coins(Left, 310, 7)
        .Checkpoint(440).Lesson(520, SwipeDir.Right, Left).Train(Left, 560, 2).Coins(Middle, 580, 6)
        .Checkpoint(700).Lesson(780, SwipeDir.Up).JumpBarrier(Left, 820).JumpBarrier(Middle, 820).JumpBarrier(Right, 820).CoinArc(Middle, 820)
        .Checkpoint(960).Lesson(1040, SwipeDir.Down).RollBar(Left, 1080).RollBar(Middle, 1080).RollBar(Right, 1080).Coins(Middle, 1060, 5)
        .Checkpoint(1200).Train(Left, 1300, 2).RollBar(Middle, 1320).JumpBarrier(Right, 1320).Coins(Middle, 1290, 5)
        .Checkpoint(1460).Ramp(Middle, 1540, 2).RampCoins(Middle, 1540).RoofCoins(Middle, 1590, 6).JumpBarrier(Left, 1560).RollBar(Right, 1560)
        .Checkpoint(1720).Zone(1760, new Tutorial { endTutorial = true, allowHelmet = true }).Coins(Middle, 1780, 7).Build();

    /// <summary>Running along a wall, taught once.</summary>
    static SceneObject MakeWallLesson() => Quay("Along the Wall", 960).With(static piece => piece.trackPieceType = TrackPieceType.Tutorial)
        .Coins(Middle, 60, 8).CoinsAcross(Middle, Right, 180).Coins(Right, 230, 4)
        .Zone(330, new Tutorial { displayMesh = true, meshDir = -90, IsWallWalkTutorial = true }).Wall(Right, 360, 200)
        .Zone(700, new Tutorial { endTutorial = true, IsWallWalkTutorial = true }).Build();
}
