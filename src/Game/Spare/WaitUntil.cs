namespace LarderLane;

/// <summary>Goes on when the main menu is seen with nothing in front of it.</summary>
public sealed class WaitUntil : Point
{
    public override bool OnUpdate(PointsManager walker)
    {
        if (UIScreenController.Instance is { TopScreenName: nameof(UITypeName.FrontUI), IsPopupQueueEmpty: true }) walker.GoToNextPoint();
        return false;
    }
}
