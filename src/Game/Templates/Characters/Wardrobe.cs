using static LarderLane.ClipLists;

namespace LarderLane;

/// <summary>How each skin looks and passes its time.</summary>
static class Wardrobe
{
    public static string PathOf(CharacterType who, string skin = "") =>
        "Models/Characters/" + who.ToString().ToLowerInvariant() + (skin == "" ? "" : "_" + skin);

    /// <summary>The skeleton on which all skins hang.</summary>
    public static Model BodyOf(CharacterType who) => Resources.Load<Model>(PathOf(who))!;

    /// <summary>
    /// All skins of a character, on one skeleton. Their models are read when somebody first wears them. Who is no figure of the menu has no
    /// pastimes.
    /// </summary>
    public static void Dress(CustomizeControl control, MenuFigure? figure, ClipPlayer player, Hero hero)
    {
        var who = hero.Type;
        for (int i = 0; i < hero.Outfits.Length; i++)
        {
            var mesh = new SkinnedRenderer { Skeleton = control.Object, Hidden = ["eyes_closed"] };
            var skin = new SceneObject(SkinName(hero.Outfits[i].Model))
            {
                Active = i == 0,
                Components = [new Skin { model = PathOf(who, hero.Outfits[i].Model) }, mesh, new AvatarEyeAnimation { closedEyes = mesh, animating = true }],
            };
            if (figure != null) skin.Add(MakeAvatar(figure, player, hero, hero.Outfits[i]));
            skin.SetParent(control.Object, false);
            control.Skins.Add(mesh);
        }
        control.body = control.Skins[0];
        if (figure != null) TrickProps.Give(figure, control.Object, who);
    }

    static AvatarAnimations MakeAvatar(MenuFigure figure, ClipPlayer player, Hero hero, Outfit outfit)
    {
        var clips = Resources.Load<Model>($"{PathOf(hero.Type)}_menu")!;
        var idles = ClipsOf(clips, [.. outfit.Idles, .. hero.Idles]);
        return new()
        {
            Target = player, curCharModelNow = figure, who = hero.Type,
            Breath = clips.Clip("breath"), ChooseCharAnimation = clips.Clip("choose"), upgradeClip = clips.Clip("upgrade"),
            startClip = clips.Clip("breath"),
            Idles = [.. idles], IdlesPopup = [clips.Clip("breath"), .. idles], UnlockPopup = [clips.Clip("unlock"), clips.Clip("choose")],
            GameOverClip = [.. ClipsOf(clips, "upgrade", "choose", "breath", "unlock")],
            // the snack needs a plate, which only the runner's figure has
            randomClipStartGame = hero.Type == CharacterType.Quillo && outfit.Idles.Length == 0 ? [.. idles, .. ClipsOf(clips, "Show_Idle4")] : idles,
            ChooseCharAudio = Resources.Load<AudioClip>($"Sounds/sfx_Char{hero.Voice}_Game_happy"),
            AudioListener = [.. ((string[])[outfit.Song ?? "Show_idle1", "Game_giggle", "Game_yawn", "Game_sad"])
                .Select(call => Resources.Load<AudioClip>($"Sounds/sfx_Char{hero.Voice}_{call}"))],
        };
    }

    /// <summary>Two of them are called by their names when it comes to ears.</summary>
    static string SkinName(string skin) =>
        skin switch { "" => "Body", "rooster" => "Body_chicken", "winter" => "Body_charistmas", _ => "Body_" + skin };
}
