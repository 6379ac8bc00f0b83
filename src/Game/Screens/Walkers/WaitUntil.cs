namespace LarderLane;

/// <summary>Goes on when the main menu is seen with nothing in front of it.</summary>
public sealed class WaitUntil : Point
{
    UIScreenController? uiscreen;

    public override void OnStart(PointsManager walker) => uiscreen = UIScreenController.Instance;

    public override bool OnUpdate(PointsManager walker)
    {
        if (uiscreen is { TopScreenName: nameof(UITypeName.FrontUI), IsPopupQueueEmpty: true }) walker.GoToNextPoint();
        return false;
    }
}
