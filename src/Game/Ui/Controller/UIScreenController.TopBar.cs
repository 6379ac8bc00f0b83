namespace LarderLane;

// The counters at the top, to which rewards fly, and how the top screen is put aside.
public sealed partial class UIScreenController : MsgMediator
{
    string? lastScaledScreenName;
    Vector3 lastScreenOriginScale = Vector3.One;

    UIBaseScreen? FrontPopup => GetUI(GetCurrentPopupName());
    UIBaseScreen? SecondPopup => GetUI(GetCurrentPopupName_notenough());

    /// <summary>Something was bought in the popup that lies in front, or won there. Screens see to themselves.</summary>
    public void handleMsg(MsgType type, object? body, Action? first, Action? second)
    {
        if (type == MsgType.UpdateNums) FrontPopup?.FreshCoin();
    }

    public void RefreshTopUICoinGemNum()
    {
        FrontPopup?.FreshCoin();
        TopScreen?.FreshCoin();
    }

    /// <summary>What a popup's own counters have shown isn't counted a second time on those behind it.</summary>
    void CountNoMore()
    {
        foreach (var screen in (ReadOnlySpan<UIBaseScreen?>)[FrontPopup, TopScreen])
        {
            CountingLabel.Forget(screen?.coinAmount);
            CountingLabel.Forget(screen?.GemAmout);
        }
    }

    public Text? GetTopUICoinTxt()
    {
        GlobalInit.Log("GetTopUIcointxt" + GetCurrentPopupName());
        return WithCounters(FrontPopup)?.coinAmount;
    }

    public Text? GetTopUIGemTxt() => WithCounters(FrontPopup)?.GemAmout;

    public Text? GetTopUICoinTxt_notenough()
    {
        GlobalInit.LogError(GetCurrentPopupName_notenough());
        return WithCounters(SecondPopup)?.coinAmount;
    }

    public Text? GetTopUIGemTxt_notenough() => WithCounters(SecondPopup)?.GemAmout;

    UIBaseScreen? WithCounters(UIBaseScreen? popup) =>
        popup is { coinAmount: not null } ? popup : TopScreen is { coinAmount: not null } screen ? screen : null;

    public void TopScreenLooseFocus() => TopScreen?.LooseFocus();

    public void TopScreenGainFocus()
    {
        if (_popupQueue.Count == 0) TopScreen?.GainFocus();
    }

    /// <summary>Makes room for a popup through which the screen would be seen.</summary>
    public void ScaleTopScreenToZero()
    {
        ResumeTopScreenScale();
        if (TopScreen is not { } screen) return;
        lastScaledScreenName = TopScreenName;
        lastScreenOriginScale = screen.Object.LocalScale;
        screen.SetRootScale(Vector3.Zero);
    }

    public void ResumeTopScreenScale()
    {
        if (lastScaledScreenName != null) GetUI(lastScaledScreenName)?.SetRootScale(lastScreenOriginScale);
        lastScaledScreenName = null;
    }
}
