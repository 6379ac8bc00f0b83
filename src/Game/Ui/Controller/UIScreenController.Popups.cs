namespace LarderLane;

// The queue of popups. The first one lies on top; those behind it lie below it or have not been shown yet.
public sealed partial class UIScreenController
{
    readonly List<string> _popupQueue = [], _delayedPopups = [];
    bool _popupActive;

    /// <summary>Once: the next popup that closes sends all others into waiting, until <see cref="RequeueDelayedPopups"/>.</summary>
    public bool doSaveAndDelayRemainingPopups;

    /// <summary>Once: nobody hears that the last popup has closed.</summary>
    public bool ignoreLastPopupClosed;

    public string LastPopName { get; private set; } = "";

    /// <summary>Raised whenever a popup is about to be shown, and also when none is left to show.</summary>
    public event Action? OnPopupShown;
    public event Action<string>? OnPopupClosed;
    public event Action? OnLastPopupClosed;

    // ---- what is open

    public string GetCurrentPopupName() => _popupQueue.Count == 0 ? "" : _popupQueue[0];
    public string CurrentPopupName => GetCurrentPopupName();
    public string PopupQueuePeek => GetCurrentPopupName();

    /// <summary>The popup over which the not-enough popup lies; the front one when it is alone.</summary>
    public string GetCurrentPopupName_notenough() => _popupQueue.Count > 1 ? _popupQueue[1] : GetCurrentPopupName();
    public string PopupQueueSecond => GetCurrentPopupName_notenough();

    public bool HasPopupName(string name) => _popupQueue.Contains(name);
    public bool IsPopupAlreadyQueued(string name) => _popupQueue.Contains(name);
    public bool IsPopupQueueEmpty => _popupQueue.Count == 0;
    public bool isShowingPopup => _popupQueue.Count > 0;

    // ---- opening

    /// <summary>What a runner can ask for; everything else would open by itself.</summary>
    static bool BelongsToRun(string name) => name is nameof(UITypeName.PausePopup) or nameof(UITypeName.SprintTip)
        or nameof(UITypeName.NotEnoughCoinKeyPopup) or nameof(UITypeName.SaveMeShop);

    /// <summary>Shows a popup now, over the present one.</summary>
    public void PushPopup(string name)
    {
        if (AfterRun.IsFarOff && !BelongsToRun(name))
        {
            AfterRun.Do(() => PushPopup(name));
            return;
        }
        _PushPopup(name);
        LastPopName = name;
    }

    void _PushPopup(string? name)
    {
        string before = GetCurrentPopupName();
        if (!string.IsNullOrEmpty(name))
        {
            _popupQueue.Remove(name);
            _popupQueue.Insert(0, name);
        }
        _ActivateNextPopup(before);
        StopAllAnimationSound();
    }

    /// <summary>Shows a popup when all others have closed.</summary>
    public void QueuePopup(string? name)
    {
        messageHelper?.DisableShowLabel();
        if (!string.IsNullOrEmpty(name))
        {
            _popupQueue.Remove(name);
            _popupQueue.Add(name);
        }
        if (!_popupActive) _ActivateNextPopup("");
    }

    public void QueuePopupRightAfterCurrentActivePopup(string name)
    {
        if (_popupQueue.Count == 0) QueuePopup(name);
        else _popupQueue.Insert(1, name);
    }

    void _ActivateNextPopup(string lastTopPopupName)
    {
        OnPopupShown?.Invoke();
        if (_popupQueue.Count == 0)
        {
            UIModelController.Instance?.ActivateAnchors(true);
            return;
        }
        string front = _popupQueue[0];
        for (int i = 0; i < _popupQueue.Count; i++)
        {
            if (GetUI(_popupQueue[i]) is not { isActive: true } shown) continue;
            if (_popupQueue[i] == front) shown.GainFocus();
            else shown.LooseFocus();
        }
        if (UIModelController.Instance is { } models)
        {
            models.ActivateAnchors(
                front is nameof(UITypeName.TryPopup) or nameof(UITypeName.CharacterBufferPopup) or nameof(UITypeName.SubscribePopup));
            models.UnlockCharAnchor.Active = front == nameof(UITypeName.CharacterTipPopup);
        }
        var popup = GetUI(front) ?? _LoadUIToCache(front, true);
        if (_popupQueue.Count == 1) TopScreen?.LooseFocus();
        if (popup != null)
        {
            if (front != lastTopPopupName)
            {
                PutInto(popupAnchor, popup);
                popup.parentScreen = lastTopPopupName;
                if (!popup.hasInit) popup.Init();
                popup.Show();
            }
            popup.Object.SetLast();
        }
        _popupActive = _popupQueue.Count > 0;           // it may have closed itself at once
    }

    // ---- closing

    /// <summary>Closes the popup on top.</summary>
    public void ClosePopup(object? sender = null) => _RemovePopup("");

    /// <summary>Closes one popup, wherever it lies.</summary>
    public void RemovePopup(string name)
    {
        if (HasPopupName(name)) _RemovePopup(name);
    }

    public void CloseAllPopups()
    {
        while (_popupQueue.Count > 0) _RemovePopup("");
    }

    /// <summary>Closes the shown popups from the top down to the given one.</summary>
    public void CloseActivePopups(string popupToStopAt)
    {
        int last = _popupQueue.IndexOf(popupToStopAt);
        foreach (string name in _popupQueue.Take(last + 1).Where(name => GetUI(name) is { isActive: true }).ToArray()) _RemovePopup(name);
    }

    void _RemovePopup(string name)
    {
        if (_popupQueue.Count == 0) return;
        if (name == "") name = _popupQueue[0];
        _popupQueue.Remove(name);
        if (GetUI(name) is { } popup)
        {
            popup.Hide();
            popup.parentScreen = "";
            if (popup.coinAmount != null) CountNoMore();
            if (name == TopScreenName) _ShowScreen(name, popup);            // the shop can be both
        }
        if (_popupQueue.Count == 0) TopScreen?.GainFocus();
        OnPopupClosed?.Invoke(name);
        _popupActive = false;
        if (doSaveAndDelayRemainingPopups) SaveAndDelayPopups();
        _ActivateNextPopup("");
        if (_popupQueue.Count > 0 || OnLastPopupClosed == null) return;
        if (ignoreLastPopupClosed) ignoreLastPopupClosed = false;
        else OnLastPopupClosed();
    }

    // ---- hiding without closing

    public void HidePopup() => HidePopup(GetCurrentPopupName());

    public void HidePopup(string name)
    {
        if (GetUI(name) is { isActive: true } popup) popup.Hide();
    }

    public void HidePopupQueue()
    {
        foreach (string name in _popupQueue.ToArray()) HidePopup(name);
    }

    public void ShowPopupQueue() => _ActivateNextPopup("");

    public void SaveAndDelayPopups()
    {
        doSaveAndDelayRemainingPopups = false;
        _delayedPopups.AddRange(_popupQueue);
        _popupQueue.Clear();
    }

    public void RequeueDelayedPopups()
    {
        string[] delayed = [.. _delayedPopups];
        _delayedPopups.Clear();
        foreach (string name in delayed) QueuePopup(name);
    }

    public void StopAllAnimationSound()
    {
        var sounds = XAudioPlayer.Instance;
        sounds.StopMainScreenAnimationSound();
        sounds.StopDinnerScreenAnimationSound();
        sounds.StopCharacterScreenAnimationSound();
    }
}
