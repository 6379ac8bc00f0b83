/*
 * Sends the name of the chosen change as a method call to the target and down through its active
 * children. The receivers find the screen's name on this button, which is passed along as the
 * argument.
 */
namespace LarderLane;

/// <summary>Tells whoever hangs below its target to open or close a screen.</summary>
public sealed class UIButtonChangeScreen : UIBasicButton
{
    public enum ScreenChangeType { PushScreen, SwitchScreen, BackToPrevious, QueuePopup, ClosePopup, PushPopup }

    public string functionName = "", ScreenNameToOpen = "";
    public ScreenChangeType screenChangeType;
    public SceneObject? target;
    public bool useSend = true;

    protected override void Start()
    {
        // Receivers need a method named like the enum member, such as PushScreen. The name is
        // fixed here, so a later change of type does not alter it.
        if (useSend) functionName = screenChangeType.ToString();
    }

    public void SetScreenNameAndDoNotUseSendMessage(string name)
    {
        ScreenNameToOpen = name;
        useSend = false;
    }

    public override void Send()
    {
        if (!useSend) return;
        if (ScreenNameToOpen == nameof(UITypeName.PausePopup) && Game.Instance is { } game) game.wasButtonClicked = true;
        if (!IsActiveAndEnabled) return;
        // Only logs; the message still goes out.
        if (ScreenNameToOpen == "" && screenChangeType is ScreenChangeType.PushScreen or ScreenChangeType.SwitchScreen or ScreenChangeType.QueuePopup)
            GlobalInit.LogError(Name + " tried to send an empty Change Screen message");
        target ??= MessageCenter.Instance?.Object;
        if (target != null) Tell(target);
    }

    void Tell(SceneObject receiver)
    {
        // An inactive object also cuts off everything below it.
        if (!receiver.IsActiveInHierarchy) return;
        receiver.Call(functionName, Object);
        // Walks over a copy, because a called method may add or remove children.
        foreach (var child in receiver.Children.ToArray()) Tell(child);
    }
}
