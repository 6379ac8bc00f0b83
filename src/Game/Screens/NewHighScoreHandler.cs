namespace LarderLane;

/// <summary>Shows the player's best score of all time.</summary>
public sealed class NewHighScoreHandler : Component
{
    public Text? _highScoreLbl, _Title;

    protected override void OnEnable() =>
        _highScoreLbl?.Get<LanguageLocal>()?.ReplaceText("Result_Ever", Text.Write(PlayerInfo.Instance.highestScore));
}
