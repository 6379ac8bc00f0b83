namespace LarderLane;

/// <summary>The mail box. It shows the letters that the hub has; looking for new ones is not its business.</summary>
public sealed partial class MailPopup : UIBaseScreen, MsgMediator
{
    /// <summary>So many letters leave room for the mail box below them.</summary>
    const int FewLetters = 2;
    const float SecondsToWait = 5, SecondsToClose = 0.02f, SecondsOfArrival = 1;

    public LoopList mailVerticalScrollRect = null!;
    public SceneObject loadingObj = null!, loadFailedObj = null!, NoNetObj = null!;

    /// <summary>Why there are no letters: they are all read, or nothing has been heard of them.</summary>
    public SceneObject emptyBox = null!, lateMail = null!;
    public SceneObject letters = null!, mailbox = null!;
    public bool closing;

    Routine? _timeOut;
    double _filled;

    static List<XGlobal.MailData> Mails => XGlobal.instance.mailDataList;
    bool HasRows => mailVerticalScrollRect.Count > 0;

    /// <summary>The letters still fall onto the table one after the other.</summary>
    public bool HasNewList => Time.RealNow - _filled < SecondsOfArrival;

    protected override void Start() => MsgFacade.registorMediator(this);

    public override void Show()
    {
        base.Show();
        mailVerticalScrollRect.Count = 0;
        mailVerticalScrollRect.Clear();
        InitShow();
    }

    public void InitShow()
    {
        NoNetObj.Active = loadFailedObj.Active = false;
        RequestMailTimeOut(SecondsToWait);
        closing = false;
        loadingObj.Active = !HasRows;
        letters.Active = HasRows;
        UpdateMailList();
    }

    public void UpdateMailList()
    {
        if (Mails.Count == 0) return;
        loadingObj.Active = loadFailedObj.Active = false;
        letters.Active = true;
        mailbox.Active = Mails.Count <= FewLetters;
        _filled = Time.RealNow;
        mailVerticalScrollRect.Count = Mails.Count;
        mailVerticalScrollRect.Refill();
    }

    public override void Hide()
    {
        StopMailTimeOutCor();
        closing = false;
        base.Hide();
    }

    public XGlobal.MailData? GetMailbyIdx(int index) => Mails.ElementAtOrDefault(index);

    public void handleMsg(MsgType type, object? body, Action? first, Action? second)
    {
        if (type != MsgType.RequestMailDataCallBack || !isActive) return;
        if (!HasRows) InitShow();
        else if (Mails.Count > 0)
        {
            mailVerticalScrollRect.Count = Mails.Count;         // a row must never show one letter and open another
            mailVerticalScrollRect.Refresh();
        }
    }

    // ---- nothing comes

    public void RequestMailTimeOut(float seconds)
    {
        StopMailTimeOutCor();
        _timeOut = StartRoutine(DelayInvoke.start(QueryMailDataCallBack, seconds));
    }

    public void StopMailTimeOutCor() => _timeOut?.Stop();

    public void QueryMailDataCallBack()
    {
        StopMailTimeOutCor();
        if (Mails.Count == 0)
        {
            loadingObj.Active = false;
            emptyBox.Active = XGlobal.instance.HasMailAnswer;
            lateMail.Active = !emptyBox.Active;
            (LocalDB.HasService ? loadFailedObj : NoNetObj).Active = true;
        }
        else if (!HasRows) InitShow();
        GlobalInit.Log($"Mail data query call back, time: {Time.Now}, data count: {Mails.Count}");
    }

    // ---- closing

    public override void OnBack() => OnClose();
    public void OnClose() => DelayClose(null);

    public void DelayClose(Action? finished)
    {
        if (closing || !isActive) return;
        closing = true;
        DelayInvoke.delayDo(() =>
        {
            NexoCloud.Instance.Statistics("Inter_UIswitch_Show");
            UIScreenController.Instance?.ClosePopup();
            finished?.Invoke();
        }, SecondsToClose);
    }
}
