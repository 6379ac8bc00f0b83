/*
 * Shows short messages that go away by themselves, and places the tutorial's hand. Toasts wait in
 * a list that a single routine works through, one text at a time. Notices each have their own
 * object and timer, and go through Restart, which shows them anew and takes them away after some
 * seconds. Both end in GiveMenuFocusBack, so that the menu reacts again once nothing covers it.
 * The hand has no timer; PointAt only places it.
 */
namespace LarderLane;

// Toasts and notices, which nobody has to close, and the tutorial's hand.
public sealed partial class TipManager
{
    const float ToastSeconds = 1.2f, NoticeSeconds = 3, ArrowMargin = 1.1f;
    const string Sparks = "VFX_UI_GetBouns", NoticeState = "GameTip_Task";

    public Transform? normalTip, netErrorTip, WallWalkTip, bounsCardBagTip, dinnerFinishTip, taskTip, unlockCharacterTip, achieveTip, TutorialTip;
    public Image? achieveTipIcon;
    public List<string> normalTipList = [];

    /// <summary>
    /// One timer for each kind of notice, so that restarting one does not cut another short.
    /// </summary>
    Routine? normalTipCoroutine, bounsTipCoroutine, foodTipCoroutine, taskTipCoroutine, unlockCharacterTipCoroutine, achieveTipCoroutine,
        netErrorTimer, wallWalkTimer;

    // ---- toasts, one after the other

    void ShowToast(string? text)
    {
        if (normalTip == null || string.IsNullOrEmpty(text)) return;
        normalTipList.Add(text);
        // Starts a routine only when there is none or the last one has finished; a running one
        // picks up the new text by itself. Three texts sent at once thus take 3.6 seconds in all.
        if (normalTipCoroutine is not { IsFinished: false }) normalTipCoroutine = StartRoutine(ShowToasts(normalTip.Object));
    }

    IEnumerator ShowToasts(SceneObject toast)
    {
        while (normalTipList.Count > 0)
        {
            // Off and on again, so that the toast is enabled anew for each text.
            toast.Active = false;
            toast.Active = true;
            toast.Get<StateAnimator>()?.Play("Tip");
            if (toast.Find("Text")?.Get<Text>() is { } label) label.Value = normalTipList[0];
            // The text leaves the list before the wait, so the list may be empty while a toast is
            // still in sight. That is why ShowToast asks the routine, not the list.
            normalTipList.RemoveAt(0);
            yield return Wait.Seconds(ToastSeconds);
        }
        toast.Active = false;
        GiveMenuFocusBack();
    }

    // ---- notices that go by themselves

    /// <summary>The notice is gone: the menu's scenery can be tapped again, unless something else covers it.</summary>
    void GiveMenuFocusBack()
    {
        // A missing screen controller counts as no popup, so the menu gets its focus back then as
        // well.
        if (MainScreen.instance is { } menu && !FindTipShown() && UIScreenController.Instance is not { isShowingPopup: true }) menu.isFocus = true;
    }

    void Hide(Transform? notice)
    {
        // The notice's timer is left running; when it ends it switches the notice off once more
        // and tries to give the menu its focus back.
        notice?.Object.SetActive(false);
        maskBg?.SetActive(false);
    }

    void ShowBriefly(Transform? notice, ref Routine? timer, float seconds)
    {
        if (notice == null) return;
        // The empty state name means that no animation is started by name.
        Restart(notice, ref timer, seconds, "");
        maskBg?.SetActive(false);
    }

    /// <summary>Shows a notice from the beginning, and takes it away after some seconds.</summary>
    SceneObject Restart(Transform notice, ref Routine? timer, float seconds, string state, string? sound = null, bool realTime = true)
    {
        // An old timer would take the new showing away too early: a notice of 3 seconds shown at 0
        // and again at 2 has to go at 5, not at 3.
        timer?.Stop();
        notice.Object.Active = false;
        // The object is switched on before its animation and sparks are played, so they start on
        // an active object.
        notice.Object.Active = true;
        if (state != "") notice.Object.Get<StateAnimator>()?.Play(state);
        notice.Object.Find(Sparks)?.Get<InterfaceParticles>()?.Play();
        if (sound != null) XAudioPlayer.Instance.playSound(sound);
        timer = DelayInvoke.delayDo(() =>
        {
            // The manager may have been destroyed during the wait, and the notice must not be
            // touched then.
            if (IsDestroyed) return;
            notice.Object.Active = false;
            GiveMenuFocusBack();
        }, seconds, realTime);
        return notice.Object;
    }

    void ShowBonus(int kind, int amount)
    {
        if (bounsCardBagTip == null) return;
        var notice = Restart(bounsCardBagTip, ref bounsTipCoroutine, NoticeSeconds, "Base Layer.GameTip_Bouns");
        if (notice.Find("Text")?.Get<Text>() is { } label) label.SetNumber(amount, "x");
        // 0 shows the box, 1 the coin and 2 the gem, with the other two off. Any other kind keeps
        // the picture of the last bonus, though the notice and its number are shown.
        if (kind is < 0 or > 2) return;
        notice.Find("BounsBox")?.SetActive(kind == 0);
        notice.Find("BounsCoin")?.SetActive(kind == 1);
        notice.Find("BounsGem")?.SetActive(kind == 2);
    }

    void ShowTaskCompleted(MissionContentType content, int index)
    {
        if (taskTip == null) return;
        var notice = Restart(taskTip, ref taskTipCoroutine, NoticeSeconds, NoticeState, nameof(XGlobal.GameSound.sfx_ui_ding));
        var missions = content switch
        {
            MissionContentType.Task => GlobalData.Instance.dailyTaskDataList,
            MissionContentType.Achieve => GlobalData.Instance.achievementDataList,
            _ => [],
        };
        // The index is a place in the chosen list. Outside it, or for other content, whose list is
        // empty, the notice still appears with the icon it had.
        if (index >= 0 && index < missions.Count) SetIcon(notice, missions[index].missionIcon);
    }

    void ShowAchievement(MissionType type)
    {
        if (achieveTip == null) return;
        Restart(achieveTip, ref achieveTipCoroutine, NoticeSeconds, NoticeState);
        // If several achievements share the type, the last in the list gives the icon; if none is
        // found, the previous icon stays.
        if (achieveTipIcon != null && GlobalData.Instance.achievementDataList.FindLast(mission => mission.type == type)?.missionIcon is { } icon)
            achieveTipIcon.Sprite = icon;
    }

    void ShowShard(SymbolType symbol)
    {
        if (unlockCharacterTip == null) return;
        SetIcon(Restart(unlockCharacterTip, ref unlockCharacterTipCoroutine, NoticeSeconds, NoticeState, nameof(XGlobal.GameSound.sfx_ui_ding)),
            GlobalData.Instance.GetCharacterSymbolHeadIconSprite(symbol));
    }

    /// <summary>
    /// Without an icon, or without an image to put it on, the notice keeps what it shows.
    /// </summary>
    static void SetIcon(SceneObject notice, Sprite? icon)
    {
        if (icon != null && notice.Find("Image")?.Get<Image>() is { } image) image.Sprite = icon;
    }

    void ShowDinnerReady()
    {
        // A dinner notice already in sight is left to run out instead of being started again, as
        // the others are. It also asks for a timer that does not run in real time.
        if (dinnerFinishTip == null || IsShown(dinnerFinishTip)) return;
        Restart(dinnerFinishTip, ref foodTipCoroutine, NoticeSeconds, NoticeState, nameof(XGlobal.GameSound.sfx_ui_cook_meal), false);
    }

    // ---- the hand

    void PointAt(Vector3 place, TutorialArrowDir direction, SceneObject? target)
    {
        if (TutorialTip == null) return;
        TutorialTip.Object.Active = true;
        // Switches off whatever an earlier call left on, so that only the hand and one arrow can
        // show.
        foreach (var child in TutorialTip.Object.Children) child.Active = false;
        TutorialTip.Position = place;
        var hand = TutorialTip.Object.Find("Hand")!;
        (hand.Active, hand.LocalPosition) = (true, default);
        string name = direction switch
        {
            TutorialArrowDir.Dir_left => "ArrowL",
            TutorialArrowDir.Dir_right => "ArrowR",
            TutorialArrowDir.Dir_up => "ArrowU",
            TutorialArrowDir.Dir_down => "ArrowD",
            _ => "",
        };
        // Without an arrow of that name the hand stands alone at the place.
        if (TutorialTip.Object.Find(name) is not { } arrow) return;
        arrow.Active = true;
        // Only a target with a rectangle can size the arrow; otherwise the arrow keeps its size
        // and the hand stays at the origin.
        if (target?.Transform is not RectTransform rect || arrow.Transform is not RectTransform frame) return;
        // The frame reaches a tenth beyond the target: 200 by 100 gives 220 by 110, and the hand
        // then goes to 68, -20.
        frame.Size = rect.Size * ArrowMargin;
        hand.LocalPosition = new(rect.Size.X * 0.34f, -rect.Size.Y * 0.2f, 0);       // beside what the button says
    }
}
