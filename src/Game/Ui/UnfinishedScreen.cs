using static LarderLane.Widgets;

namespace LarderLane;

/// <summary>Stands in for a screen that has no template: tells what will open here, and leads back.</summary>
public sealed class UnfinishedScreen : UIBaseScreen
{
    bool _isPopup;

    public static SceneObject Make(string name, bool isPopup)
    {
        var screen = new UnfinishedScreen { _isPopup = isPopup };
        const float width = 600, height = 620;
        var panel = Asking("Panel", width, height, "", screen.OnBack,
            Stage(0, 74, width - 90, 280, Tones.Sky,
                Picture("Picture", 0, 0, 210, 210, Icons.Get("hammer")).With(new Breathes { Depth = 0.04f, Speed = 2.6f })),
            Saying("Soon", 0, -122, width - 110, 56, Lettering.Big, "COMING_SOON"),
            Saying("Text", 0, -206, width - 110, 84, Lettering.Body with { Size = 26 }, "Soon_Text"));
        panel.LocalPosition = new(0, 40, 0);
        return isPopup ? Ui.Stretched(name).With(screen).Holding(Shade(), panel) : Widgets.Screen(screen, Shade(alpha: 0.4f), panel);
    }

    public override void Show()
    {
        base.Show();
        // The same screen may be opened as a popup first and by its tab later.
        _isPopup = UIScreenController.Instance?.CurrentPopupName == Object.Name;
        if (_isPopup) return;
        MainButtomButtonCtrl.Unlock();
        MainButtomButtonCtrl.instance?.RefreshToturailStep();
    }

    public override void OnBack()
    {
        if (_isPopup) base.OnBack();
        else MainButtomButtonCtrl.GoHome();
    }
}
