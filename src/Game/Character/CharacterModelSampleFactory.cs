/*
 * Builds menu figures from one prefab that holds several characters, and switches on the one asked
 * for. GetCharacterModelSample keeps one figure for each name, while BuildCharacterModelSample
 * makes a new one at each call. Both end in SelectCustom.
 */
namespace LarderLane;

/// <summary>Makes figures for the walkers of the menu.</summary>
public sealed class CharacterModelSampleFactory : Component, ISole<CharacterModelSampleFactory>
{
    public static CharacterModelSampleFactory? Instance => ISole<CharacterModelSampleFactory>.Find();

    public SceneObject characterModelSamplePrefab = null!;
    public readonly Dictionary<string, SceneObject> CMPreviews = [];

    /// <summary>The one figure kept for a character, in a skin.</summary>
    public SceneObject GetCharacterModelSample(string name, int version)
    {
        if (!CMPreviews.TryGetValue(name, out var sample)) CMPreviews[name] = sample = World.Current.Instantiate(characterModelSamplePrefab);
        // A kept figure is changed in place, so whoever received it earlier sees the new skin too.
        SelectCustom(sample, name, version);
        return sample;
    }

    /// <summary>A new figure that belongs to the caller.</summary>
    public CharacterModelSample BuildCharacterModelSample(string name, int version) =>
        SelectCustom(World.Current.Instantiate(characterModelSamplePrefab), name, version);

    public static CharacterModelSample SelectCustom(SceneObject sample, string name, int version)
    {
        var model = sample.Get<CharacterModelSample>()!;
        foreach (var custom in model.Customs)
        {
            // A name that matches no entry leaves them all switched off.
            bool shown = custom.name == name;
            custom.customSets.Object.SetActive(shown);
            if (shown) custom.customSets.ChangeSkin(version);
        }
        return model;
    }
}
