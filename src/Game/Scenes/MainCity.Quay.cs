using static LarderLane.Lane;

namespace LarderLane;

/// <summary>The pieces along the quay.</summary>
partial class Scenes
{
    static IEnumerable<SceneObject> MakeQuay()
    {
        yield return Quay("First Catch").From(0, BeyondBeginners)
            .Coins(Right, 30, 5).JumpBarrier(Right, 150).CoinArc(Right, 150).RollBar(Middle, 150).Train(Left, 90, 2)
            .Ramp(Left, 300, 2).RampCoins(Left, 300).RoofCoins(Left, 345, 7).JumpBarrier(Middle, 330).Car(Right, 350).Build();
    }

    static Stretch Quay(string name, float length = 480)
    {
        var stretch = new Stretch(harbour, name, length) ;
        new Town(stretch).Quay();
        return stretch.With(static piece => piece.subscene = 1);
    }
}
