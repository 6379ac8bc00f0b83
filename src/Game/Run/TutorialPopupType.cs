namespace LarderLane;

/// <summary>The explaining popups.</summary>
public enum TutorialPopupType
{
    _notSet, Tasks1, Tasks2, Facebook, CollectFromFriends, Helmets, ChangeLog, ChangeLogEndGame,
}
