using static LarderLane.PropType;

namespace LarderLane;

/// <summary>Levels and times of power-ups. No character means the current one, a skin below 0 its last.</summary>
public sealed partial class PlayerInfo
{
    const float HelmetCoolDown = 5;

    public int GetCurrentTier(PropType powerup, CharacterType character = CharacterType.None, int skin = -1)
    {
        (character, skin) = Chosen(character, skin);
        return LocalDB.GetCharacterPropLevel(character, skin, powerup);
    }

    public void IncreasePowerupTier(PropType powerup, CharacterType character = CharacterType.None, int skin = -1)
    {
        (character, skin) = Chosen(character, skin);
        LocalDB.UpdateCharacterPropLevel(character, skin, powerup, LocalDB.GetCharacterPropLevel(character, skin, powerup) + 1);
    }

    /// <summary>In seconds, with those that the runner's own trait adds to his favourite power-up.</summary>
    public float GetPowerupDuration(PropType powerup, CharacterType character = CharacterType.None, int skin = -1)
    {
        (character, skin) = Chosen(character, skin);
        return powerup is flypack or supershoes or coinmagnet or doubleMultiplier or doubleCoins or addExp or addCoins or addScore
            ? GlobalData.Instance.GetAttaributrAddtionInfo(character, skin, powerup) + SecondsOfTrait(character, skin, powerup)
            : LocalDB.GetCharacterPropDuration(character, skin, powerup);
    }

    float SecondsOfTrait(CharacterType character, int skin, PropType powerup) =>
        GetTraitSkill(character, skin).characterTraitSkill is { } trait && trait.attributeType == XGlobal.ConvertPropTypeToAttributeType(powerup)
            ? trait.attributeValue : 0;

    (CharacterType, int) Chosen(CharacterType character, int skin) =>
        (character == CharacterType.None ? (CharacterType)currentCharacter : character, skin < 0 ? currentThemeIndex : skin);

    public float GetPowerupSpeed(PropType type) => Upgrades.upgrades.TryGetValue(type, out var row) ? row.speed : 0;
    public float GetPowerupLandSpeed(PropType type) => Upgrades.upgrades.TryGetValue(type, out var row) ? row.landSpeed : 0;
    public float GetHelmCoolDown() => HelmetCoolDown;
}
