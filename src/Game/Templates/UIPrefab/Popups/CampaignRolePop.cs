/*
 * Builds the card offer popup through PackOffers, with a name label and a figure view. No model is
 * named here, so the popup must supply one through popup.figure.
 */
using static LarderLane.Widgets;

namespace LarderLane;

static class CampaignRolePop
{
    [Template("UIPrefab/Popups/CampaignRolePop")]
    static SceneObject Make()
    {
        var popup = new CampaignRolePopUp();
        var name = Label("Name", 0, -168, 500, 56, Lettering.Big);
        popup.characterName = name.Get<Text>()!;
        return PackOffers.Make(popup, "Menu_Cards", Tones.Teal, XGlobal.XReadOnly.CampaignRole, Ui.Box("Role", 0, 0, 0, 0).Holding(
            Ui.Box("Figure", 0, 14, 420, 370).With(new CameraView(), popup.figure = new PropView { Tilt = 4, Height = 13.4f, Middle = 5.6f }), name));
    }
}
