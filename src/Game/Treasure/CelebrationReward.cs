namespace LarderLane;

/// <summary>A prize that waits for its celebration.</summary>
public sealed class CelebrationReward
{
    const int PiecesInText = 11;

    public CelebrationRewardOrigin CelebrationRewardOrigin;
    public CelebrationRewardType rewardType;
    public int amount;
    public CharacterType characterType;
    public int characterThemeIndex;
    public Helmets.HelmType helmType;
    public PropType powerupType;

    /// <summary>Below 1 while it has none yet.</summary>
    public long Uid;
    public int rank = 1;
    public int score;

    public void ResetToDefaultValues()
    {
        CelebrationRewardOrigin = CelebrationRewardOrigin.Notset;
        rewardType = CelebrationRewardType._notset;
        characterType = CharacterType.Quillo;
        helmType = Helmets.HelmType.normal;
        powerupType = PropType.none;
        amount = characterThemeIndex = score = 0;
        rank = 1;
        Uid = 0;
    }

    public override string ToString() =>
        $"{CelebrationRewardOrigin},{rewardType},{amount},{characterType},{characterThemeIndex},{helmType},helmPower,{powerupType},{Uid},{rank},{score},";

    /// <summary>Reads one record; a text that is too short leaves the defaults. False when a piece makes no sense.</summary>
    public bool PopulateFromString(string text)
    {
        ResetToDefaultValues();
        string[] pieces = text.Split(',');
        if (pieces.Length < PiecesInText) return true;
        return Enum.TryParse(pieces[0], out CelebrationRewardOrigin) && Enum.TryParse(pieces[1], out rewardType) && Read(pieces[2], out amount)
            && Enum.TryParse(pieces[3], out characterType) && Read(pieces[4], out characterThemeIndex) && Enum.TryParse(pieces[5], out helmType)
            && Enum.TryParse(pieces[7], out powerupType) && long.TryParse(pieces[8], out Uid)
            && Read(pieces[9], out rank) && Read(pieces[10], out score);

        static bool Read(string piece, out int value) => int.TryParse(piece, out value);
    }
}
