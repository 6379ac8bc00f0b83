namespace LarderLane;

/// <summary>An extra skin of a character.</summary>
public sealed class ThemeData : RosterEntry
{
    public ThemeSkill m_themeSkill;
    public string ThemeSkillDiscripe = "";
}
