namespace LarderLane;

/// <summary>Abilities of single skins.</summary>
public enum ThemeSkill
{
    None, GameStartFly, FreeRevive, Nodizzy,
}
