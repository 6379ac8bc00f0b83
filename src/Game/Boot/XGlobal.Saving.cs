namespace LarderLane;

// Nobody plays for nothing: when the disk takes no more, the player hears of it, and again when everything is safe.
public sealed partial class XGlobal
{
    const float SecondsBetweenTries = 3;

    double _nextTry;
    bool _isWarned;

    void LookAfterSaving()
    {
        if (Time.RealNow < _nextTry || !LoadScene.finished || Game.Instance is { IsInGame.Value: true }) return;
        _nextTry = Time.RealNow + SecondsBetweenTries;
        if (Storage.IsRefused) PlayerInfo.Instance.SaveWithStore();
        if (Storage.IsRefused == _isWarned) return;
        _isWarned = !_isWarned;
        if (!_isWarned) TipManager.CloseTip(TipMode.SaveFails);
        TipManager.ShowTip(_isWarned ? TipMode.SaveFails : TipMode.SaveWorks);
    }
}
