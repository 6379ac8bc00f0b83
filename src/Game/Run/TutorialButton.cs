namespace LarderLane;

/// <summary>Answers a popup that explains something.</summary>
public sealed class TutorialButton : Component
{
    public const int NUMBER_OF_FREE_HELMETS = 3;

    public ButtonAction buttonAction;
    public TutorialPopupType tutorialType;

    public void OnClick()
    {
        var screens = UIScreenController.Instance;
        if (buttonAction == ButtonAction.Ok) Answer(screens);
        screens?.ClosePopup();
    }

    void Answer(UIScreenController? screens)
    {
        switch (tutorialType)
        {
            case TutorialPopupType.Tasks1 or TutorialPopupType.Tasks2 or TutorialPopupType.ChangeLogEndGame: screens?.QueuePopup("Task_popup"); break;
            case TutorialPopupType.Facebook or TutorialPopupType.CollectFromFriends: screens?.PushScreen("FriendsUI"); break;
            case TutorialPopupType.Helmets:
                screens?.QueuePopup("HelmetPopup");
                PlayerInfo.Instance.IncreaseUpgradeAmount(PropType.helmet, NUMBER_OF_FREE_HELMETS);
                break;
            case TutorialPopupType.ChangeLog: break;
            default: GlobalInit.LogError("tutorialType was not defined in " + Object.Name); break;
        }
    }
}
