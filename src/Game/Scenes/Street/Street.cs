using static LarderLane.Lane;

namespace LarderLane;

/// <summary>
/// A street of a city: its pieces, written with the words of <see cref="Stretch"/> in front of the street's own scenery. TSight is what
/// a piece of it can be remembered by.
/// </summary>
abstract class Street<TSight> : IStreet where TSight : struct, Enum
{
    /// <summary>The easy pieces have room enough between things; after the others one can take a breath before the next begins.</summary>
    protected const float EasyLength = 480, UsualLength = 540, LongLength = 780, SpringLength = 1120;

    /// <summary>Nobody is thrown into the air before he has run a little.</summary>
    protected const float AfterFirstSteps = 1000;

    /// <summary>Where the first of the easiest pieces stops coming and the first of the hardest begins: six hundred metres. The others follow one by one.</summary>
    protected const float BeyondBeginners = 5000, InFullStride = 8000;

    /// <summary>Two kilometres: not everybody comes here.</summary>
    protected const float FarOut = 16000;

    const int EasyPieces = 6;

    /// <summary>A flight of the longest time at full speed wants as many pieces below it.</summary>
    const int PiecesBelowAFlight = 11;

    int _easy;

    public abstract IEnumerable<Stretch> Pieces { get; }

    protected abstract StreetKit Kit { get; }

    /// <summary>Ground and scenery.</summary>
    protected abstract void Furnish(Stretch stretch, TSight sight);

    /// <summary>The bare street.</summary>
    protected Stretch Piece(string name, float length, TSight sight = default)
    {
        var stretch = new Stretch(Kit, name, length);
        Furnish(stretch, sight);
        return stretch;
    }

    /// <summary>The street's great chest lies before 300; whoever has it must get past those that guard it, from 400 on.</summary>
    protected abstract Stretch Guarded(Stretch treasure);

    protected Stretch Easy(string name, TSight sight = default) => Piece(name, EasyLength, sight).Finds()
        .From(0, BeyondBeginners + _easy++ % EasyPieces * (InFullStride - BeyondBeginners) / EasyPieces);

    protected Stretch Usual(string name, TSight sight = default) => Piece(name, UsualLength, sight).Finds().LastCoins();
    protected Stretch Long(string name, TSight sight = default) => Piece(name, LongLength, sight).Finds();

    /// <summary>Room for a spring's jump near its start, and for whoever comes down.</summary>
    protected Stretch Airy(string name, TSight sight = default) => Piece(name, SpringLength, sight).Finds().LastCoins();

    /// <summary>What comes only when it is called for: the way to the next street, and all that belongs to a flight.</summary>
    protected IEnumerable<Stretch> Special(string gate, TSight festive, params TSight[] fromAbove)
    {
        var wayOut = Piece("Way Out", UsualLength).As(TrackPieceType.SubsceneTransition);
        return
        [
            wayOut.AddTall(wayOut.Kit.Show(gate, new(0, 0, 240))).Coins(Middle, 60, 4).JumpBarrier(Left, 140).JumpBarrier(Middle, 140).CoinArc(Middle, 140).RollBar(Right, 140)
                .Ramp(Middle, 300, 1).RampCoins(Middle, 300).Train(Left, 310, 1).JumpBarrier(Right, 340)
                .RollBar(Left, 440).Late().RollBar(Right, 440).Late(),

            .. Festive(festive, fromAbove),
        ];
    }

    /// <summary>A present now and then, and all that belongs to a flight.</summary>
    protected IEnumerable<Stretch> Festive(TSight festive, params TSight[] fromAbove) =>
    [
        Piece("Landing", UsualLength, festive).As(TrackPieceType.Jetpacklanding)
            .Coins(Middle, 120, 6).CoinsAcross(Middle, Left, 230).JumpBarrier(Middle, 400).RollBar(Right, 400).RollBar(Left, 400).Late(),

        Piece("Soft Landing", UsualLength, festive).As(TrackPieceType.Jetpacklanding)           // the other may still lie behind the runner
            .Coins(Middle, 120, 6).CoinsAcross(Middle, Right, 230).RollBar(Middle, 400).Bush(Left, 400).RollBar(Right, 400).Late(),

        Piece("Present Day", UsualLength, festive).As(TrackPieceType.Bonus).Ribbon(24)
            .Coins(Left, 40, 9).Coins(Middle, 40, 9).Coins(Right, 40, 9)
            .RollBar(Left, 110).Late().RollBar(Middle, 110).Late().RollBar(Right, 110).Late().Pickup(PowerUpKind.Gem, Middle, 220)
            .CoinsAcross(Left, Middle, 240).CoinsAcross(Right, Middle, 240).Coins(Middle, 300, 8).JumpBarrier(Left, 360).RollBar(Right, 360)
            .Present(Middle, 440),

        Guarded(Piece("Treasure", LongLength, festive).With(static piece => piece.cityOnce = true).From(FarOut)
            .Coins(Left, 40, 9).Coins(Right, 40, 9).CoinsAcross(Left, Middle, 180).CoinsAcross(Right, Middle, 180).GreatChest(Middle, 270)),

        .. Enumerable.Range(1, PiecesBelowAFlight)
            .Select(i => Clouded(Piece("Roofs " + i, UsualLength, fromAbove[i % fromAbove.Length]), i).As(TrackPieceType.Jetpack)),
    ];

    /// <summary>Clouds that a flight passes on both sides.</summary>
    static Stretch Clouded(Stretch roofs, int number)
    {
        const int clouds = 8;
        for (int i = 0; i < clouds; i++)
        {
            int mixed = (number * clouds + i) * 7 % 11, side = i % 2 * 2 - 1;
            roofs.Add(StreetKit.Cloud(mixed % 3 == 0, new(side * (44 + 6 * mixed), 80 + 37 * mixed % 26, roofs.Length * (i + 0.5f) / clouds),
                70 + 20 * mixed, 0.7f + 0.07f * mixed));
        }
        return roofs;
    }
}
