namespace LarderLane;

/// <summary>Where a pending reward comes from. The names are stored in the profile.</summary>
public enum CelebrationRewardOrigin
{
    Notset, Chest, SuperChest, CharacterUnlock, HelmetUnlock, NewHighScore, ChestMini,
}
