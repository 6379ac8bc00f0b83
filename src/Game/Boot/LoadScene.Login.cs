namespace LarderLane;

// The panel on which a player can log in with his social account before he enters the game.
public sealed partial class LoadScene
{
    const float longestLogin = 2.5f;

    public void OnFbLogin(bool click)
    {
        if (LocalDB.FunnelStep == 3) NexoCloud.Instance.Statistics("TuStep_0_5_Start_Login");
        if (!GlobalInit.Instance.ShowNoNetWorkGetPopup()) return;
        if (click) NexoCloud.Instance.Report("Facebook_Login_Start_Click");
        loginFbCor?.Stop();
        loginFbCor = StartRoutine(DelayInvoke.start(() => loginMaskObj?.SetActive(false), longestLogin));
        loginMaskObj?.SetActive(true);
        XGlobal.instance.LoginFB(OnLoggedIn);
    }

    void OnLoggedIn()
    {
        if (IsDestroyed) return;
        loginMaskObj?.SetActive(false);
        loginFbCor?.Stop();
        if (avatarImg != null)
        {
            avatarImg.Sprite = GlobalData.Instance.GetCharacterHeadicon((CharacterType)PlayerInfo.Instance.currentCharacter);
            if (XGlobal.instance.myFbImgUrl != "")
                AsyncImageDownload.Instance.DownloadImage(XGlobal.instance.myFbImgUrl, (_, picture) =>
                {
                    if (picture != null && !IsDestroyed) avatarImg.Sprite = new Sprite(picture);
                }, 128, 128);
        }
        if (playerNameTxt != null) playerNameTxt.Value = XGlobal.instance.myFbName;
        if (XGlobal.fbLoginState) loginBtnAnim?.SetInteger("State", 1);
        if (LumoSdk.Instance.IsLogin()) FirstFBloginReward();
    }

    public static void FirstFBloginReward()
    {
        if (!LocalDB.IsGetFirstFBloginReward()) firstfbloginreward = true;
    }
}
