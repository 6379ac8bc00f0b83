namespace LarderLane;

// The social login, which a player may have beside his account.
public sealed partial class XGlobal
{
    const float SecondsToLogin = 2.5f, SecondsToLogout = 0.5f;

    /// <summary>Here or, until the answer has been read, only at the social network.</summary>
    internal static bool IsLoggedIn => fbLoginState || LumoSdk.Instance.IsLogin();

    Action? loginFBCallBack;
    Routine? loginFBCor;

    /// <summary>Lets the player log in. The action runs when that has ended, however it did.</summary>
    public void LoginFB(Action? completed)
    {
        fbLoginState = LumoSdk.Instance.IsLogin();
        loginFBCallBack = completed;
        GlobalInit.Log($"XGlobal, loginFB, fbLoginState:::: {fbLoginState}, LumoSdk.IsLogin:::: {LumoSdk.Instance.IsLogin()}");
        if (!fbLoginState) LumoSdk.Instance.Login();
        loginFBCor?.Stop();
        loginFBCor = StartRoutine(DelayInvoke.start(() =>
        {
            fbLoginState = LumoSdk.Instance.IsLogin();
            if (fbLoginState) FBLoginCallBack();
        }, SecondsToLogin));
    }

    public void OnSnsResult(SnsEventType type, int count)
    {
        Note("START");
        FBLoginCallBack();
        Note("END");

        void Note(string moment) => GlobalInit.Log(
            $"XGlobal, onSnsResult {moment}, type: {type}, fbLoginState: {fbLoginState}, LumoSdk.IsLogin: {LumoSdk.Instance.IsLogin()}");
    }

    public void FBLoginCallBack()
    {
        loginFBCor?.Stop();
        fbLoginState = LumoSdk.Instance.IsLogin();
        LocalDB.UpdateFbUserState(fbLoginState);
        if (fbLoginState && !serverCrashed)
        {
            userSigning = userSigned = false;                           // the account follows the social one
            LoginVornCloud();
        }
        else InitMyFbData(false);
        var completed = loginFBCallBack;
        loginFBCallBack = null;
        completed?.Invoke();
        MsgFacade.sendMsg(MsgType.FacebookLoginResult);
    }

    public void LogoutFB(Action? completed)
    {
        fbLoginState = false;
        LocalDB.UpdateFbUserState(false);
        LumoSdk.Instance.Logout();
        DelayInvoke.delayDo(() =>
        {
            InitMyFbData(userSigned);
            completed?.Invoke();
            MsgFacade.sendMsg(MsgType.FacebookLoginResult);
        }, SecondsToLogout);
    }
}
