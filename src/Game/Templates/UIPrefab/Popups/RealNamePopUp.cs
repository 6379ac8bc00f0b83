/*
 * Builds the popup for registering a name and identity number, with a visitor mode beside it.
 * Three panels share the space: the registration form starts visible, while the visitor and minor
 * notes start hidden because Note makes them so. The buttons call the popup's methods, which have
 * to switch between the panels.
 */
using static LarderLane.Widgets;

namespace LarderLane;

/// <summary>Only for players in China, so its texts are Chinese.</summary>
static class RealNamePopUp
{
    const float Width = 620, Height = 640;

    [Template("UIPrefab/Popups/RealNamePopUp")]
    static SceneObject Make()
    {
        var popup = new RealNamePopup();
        // The number field takes at most 18 characters and is marked as a code; the name field
        // keeps the defaults.
        SceneObject name = Field("Name", 0, 130, 500, 84), id = Field("Number", 0, 16, 500, 84, maxLength: 18, isCode: true);
        (popup.nameInput, popup.idInput) = (name.Get<TextField>()!, id.Get<TextField>()!);
        popup.RealNamePanel = Ui.Stretched("Register").Holding(
            Label("Text", 0, 218, 500, 60, Lettering.Head with { Size = 32 }, "姓名与身份证号"), name, id,
            Worded("Visit", -134, -210, 240, Skins.BlueButton, popup.OnClickVisitorButton, "游客模式"),
            Worded("Submit", 134, -210, 240, Skins.GreenButton, popup.OnClickSubmitId, "提交").With(new AnswersKeys()));
        popup.VisitorPanel = Note("Visitor", out popup.VisitorTipText).Holding(
            Worded("Register", -134, -210, 240, Skins.BlueButton, popup.OnClickGoRealName, "实名登记"),
            Worded("Play", 134, -210, 240, Skins.GreenButton, popup.OnClickVisitorPlay, "进入游戏"));
        popup.YoungTipPanel = Note("Minor", out popup.YounTipText).Holding(
            Worded("Ok", 0, -210, 300, Skins.GreenButton, popup.OnClickClose, "知道了"));
        return Popup(popup, Width, Height, "", Heading(Width, Height, "", "实名登记"), popup.RealNamePanel, popup.VisitorPanel, popup.YoungTipPanel);
    }

    /// <summary>
    /// Returns the hidden panel and, through text, its empty label, so the popup can write the
    /// message later. Callers add their buttons to the returned panel.
    /// </summary>
    static SceneObject Note(string name, out Text text)
    {
        var label = Label("Text", 0, 70, 500, 300, Lettering.Head with { Size = 32 });
        text = label.Get<Text>()!;
        return Hidden(Ui.Stretched(name).Holding(label));
    }

    /// <summary>
    /// Adds the wording as a Label of its own, because these are finished texts and not keys as on
    /// other buttons. The label is 30 narrower than the button, so 240 leaves 210 for the text.
    /// </summary>
    static SceneObject Worded(string name, float x, float y, float width, Sprite skin, Action clicked, string text) =>
        Button(name, x, y, width, 92, skin, clicked).Holding(Label("Text", 0, 4, width - 30, 60, Lettering.Button, text));
}
