/*
 * Draws one of the listed models at random, leaving out the chosen character's and those already
 * shown, and lets the walker build its figure. The step ends on its first update, and a skip past
 * it makes the same draw.
 */
namespace LarderLane;

/// <summary>Brings one of the other characters onto the stage: neither the chosen one nor one who is there already.</summary>
public sealed class CreateCharacter : Point
{
    /// <summary>
    /// Runs parallel to characterThemeId: one index gives a model and its skin, so both need the
    /// same length.
    /// </summary>
    public string[] characterName = [];
    public int[] characterThemeId = [];

    public override void OnStart(PointsManager walker) => OnImility(walker);

    public override bool OnUpdate(PointsManager walker)
    {
        walker.GoToNextPoint();
        return false;
    }

    public override void OnImility(PointsManager walker)
    {
        string chosen = Characters.characterData[(CharacterType)PlayerInfo.Instance.currentCharacter].modelName;
        var free = Enumerable.Range(0, characterName.Length)
            .Where(i => characterName[i] != chosen && !PointsManager.hasShowedModels.Contains(characterName[i])).ToArray();
        // With nobody left the walker goes on without a figure.
        if (free.Length == 0)
        {
            GlobalInit.LogError("No one valid characterName");
            return;
        }
        int who = free[Rng.Looks.Range(0, free.Length)];
        walker.InitializeCharacterModel(this, characterName[who], characterThemeId[who]);
    }
}
