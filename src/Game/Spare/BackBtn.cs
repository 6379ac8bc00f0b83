/*
 * Turns the kind of screen change set on the button into a function name, kept in functionName.
 */
namespace LarderLane;

/// <summary>A button that knows which way back it stands for.</summary>
public sealed class BackBtn : Component
{
    public enum ScreenChangeType { PushScreen, SwitchScreen, BackToPrevious, QueuePopup, ClosePopup, ExitGame, SaveMePopup, NotEnoughCurrency }

    public ScreenChangeType screenChangeType;
    public SceneObject? popupLayerAnchor, target;
    public string ScreenNameToOpen = "", functionName = "";

    /// <summary>
    /// Two kinds have names of their own, the others use the member's name; an undefined value
    /// keeps the former text.
    /// </summary>
    public void CheckForFunction() => functionName = screenChangeType switch
    {
        ScreenChangeType.SaveMePopup => "CloseSaveMe",
        ScreenChangeType.NotEnoughCurrency => "CloseNotEnoughCurrency",
        _ when Enum.IsDefined(screenChangeType) => screenChangeType.ToString(),
        _ => functionName,
    };

    public void Send() { }
}
