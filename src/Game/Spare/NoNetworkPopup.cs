/*
 * Show starts a routine that closes the popup through the screen controller, and Hide puts the
 * actual hiding off by a second.
 */
namespace LarderLane;

/// <summary>A notice that closes itself.</summary>
public sealed class NoNetworkPopup : UIBaseScreen
{
    public float duartion = 1.5f;
    public SceneObject? tween, background;

    public override void Show()
    {
        base.Show();
        StartRoutine(Close());
    }

    IEnumerator Close()
    {
        // Counts real seconds, so the notice goes away even while the time scale is zero.
        yield return Wait.RealSeconds(duartion);
        UIScreenController.Instance?.ClosePopup();
    }

    public override void Hide() => StartRoutine(HideLater());

    IEnumerator HideLater()
    {
        yield return Wait.Seconds(1);
        base.Hide();
    }
}
