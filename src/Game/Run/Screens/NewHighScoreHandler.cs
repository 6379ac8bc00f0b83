namespace LarderLane;

/// <summary>Shows the player's best score of all time, and nothing after his first run.</summary>
public sealed class NewHighScoreHandler : Component
{
    public Text? _highScoreLbl, _Title;

    protected override void OnEnable()
    {
        int best = PlayerInfo.Instance.highestScore;
        if (best > 0) _highScoreLbl?.Get<LanguageLocal>()?.ReplaceText("Result_Ever", Text.Write(best));
        else _highScoreLbl?.Value = "";
    }
}
