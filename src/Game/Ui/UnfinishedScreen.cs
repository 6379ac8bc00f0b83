namespace LarderLane;

/// <summary>Stands in for a screen that has no template: its name and a way back.</summary>
public sealed class UnfinishedScreen : UIBaseScreen
{
    bool _isPopup;

    public static SceneObject Make(string name, bool isPopup)
    {
        var screen = new UnfinishedScreen { _isPopup = isPopup };
        // A screen's panel keeps the view free for what lies behind it.
        var (width, height, y) = isPopup ? (560f, 360f, 0f) : (420f, 150f, 460f);
        var panel = Widgets.Panel("Panel", 0, y, width, height).Holding(Widgets.Label("Name", 0, 0, width - 130, height - 70, Lettering.Head, name), Widgets.CloseButton(width, height, screen.OnBack));
        return isPopup ? Engine.Ui.Stretched(name).With(screen).Holding(Widgets.Shade(), panel) : Widgets.Screen(screen, panel);
    }

    public override void Show()
    {
        base.Show();
        // The same screen may be opened as a popup first and by its tab later.
        _isPopup = UIScreenController.Instance?.CurrentPopupName == Object.Name;
        Object.Find("Shade")?.SetActive(_isPopup);
        if (_isPopup) return;
        MainButtomButtonCtrl.Unlock();
        MainButtomButtonCtrl.instance?.RefreshToturailStep();
    }

    public override void OnBack()
    {
        if (_isPopup) base.OnBack();
        else if (UIScreenController.Instance is { } screens && screens.LastScreenName != "") screens.BackToPrevScreen();
        else Hide();
    }
}
