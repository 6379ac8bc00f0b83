/*
 * Checks a button that plays a rewarded video: which cover lies over it, when it can be pressed,
 * and how often its appearance is reported. Each test opens the menu and hangs a probe button
 * under the main screen through Make, which hands back the button together with its mask. The test
 * then drives the mask directly or lets game time pass, and reads the button's state or the
 * reports that reach NexoCloud.Listener.
 */
namespace LarderLane.Tests;

/// <summary>Buttons that play a rewarded video.</summary>
public class VideoButtonTests
{
    [Theory]
    [InlineData(false, false, "NetworkMask")]
    [InlineData(false, true, "NetworkMask")]
    [InlineData(true, false, "Loading")]
    [InlineData(true, true, "")]
    public void A_button_is_covered_by_what_is_missing(bool network, bool video, string cover)
    {
        using var game = GameWorld.InMenu();
        var (button, mask) = Make("");
        mask.updateUIState(network, video);
        string[] shown = [.. mask.Object.Children.Where(static part => part.IsActiveInHierarchy).Select(static part => part.Name)];
        Assert.Equal(cover == "" ? [] : [cover], shown);
        Assert.Equal(cover == "", button.Interactable);
        button.Interactable = false;                        // used: the next look at the network doesn't bring it back
        mask.updateUIState(network, video);
        Assert.False(button.Interactable);
    }

    [Fact]
    public void A_video_that_has_loaded_wakes_waiting_buttons()
    {
        using var game = GameWorld.InMenu();
        GameSettings.Current.adverts = "off";
        var (button, _) = Make("");
        game.Run(4);
        Assert.False(button.Interactable);
        LumoSdkListener.Instance.Receive("onAdLoaded", "2|reward");
        game.Run(1.5f);
        Assert.True(button.Interactable && button.Get<Breathes>() is { Enabled: false });   // it came too late to pulse
        // Switching the object off and on makes the button appear anew, now with simulated videos,
        // so this time Breathes has to be enabled.
        button.Object.Active = false;
        GameSettings.Current.adverts = "simulate";
        button.Object.Active = true;
        game.Run(1);
        Assert.True(button.Get<Breathes>()!.Enabled);
    }

    /// <summary>
    /// The expected text has one character for each appearance: a dot for no report, otherwise the
    /// number of reports. "1..1..1" thus wants them at the first, fourth and seventh, and a double
    /// report would show as 2.
    /// </summary>
    [Theory]
    [InlineData("Video_GameOver_Show", "1..1..1")]          // every third run
    [InlineData("Video_HeadFly_Show", ".......")]           // no sprint is offered here
    [InlineData("Video_Freebox_Show", "1111111")]
    public void An_offer_is_reported_once_each_time_that_it_appears(string key, string expected)
    {
        using var game = GameWorld.InMenu();
        int reports = 0;
        NexoCloud.Listener = (name, _) => reports += name == key ? 1 : 0;
        var (button, mask) = Make(key);
        string seen = "";
        for (int i = 0; i < expected.Length; i++)
        {
            int before = reports;
            // The first round counts from 0, because Make has already put the button into the menu
            // and may have caused a report.
            if (i > 0) button.Object.Active = true;
            else before = 0;
            mask.updateMaskActive();
            seen += reports == before ? "." : (reports - before).ToString();
            button.Object.Active = false;
        }
        Assert.Equal(expected, seen);
    }

    static (Button Button, RewardAdBtnMask Mask) Make(string key)
    {
        var made = Widgets.HeroButton("Probe", 0, 0, 300, 100, static () => { }, "").ForVideo(key);
        made.SetParent(World.Current.Find<MainScreen>()!.Object, false);
        return (made.Get<Button>()!, made.Get<RewardAdBtn>()!.rewardAdBtnMask!);
    }
}
