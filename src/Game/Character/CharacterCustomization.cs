namespace LarderLane;

/// <summary>The characters of one figure, of which one is switched on. The list is in the order of <see cref="CharacterType"/>.</summary>
public sealed class CharacterCustomization : Component
{
    public Texture? gradient;
    public List<CustomControl> Customs = [];

    /// <summary>Shows a character in a skin. A skin that doesn't exist shows nobody and answers no mesh.</summary>
    public void Customize(string name, int themeIndex, out SkinnedRenderer? render)
    {
        render = null;
        foreach (var custom in Customs)
        {
            bool shown = custom.name == name;
            custom.customSets.Object.SetActive(shown);
            if (!shown) continue;
            custom.customSets.ChangeSkin(themeIndex);
            if (themeIndex < custom.customSets.Skins.Count) render = custom.customSets.Skins[themeIndex];
        }
    }

    public void CustomOnly(int themeIndex) => Customs[0].customSets.ChangeSkinPro(themeIndex);

    public ClipPlayer? GetCustomSetsByCharacterType(CharacterType type) => Find(type)?.curAnimation;
    public SceneObject? GetBoomJetpackByCharacterType(CharacterType type) => Find(type)?.boomJetpack;
    public CustomizeControl? GetCustomSetsInfoByCharacterType(CharacterType type) => Find(type)?.customSets;

    CustomControl? Find(CharacterType type) => Customs.Find(custom => custom.curtype == type);
}
