/*
 * Decides what the leaderboard screen lets the player do with his name and his social login.
 * ShowPlayer runs when the screen opens and sets the frames around the two login buttons;
 * UpdateFBState runs then and again after a login or logout, and sets only the buttons inside. A
 * button is therefore seen only while both its frame and its own object are active. Name changes
 * go through ShowName, which takes the text from XGlobal and not from the field.
 */
namespace LarderLane;

// The player above the boards: his name and his social login.
public sealed partial class LeaderboardPopup
{
    public TextField nameInputField = null!;
    public Button renameBtn = null!;
    public Button loginFbBtn = null!, loginFbBtn_reward = null!;

    /// <summary>Around the two buttons. What an opening decides lasts until the next one, so nothing moves under the player's finger.</summary>
    public SceneObject fb_login_btn = null!, fb_login_reward_btn = null!;

    /// <summary>The name as everybody sees it.</summary>
    public Text myNameTxt => nameInputField.Label!;

    void ShowPlayer()
    {
        // This comes first because it sets ReadOnly through ShowName, and the next line reads it.
        UpdateFBState();
        renameBtn.Object.Active = !nameInputField.ReadOnly;
        bool mayLogIn = !LumoSdk.Instance.IsLogin() && LocalDB.IsAdult(), hasReward = LocalDB.IsGetFirstFBloginReward();
        fb_login_btn.Active = mayLogIn && hasReward;
        fb_login_reward_btn.Active = mayLogIn && !hasReward;
    }

    // ---- the social login

    public void UpdateFBState()
    {
        // Releases the lock that OnFBBtn puts on both buttons.
        loginFbBtn.Interactable = loginFbBtn_reward.Interactable = true;
        ShowName(mayChange: LocalDB.IsAdult() && !XGlobal.IsLoggedIn);
        bool isOffered = !XGlobal.IsLoggedIn && LocalDB.IsAdult() && XGlobal.purchaseEnabled, hasReward = LocalDB.IsGetFirstFBloginReward();
        loginFbBtn.Object.Active = isOffered && hasReward;
        loginFbBtn_reward.Object.Active = isOffered && !hasReward;
        Friends.Tab.Object.Active = XGlobal.fbLoginState;
        ShowOwnRow();
    }

    public void OnFBBtn()
    {
        // Both stay locked until UpdateFBState runs, so a second click can't start another login;
        // on the login path that happens only in the callback.
        loginFbBtn.Interactable = loginFbBtn_reward.Interactable = false;
        // A player who is logged in but has an empty name goes on to the login instead of being
        // logged out.
        if (XGlobal.IsLoggedIn && XGlobal.instance.myFbName != "")
        {
            XGlobal.instance.LogoutFB(null);
            UpdateFBState();
            return;
        }
        const string clicked = "Facebook_Login_Leaderboard_Click";
        NexoCloud.Instance.Report(clicked);
        XGlobal.instance.LoginFB(() =>
        {
            if (LumoSdk.Instance.IsLogin()) GetFBLoginReward();
            UpdateFBState();
        });
    }

    public void GetFBLoginReward() => FBLigionRewardTip.Offer();

    // ---- the name

    void ShowName(bool mayChange)
    {
        nameInputField.ReadOnly = !mayChange;
        nameInputField.Value = XGlobal.instance.ShownName;
        renameBtn.Interactable = mayChange;
    }

    public void ReName() => OnNameInputClick();
    public void OnNameInputClick() => nameInputField.SelectAll();

    /// <summary>One change for each opening.</summary>
    public void OnNameEndEdit(string typed)
    {
        // Once Rename returns true the field becomes read-only, and it shows the name XGlobal
        // holds, whatever was typed.
        ShowName(mayChange: !XGlobal.instance.Rename(typed));
        ShowOwnRow();
    }
}
