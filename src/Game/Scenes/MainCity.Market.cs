using static LarderLane.Lane;

namespace LarderLane;

/// <summary>The pieces of the market street, from easy ones to dense ones.</summary>
partial class Scenes
{
    const float BeyondBeginners = 8000;

    static IEnumerable<SceneObject> MakeMarketStreet()
    {
        // ---- for the first thousand metres: one thing at a time, and room to think

        yield return Market("Morning Bread").From(0, BeyondBeginners)
            .Coins(Middle, 30, 5).JumpBarrier(Middle, 150).CoinArc(Middle, 150)
            .Train(Left, 120, 2).RollBar(Right, 170).Coins(Middle, 215, 4)
            .Ramp(Middle, 300, 2).RampCoins(Middle, 300).RoofCoins(Middle, 345, 7).JumpBarrier(Left, 320).RollBar(Right, 350).Build();
    }

    static Stretch Market(string name, float length = 480)
    {
        var stretch = new Stretch(harbour, name, length);
        new Town(stretch).Street();
        return stretch;
    }
}
