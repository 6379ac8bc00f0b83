namespace LarderLane;

/// <summary>
/// The road that joins the levels of the battle pass, as much of it as one row shows: the end of the way to its level and the beginning of
/// the way to the next. It is lit as far as the player has run, and there he stands.
/// </summary>
public sealed class BattlePassRoad : Component
{
    /// <summary>The road as it is seen between two levels, above and below a level's badge.</summary>
    public const float Above = 62, Below = 34;

    /// <summary>The runner never stands on a badge or a number, but always on the end of the light.</summary>
    const float FirstPlace = 32, LastPlace = 64;

    static readonly Color notYet = "B4A9D6";

    public RectTransform above = null!, below = null!;

    /// <summary>The beginning of the way to the next level; the last one has none.</summary>
    public SceneObject onward = null!;
    public SceneObject runner = null!;
    public Image face = null!, badge = null!;

    public void Show(List<BattlePassLevel> levels, int place)
    {
        float behind = Share(levels, place), ahead = Share(levels, place + 1);
        above.Height = Math.Clamp(behind * (Above + Below) - Below, 0, Above);
        below.Height = Math.Clamp(ahead * (Above + Below), 0, Below);
        onward.Active = place + 1 < levels.Count;
        badge.Color = behind < 1 ? notYet : Color.White;
        runner.Active = behind is >= 0 and < 1;
        if (!runner.Active)
        {
            Object.SetFirst();              // he reaches into the row above and has to stand in front of it
            return;
        }
        runner.LocalPosition = new(0, BattlePassPopUp.RowStep / 2 + Below - Maths.Lerp(FirstPlace, LastPlace, behind), 0);
        var player = PlayerInfo.Instance;
        face.Sprite = GlobalData.Instance.GetCharacterSymbolHeadIconSprite(
            Hero.Of((CharacterType)player.currentCharacter).Outfits[player.currentThemeIndex].Shard);
    }

    /// <summary>How much of the way to a level the player has behind him; less than nothing when he has not begun it.</summary>
    static float Share(List<BattlePassLevel> levels, int place)
    {
        if (place >= levels.Count) return -1;
        int from = place == 0 ? 0 : levels[place - 1].Distance, run = PlayerInfo.Instance.BattlePassMeter - from;
        return run < 0 ? -1 : Math.Min(1, run / (float)Math.Max(1, levels[place].Distance - from));
    }
}
