using static LarderLane.Widgets;

namespace LarderLane;

partial class WheelSurfPopup
{
    const int Arc = 20;

    [Template("UIPrefab/Popups/WheelSurfPopup")]
    static SceneObject Make()
    {
        var popup = new WheelSurfPopup
        {
            rewardItems =
            [
                Prize(WheelRewardType.Coin, 100, 0.22), Prize(WheelRewardType.Key, 3, 0.08), Prize(WheelRewardType.Scorebooster, 1, 0.15),
                Prize(WheelRewardType.Coin, 300, 0.14), Prize(WheelRewardType.Key, 1, 0.15), Prize(WheelRewardType.Headstart, 1, 0.12),
                Prize(WheelRewardType.Key, 10, 0.02), Prize(WheelRewardType.Coin, 150, 0.12),
            ],
            targetAngel = 2160, targetVelocity = 720, acc = 720, dec = 180, pointerTargetAngel = 26, pointerFrequency = WheelOfFortune.Segments,
        };
        popup.rewardDisplayWeights = [.. popup.rewardItems.Select(static _ => Arc)];
        popup.rewardUIs = new RewardUI[popup.rewardItems.Length];
        var prizes = new SceneObject[popup.rewardItems.Length];
        for (int i = 0; i < prizes.Length; i++)
        {
            prizes[i] = WheelOfFortune.Prize("Prize" + i, Icons.Get(IconOf(popup.rewardItems[i].type)), "", out var icon, out var count);
            popup.rewardUIs[i] = new() { icon = icon, count = count };
        }
        var wheel = WheelOfFortune.Make(180f / WheelOfFortune.Segments, out var node, prizes);
        var pointer = Ui.Box("Pointer", 0, 0, 0, 0);
        (popup.wheel, popup.pointer) = (node.Transform, pointer.Transform);
        wheel.Find("Body")!.Get<WheelBody>()!.Pointer = popup.pointer;

        var left = RedDot("Left", 182, 44, "0");
        left.LocalScale = new(1.5f);
        popup.buttonHelp = new LotteryButtonHelp { usecoinAmound = left.Find("Text")!.Get<Text>()! };
        var spin = WheelOfFortune.SpinButton("Spin", popup.buttonHelp.OnClick).With(popup.buttonHelp).Holding(left);
        popup.resting = Hidden(Saying("Resting", 0, 0, 620, 110, Lettering.Button, "Wheel_Tomorrow"));
        popup.mask = Hidden(Guard("Mask"));
        wheel.Holding(pointer, WheelOfFortune.HubPlate(Picture("Gift", 0, 3, 82, 82, Icons.Get("gift"))));
        return WheelOfFortune.Frame(popup, "Wheel_Prizes", wheel, out popup.CloseBtn, spin, popup.resting).Holding(popup.mask);
    }

    static WheelReward Prize(WheelRewardType type, int count, double probability) => new() { type = type, count = count, probability = probability };

    static string IconOf(WheelRewardType type) => type switch
    {
        WheelRewardType.Coin => "coins",
        WheelRewardType.Key => "gem",
        WheelRewardType.Scorebooster => "ScoreBooster",
        WheelRewardType.Headstart => "HeadStart",
        _ => "PuzzlePiece",
    };
}
