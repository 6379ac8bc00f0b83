namespace LarderLane;

/// <summary>A dish was eaten for the first time: it is shown once more, with the gems that its recipe promised. They are the player's since the bite.</summary>
public sealed class UnlockNewFoodTip : Tip
{
    public Text num = null!;
    public Image picture = null!;
    public LanguageLocal dishName = null!;
    public int curRewardNum;

    /// <summary>Whoever taps twice on one dish has not yet seen the next.</summary>
    const float SecondsToSee = 0.3f;

    Action? _landed;
    double _followedAt = -1;

    /// <summary>Two plates can hold two new dishes.</summary>
    readonly Queue<TipContent> _next = [];

    public override bool GoesWithTap => false;
    public override void OnBack() => OnClickGetReward();

    public override void Appear(TipContent content)
    {
        if (IsShown)
        {
            _next.Enqueue(content);
            return;
        }
        if (content.First is not Food dish) return;
        Object.Active = true;
        picture.Sprite = dish.sprite;
        dishName.ReplaceText(dish.LanguageKey_Name, "");
        SetRewardInfo(dish.rewardGemNum);
        _landed = content.Second as Action;
    }

    public void SetRewardInfo(int gems)
    {
        curRewardNum = gems;
        num.SetNumber(gems, "x");
    }

    public void OnClickGetReward()
    {
        if (curRewardNum == 0 || Time.RealNow - _followedAt < SecondsToSee) return;
        var target = UIScreenController.Instance?.GetTopUIGemTxt()?.Transform.Position ?? default;
        curRewardNum = 0;
        var landed = _landed;
        CoinsAnimation.Play(fly_type.Gem, num.Transform.Position, target, backUpdateNum: () => FlyCallBack(landed));
        TipManager.CloseTip(mode);
    }

    public override void Vanish(SceneObject? button, Action? action)
    {
        base.Vanish(button, action);
        if (!_next.TryDequeue(out var next)) return;
        _followedAt = Time.RealNow;
        TipManager.ShowTip(mode, next.First, next.Second);
    }

    static void FlyCallBack(Action? landed)
    {
        landed?.Invoke();
        DinnerScreen.instace?.GetUnlockFoodRewardBack();
    }
}
