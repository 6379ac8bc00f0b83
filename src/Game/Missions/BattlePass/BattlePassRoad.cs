namespace LarderLane;

/// <summary>
/// The road that joins the levels of the battle pass, as much of it as one row shows: the end of the way to its level and the beginning of
/// the way to the next. It is lit as far as the player has run, and there he stands.
/// </summary>
public sealed class BattlePassRoad : Component
{
    /// <summary>The road as it is seen between two levels, above and below a level's badge.</summary>
    public const float Above = 62, Below = 34;

    static readonly Color notYet = "B4A9D6";

    public RectTransform above = null!, below = null!;

    /// <summary>The beginning of the way to the next level; the last one has none.</summary>
    public SceneObject onward = null!;
    public SceneObject runner = null!;
    public Image face = null!, badge = null!;

    public void Show(List<BattlePassLevel> levels, int place)
    {
        float behind = Way(levels, place) - Below, ahead = Way(levels, place + 1);
        above.Height = Math.Clamp(behind, 0, Above);
        below.Height = Math.Clamp(ahead, 0, Below);
        onward.Active = place + 1 < levels.Count;
        badge.Color = behind < Above ? notYet : Color.White;
        bool isAbove = behind is > 0 and < Above, isBelow = ahead is > 0 and <= Below;
        runner.Active = isAbove || isBelow;
        if (!runner.Active)
        {
            Object.SetFirst();              // he reaches into the next row and has to stand in front of it
            return;
        }
        float edge = BattlePassPopUp.RowStep / 2;
        runner.LocalPosition = new(0, isAbove ? edge - behind : Below - edge - ahead, 0);
        var player = PlayerInfo.Instance;
        face.Sprite = GlobalData.Instance.GetCharacterSymbolHeadIconSprite(
            Hero.Of((CharacterType)player.currentCharacter).Outfits[player.currentThemeIndex].Shard);
    }

    /// <summary>How much of the road to a level the player has behind him.</summary>
    static float Way(List<BattlePassLevel> levels, int place)
    {
        if (place >= levels.Count) return 0;
        int from = place == 0 ? 0 : levels[place - 1].Distance, run = PlayerInfo.Instance.BattlePassMeter - from;
        return run <= 0 ? 0 : Math.Min(1, run / (float)Math.Max(1, levels[place].Distance - from)) * (Above + Below);
    }
}
