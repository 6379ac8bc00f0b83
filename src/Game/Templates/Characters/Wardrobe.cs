using static LarderLane.ClipLists;

namespace LarderLane;

/// <summary>Who there is, and how each skin looks and passes its time.</summary>
static class Wardrobe
{
    /// <summary>The skins of each character, in the order of their numbers; the first is the usual look.</summary>
    public static readonly (CharacterType Who, char Voice, string[] Skins)[] Cast =
    [
        (CharacterType.Quillo, 'Q', ["", "explorer", "pirate", "cowboy", "rooster", "duelist", "astronaut", "lion", "winter", "vampire", "diver"]),
        (CharacterType.Bexel, 'B', ["", "gamer", "office", "robot", "clown", "fire", "pilot", "elk"]),
        (CharacterType.Tamsy, 'T', ["", "explorer", "noble", "gown", "cowgirl", "navy", "winter"]),
    ];

    public static string PathOf(CharacterType who, string skin, out Model body)
    {
        string path = "Models/Characters/" + who.ToString().ToLowerInvariant();
        body = Resources.Load<Model>(path)!;
        return skin == "" ? path : $"{path}_{skin}";
    }

    /// <summary>All skins of a character, on one skeleton. Their models are read when somebody first wears them.</summary>
    public static void Dress(CustomizeControl control, MenuFigure? figure, ClipPlayer player, CharacterType who, char voice, string[] skins)
    {
        var clips = Resources.Load<Model>($"{PathOf(who, "", out _)}_menu")!;
        for (int i = 0; i < skins.Length; i++)
        {
            var mesh = new SkinnedRenderer { Skeleton = control.Object, Hidden = ["eyes_closed"] };
            new SceneObject(SkinName(skins[i]))
            {
                Active = i == 0,
                Components = [new Skin { model = PathOf(who, skins[i], out _) }, mesh,
                    new AvatarEyeAnimation { closedEyes = mesh, animating = true }, MakeAvatar(clips, figure, player, who, voice, skins[i])],
            }.SetParent(control.Object, false);
            control.Skins.Add(mesh);
        }
        control.body = control.Skins[0];
        if (figure != null) TrickProps.Give(figure, control.Object, who);
    }

    static AvatarAnimations MakeAvatar(Model clips, MenuFigure? figure, ClipPlayer player, CharacterType who, char voice, string skin)
    {
        string[] own = (who, skin) switch
        {
            (CharacterType.Quillo, "astronaut") => ["Show_Idle1_spaceman", "Show_Idle2_spaceman"],
            (CharacterType.Quillo, "lion") => ["Show_idle1_newyear", "Show_idle2_newyear"],
            (CharacterType.Quillo, "winter") => ["idle1"],
            (CharacterType.Bexel, "clown") => ["Show_Idle1_clown", "Show_Idle2_clown"],
            (CharacterType.Bexel, "robot") => ["Show_Idle1_armourbot", "Show_Idle2_armourbot"],
            (CharacterType.Tamsy, "winter") => ["Show_idle1_christmas", "Show_idle2_christmas"],
            _ => [],
        };
        string[] usual = who switch
        {
            CharacterType.Quillo => ["Show_Idle1", "Show_Idle2_giggle", "Show_Idle3_yawn"],
            CharacterType.Bexel => ["Show_Idle2", "Show_Idle1", "Show_Idle3_yawn", "Show_Idle4"],
            _ => ["Show_Idle2", "Show_Idle1", "Show_Idle3", "Show_Idle4_giggle"],
        };
        var idles = ClipsOf(clips, [.. own, .. usual]);
        return new()
        {
            Target = player, curCharModelNow = figure, who = who,
            Breath = clips.Clip("breath"), ChooseCharAnimation = clips.Clip("choose"), upgradeClip = clips.Clip("upgrade"),
            startClip = clips.Clip("breath"),
            Idles = [.. idles], IdlesPopup = [clips.Clip("breath"), .. idles], UnlockPopup = [clips.Clip("unlock"), clips.Clip("choose")],
            GameOverClip = [.. ClipsOf(clips, "upgrade", "choose", "breath", "unlock")],
            // the snack needs a plate, which only the runner's figure has
            randomClipStartGame = who == CharacterType.Quillo && own.Length == 0 ? [.. idles, .. ClipsOf(clips, "Show_Idle4")] : idles,
            ChooseCharAudio = Resources.Load<AudioClip>($"Sounds/sfx_Char{voice}_Game_happy"),
            AudioListener = [.. ((string[])["Show_idle1", "Game_giggle", "Game_yawn", "Game_sad"])
                .Select(call => Resources.Load<AudioClip>($"Sounds/sfx_Char{voice}_{call}"))],
        };
    }

    /// <summary>Two of them are called by their names when it comes to ears.</summary>
    static string SkinName(string skin) =>
        skin switch { "" => "Body", "rooster" => "Body_chicken", "winter" => "Body_charistmas", _ => "Body_" + skin };
}
