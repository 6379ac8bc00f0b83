namespace LarderLane;

/// <summary>Another offer of a sprint, for a video. The panel makes that offer already, and only one is made at a time.</summary>
public sealed class SliderPowerUpNew : Component
{
    const float SecondsOpen = 5;

    public Text? scoreTxt;
    public StateAnimator? powerShowHide;

    public void ShowPowerups()
    {
        if (!SlideinPowerupHelper.IsExperienced || !LumoSdk.Instance.HasRewardAd(XGlobal.rewardVideoTag)) return;
        NexoCloud.Instance.Report("Video_HeadFly_Show");
        InitScoreNum();
        ShowPowerUp();
        DelayInvoke.delayDo(HidePowerUp, SecondsOpen, true);
    }

    public void InitScoreNum() => scoreTxt?.Value = SlideinPowerupHelper.SprintWorth();
    public void ShowPowerUp() => powerShowHide?.Play("UIpowerUpHelp");
    public void HidePowerUp() => powerShowHide?.Play("uipowerupHelp_exit");

    public void OnClickFastGo()
    {
        NexoCloud.Instance.Report("Video_HeadFly_Click");
        XGlobal.instance.ShowRewardAd(static () =>
        {
            TrackController.Instance.FastGo();
            Game.gameHeadflyType = 2;
            LumoSdk.Instance.TrackEvent("Video_HeadFly_Start_Successs");
        });
    }
}
