using static LarderLane.Widgets;

namespace LarderLane;

/// <summary>What somebody without a registered age, or too young for more, may spend.</summary>
static class PocketMoney
{
    const float Width = 600, Height = 660, Inside = 530;

    internal static SceneObject Make()
    {
        var tip = new VsitorAndYoungPayTip { mode = TipMode.VisitorAndYoungPayTip };
        tip.VisitorPayTip = Ui.Stretched("Visitor").Holding(Words("Pay_Visitor", -70, 130));
        tip.youngLess8 = Ui.Stretched("Under8").Holding(Words("Pay_Under8", -70, 130));
        tip.young8_16 = Band("From8", tip.dayAllPlay8_16, tip.monthAllPlay8_16, out tip.daypay_8_16, out tip.monthpay_8_16);
        tip.young16_18 = Band("From16", tip.dayAllPlay16_18, tip.monthAllPlay16_18, out tip.daypay_16_18, out tip.monthpay_16_18);
        tip.YoungPayTip = Ui.Stretched("Young").Holding(tip.youngLess8, tip.young8_16, tip.young16_18);
        return Asking("PocketMoneyTip", Width, Height, "Pay_Title", () => TipManager.CloseTip(tip.mode),
            Stage(0, 170, Inside, 176, Tones.Sky, Picture("Icon", 0, 2, 144, 144, Icons.Get("Coins3"))),
            tip.VisitorPayTip, tip.YoungPayTip, MainButton("Ok", 0, 92 - Height / 2, 300, tip.OnClickClose, "Tip_Ok")).With(tip);
    }

    static SceneObject Band(string name, int day, int month, out Text paidToday, out Text paidThisMonth) => Ui.Stretched(name).Holding(
        Words("Pay_Limit", 34, 70), Sum("Mission_Today", -44, day, out paidToday), Sum("Pay_Month", -122, month, out paidThisMonth));

    static SceneObject Words(string key, float y, float height) => Saying("Text", 0, y, 520, height, Lettering.Head with { Size = 32 }, key);

    static SceneObject Sum(string key, float y, int limit, out Text paid)
    {
        var amount = Label("Paid", 68, 4, 110, 44, Lettering.Button);
        paid = amount.Get<Text>()!;
        return Ui.Box(key, 0, y, Inside, 70).With(new Image { Sprite = Skins.Groove, TakesTaps = false }).Holding(
            Saying("When", -126, 4, 240, 46, Lettering.Label with { Size = 28 }, key), amount,
            Label("Limit", 184, 4, 120, 44, Lettering.Button, "/ " + limit.ToString()));
    }
}
