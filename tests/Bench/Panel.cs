/*
 * Builds an interface screen as a test load: a score box, a background panel and a row for every
 * entry in names, under one canvas. Make returns it unattached, so the caller has to add it to a
 * world, and a world must be current beforehand because its icon lookup is set there. Counting
 * keeps the score changing afterwards.
 */
namespace LarderLane.Bench;

/// <summary>
/// A screen as full as the game's fullest: a list of rows with pictures, texts in several scripts, bars and buttons; a score and a clock that change
/// every frame.
/// </summary>
static class Panel
{
    static readonly string[] names = ["Harbour soup", "Рыбный суп", "港口汤", "Sopa do porto", "항구 수프", "حساء الميناء", "ซุปท่าเรือ", "Zuppa del porto"];

    public static SceneObject Make()
    {
        World.Current.Interface.FindIcon = Icons.Get;
        var score = Ui.Box("Score", 0, 570, 400, 80);
        score.Add(new Text { Style = Lettering.Score });
        score.Add(new Counting());
        return new SceneObject("Screen", new RectTransform())
        {
            Components = [new Canvas { Order = 10 }],
            Children = [score, Picture("Back", 0, -40, 660, 1080, Skins.Panel), .. names.Select(Row)],
        };
    }

    static SceneObject Row(string name, int at)
    {
        // Rows step down by 122 and are 112 high, which leaves a gap of 10; the eighth sits at 390
        // - 854 = -464.
        var row = Picture("Row", 0, 390 - at * 122, 600, 112, Skins.Card);
        Picture("Icon", -240, 0, 84, 84, Icons.Get(at % 2 == 0 ? "Hamburger" : "Sushi")).SetParent(row, false);
        Label(-20, 24, 330, 44, name).SetParent(row, false);
        Label(-20, -26, 330, 34, $"{at * 3 + 1} / 20").SetParent(row, false);
        var button = Picture("Cook", 220, 0, 130, 76, Skins.GreenButton);
        button.Add(new Button());
        Label(0, 4, 110, 50, "1,250").SetParent(button, false);
        button.SetParent(row, false);
        return row;
    }

    static SceneObject Picture(string name, float x, float y, float width, float height, Sprite? sprite)
    {
        var box = Ui.Box(name, x, y, width, height);
        box.Add(new Image { Sprite = sprite });
        return box;
    }

    static SceneObject Label(float x, float y, float width, float height, string text)
    {
        var box = Ui.Box("Text", x, y, width, height);
        box.Add(new Text { Value = text, Style = Lettering.Label });
        return box;
    }

    sealed class Counting : Component
    {
        /// <summary>
        /// Needs a Text on the same object. The product differs from one frame to the next, so the
        /// text can't stay as it was: frame 100 gives 700, frame 101 gives 707.
        /// </summary>
        protected override void Update() => Get<Text>()!.SetNumber(Time.Frame * 7, digits: 6);
    }
}
