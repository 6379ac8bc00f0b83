using static LarderLane.Widgets;

namespace LarderLane;

/// <summary>The player above the boards: his name, which a tap changes, and the social login while he has none.</summary>
static class RankPlayer
{
    const float Height = 72, NameWidth = 306, LoginWidth = 288;

    public static SceneObject Make(LeaderboardPopup popup, float width, float y)
    {
        var name = Field("PlayerName", 0, 0, NameWidth, Height, "Set_Name", 16);
        popup.nameInputField = name.Get<TextField>()!;
        popup.nameInputField.EditEnded = popup.OnNameEndEdit;
        var rename = RoundButton("Rename", 0, 0, 64, Tones.Yellow, Icons.Get("pencil"), popup.ReName);
        popup.renameBtn = rename.Get<Button>()!;

        var login = Button("Login", 0, 0, LoginWidth, Height, Skins.GreenButton, popup.OnFBBtn, "Set_Login", style: Lettering.Label);
        var firstLogin = Button("FirstLogin", 0, 0, LoginWidth, Height, Skins.GreenButton, popup.OnFBBtn).Holding(
            Saying("Text", -54, 4, 150, 52, Lettering.Label, "Set_Login"),
            Picture("Gem", 50, 4, 42, 42, Icons.Get("gem")), Label("Amount", 99, 4, 56, 48, Lettering.Label, $"+{FBLigionRewardTip.Gems}"));
        (popup.loginFbBtn, popup.loginFbBtn_reward) = (login.Get<Button>()!, firstLogin.Get<Button>()!);
        popup.fb_login_btn = Ui.Box("Again", 0, 0, LoginWidth, Height).Holding(login);
        popup.fb_login_reward_btn = Ui.Box("First", 0, 0, LoginWidth, Height).Holding(firstLogin);

        return Ui.At(new(0.5f, 1), "PlayerPanel", 0, y, width, Height).With(new RowLayout { Spacing = 12 })
            .Holding(name, rename, popup.fb_login_btn, popup.fb_login_reward_btn);
    }
}
