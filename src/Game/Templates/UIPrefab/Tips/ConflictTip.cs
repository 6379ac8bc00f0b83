using static LarderLane.Widgets;

namespace LarderLane;

/// <summary>Two saved games side by side, with one thing a row, so that a look is enough to see which one is further.</summary>
static class ConflictTip
{
    const float Width = 680, Height = 900, Column = 290, Side = 158, Row = 58, FirstRow = 118;

    internal static SceneObject Make()
    {
        var tip = new GameDataConflictTip { mode = TipMode.GameDataConflictTip };
        var device = Saved("Device", -Side, Tones.Orange, "computer", "Save_Device", tip.Select_Device,
            out tip.device_level, out tip.device_score, out tip.device_coin, out tip.device_gem, out tip.device_charnum, out tip.device_lastplaytime);
        var cloud = Saved("Cloud", Side, Tones.Sky, "cloud", "Save_Cloud", tip.Select_Cloud,
            out tip.cloud_level, out tip.cloud_score, out tip.cloud_coin, out tip.cloud_gem, out tip.cloud_charnum, out tip.cloud_lastplaytime);
        tip.Save_Files = Panel("Save_Files", 0, 0, Width, Height, "Save_Title").Holding(
            Saying("Text", 0, 334, 600, 70, Lettering.Body with { Size = 25 }, "Save_Text"), device, cloud);
        tip.Device_save = Question("Device_save", Tones.Orange, "computer", "Save_Device", "Save_DeviceAsk",
            tip.Cancel_Device, tip.OnSelectLocalData);
        tip.Cloud_save = Question("Cloud_save", Tones.Sky, "cloud", "Save_Cloud", "Save_CloudAsk", tip.Cancel_Cloud, tip.OnSelectServerData);
        tip.save_success = Result("save_success", Tones.Leaf, "check", "Save_Done", tip);
        tip.save_failed = Result("save_failed", Tones.Coral, "close", "Save_Failed", tip);
        return Ui.Stretched("DataConflictTip").With(tip).Holding(tip.Save_Files, tip.Device_save, tip.Cloud_save, tip.save_success, tip.save_failed);
    }

    static SceneObject Saved(string name, float x, Tone tone, string icon, string key, Action choose,
        out Text level, out Text score, out Text coins, out Text gems, out Text characters, out Text played) =>
        Card(name, x, -64, Column, 690).Holding(
            Stage(0, 240, Column - 28, 180, tone, Picture("Icon", 0, 18, 120, 120, Icons.Get(icon))),
            Saying("Where", 0, 173, Column - 44, 44, Lettering.Button, key),
            Figure("Level", FirstRow, "LevelBadge", Lettering.Head with { Size = 38 }, out level),
            Figure("Score", FirstRow - Row, "trophy", Lettering.Head, out score),
            Figure("Coins", FirstRow - Row * 2, "coin", Lettering.Head, out coins),
            Figure("Gems", FirstRow - Row * 3, "gem", Lettering.Head, out gems),
            Figure("Characters", FirstRow - Row * 4, "character", Lettering.Head, out characters),
            Figure("Played", FirstRow - Row * 5, "clock", Lettering.Body with { Size = 21 }, out played),
            Button("Choose" + name, 0, -282, 240, 88, Skins.GreenButton, choose, "Save_Choose"));

    static SceneObject Figure(string name, float y, string icon, TextStyle style, out Text number)
    {
        number = new Text { Style = style, AlignX = Align.Start };
        return Ui.Box(name, 0, y, Column - 40, Row - 6).Holding(
            Picture("Icon", 32 - (Column - 40) / 2, 0, 46, 46, Icons.Get(icon)),
            Ui.Box("Number", 32, 0, Column - 110, Row - 10).With(number));
    }

    static SceneObject Question(string name, Tone tone, string icon, string titleKey, string textKey, Action back, Action go) =>
        Panel(name, 0, 0, 620, 560, titleKey).Holding(
            Stage(0, 110, 550, 200, tone, Picture("Icon", 0, 2, 150, 150, Icons.Get(icon))),
            Saying("Text", 0, -58, 540, 108, Lettering.Head, textKey),
            Button("Back", -140, -182, 240, 92, Skins.BlueButton, back, "Store_Cancel"),
            Button("Confirm" + name, 140, -182, 240, 92, Skins.GreenButton, go, "Save_Choose").With(new AnswersKeys()));

    static SceneObject Result(string name, Tone tone, string icon, string textKey, GameDataConflictTip tip) =>
        Panel(name, 0, 0, 600, 500, "Save_Title").Holding(
            Stage(0, 96, 530, 164, tone, Picture("Icon", 0, 2, 120, 120, Icons.Get(icon)).With(new Appears { From = 2 })),
            Saying("Text", 0, -36, 520, 88, Lettering.Head with { Size = 31 }, textKey),
            MainButton("Ok" + name, 0, -150, 300, tip.SucessorFailureConfirm, "Tip_Ok").With(new AnswersKeys()));
}
