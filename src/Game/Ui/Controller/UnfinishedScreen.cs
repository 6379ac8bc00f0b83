using static LarderLane.Widgets;

namespace LarderLane;

/// <summary>An empty panel for a screen that has no template: there is a way back from everywhere.</summary>
public sealed class UnfinishedScreen : UIBaseScreen
{
    bool _isPopup;

    public static SceneObject Make(string name, bool isPopup)
    {
        var screen = new UnfinishedScreen { _isPopup = isPopup };
        var panel = Asking("Panel", 600, 480, "", screen.OnBack,
            Stage(0, 0, 510, 380, Tones.Sky, Picture("Picture", 0, 0, 210, 210, Icons.Get("hammer"))));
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
