namespace LarderLane;

/// <summary>The characters as screens show them, and how each skin passes its time.</summary>
static partial class Templates
{
    [Template("Characters/MenuQuillo")]
    static SceneObject MakeMenuQuillo() => MakeMenuModel(0);

    [Template("Characters/MenuBexel")]
    static SceneObject MakeMenuBexel() => MakeMenuModel(1);

    [Template("Characters/MenuTamsy")]
    static SceneObject MakeMenuTamsy() => MakeMenuModel(2);

    static SceneObject MakeMenuModel(int character)
    {
        var (who, voice, skins) = cast[character];
        var player = new ClipPlayer();
        var control = new CustomizeControl();
        var set = new SceneObject(who.ToString()) { Components = [player, control] };
        PathOf(who, "", out var body);
        body.BonesBelow(set);
        var model = new NewCharacterModel { characterAnimation = player, charactertype = who, helmetRoot = set.FindDeep("head")!.Transform };
        Dress(control, model, player, who, voice, skins);
        foreach (var skin in control.Skins) (skin.Object.Active, skin.Enabled) = (true, skin == control.body);
        model.avatar = [.. control.Skins.Select(static skin => skin.Get<AvatarAnimations>()!)];
        var custom = new CharacterCustomization { Customs = [new()
        {
            name = who.ToString(), customSets = control, curAnimation = player, curtype = who
        }] };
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
        foreach (var (who, voice, skins) in cast)
        {
            string path = PathOf(who, "", out var body);
            var player = new ClipPlayer { Clips = [.. ClipsOf(body, "Run1"),
                .. ClipsOf(Resources.Load<Model>(path + "_menu")!, "breath", "choose")] };
            var control = new CustomizeControl();
            var set = new SceneObject(who.ToString()) { Components = [player, control] };
            body.BonesBelow(set);
            Dress(control, null, player, who, voice, skins);
            set.SetParent(figure, false);
            sample.Customs.Add(new() { name = who.ToString(), customSets = control, curAnimation = player, curtype = who });
            set.Active = false;
        }
        return figure;
    }

    static string PathOf(CharacterType who, string skin, out Model body)
    {
        string path = "Models/Characters/" + who.ToString().ToLowerInvariant();
        body = Resources.Load<Model>(path)!;
        return skin == "" ? path : $"{path}_{skin}";
    }

    /// <summary>All skins of a character, on one skeleton. Their models are read when somebody first wears them.</summary>
    static void Dress(CustomizeControl control, MenuFigure? figure, ClipPlayer player, CharacterType who, char voice, string[] skins)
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
        if (figure != null) GiveProps(figure, control.Object, who);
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
}
