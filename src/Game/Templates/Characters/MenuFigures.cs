using static LarderLane.ClipLists;
using static LarderLane.Wardrobe;

namespace LarderLane;

/// <summary>The characters as screens show them, and how each skin passes its time.</summary>
static class MenuFigures
{
    [Template("Characters/MenuQuillo")]
    static SceneObject MakeMenuQuillo() => MakeMenuModel(0);

    [Template("Characters/MenuBexel")]
    static SceneObject MakeMenuBexel() => MakeMenuModel(1);

    [Template("Characters/MenuTamsy")]
    static SceneObject MakeMenuTamsy() => MakeMenuModel(2);

    static SceneObject MakeMenuModel(int character)
    {
        var hero = Hero.All[character];
        var who = hero.Type;
        var player = new ClipPlayer();
        var control = new CustomizeControl();
        var set = new SceneObject(who.ToString()) { Components = [player, control] };
        var body = BodyOf(who);
        body.BonesBelow(set);
        var model = new NewCharacterModel { characterAnimation = player, charactertype = who, helmetRoot = set.FindDeep("head")!.Transform };
        Dress(control, model, player, hero);
        foreach (var skin in control.Skins) (skin.Object.Active, skin.Enabled) = (true, skin == control.body);
        model.avatar = [.. control.Skins.Select(static skin => skin.Get<AvatarAnimations>()!)];
        var custom = new CharacterCustomization
        {
            Customs = [new() { name = who.ToString(), customSets = control, curAnimation = player, curtype = who }],
        };
        return new("Menu " + who) { Components = [model, custom], Children = [set, new("Shadow") { Components = [new BlobShadow { Size = 5 }] }] };
    }

    /// <summary>Somebody who only walks about in the background.</summary>
    [Template("Characters/Passer-by")]
    static SceneObject MakePasserBy()
    {
        var sample = new CharacterModelSample();
        var figure = new SceneObject("Passer-by")
        {
            Components = [sample], Children = [new("Shadow") { Components = [new BlobShadow { Size = 5 }] }]
        };
        foreach (var hero in Hero.All)
        {
            var control = MakeExtra(hero, out var player);
            foreach (var clip in ClipsOf(Resources.Load<Model>(PathOf(hero.Type) + "_menu")!, "breath", "choose")) player.AddClip(clip);
            control.Object.SetParent(figure, false);
            sample.Customs.Add(new() { name = hero.Type.ToString(), customSets = control, curAnimation = player, curtype = hero.Type });
            control.Object.Active = false;
        }
        return figure;
    }

    /// <summary>Somebody with all his skins who can do nothing but run.</summary>
    public static CustomizeControl MakeExtra(Hero hero, out ClipPlayer player)
    {
        var body = BodyOf(hero.Type);
        player = new() { Clips = [.. ClipsOf(body, "Run1")] };
        var control = new CustomizeControl();
        var set = new SceneObject(hero.Type.ToString()) { Components = [player, control] };
        body.BonesBelow(set);
        Dress(control, null, player, hero);
        return control;
    }
}
