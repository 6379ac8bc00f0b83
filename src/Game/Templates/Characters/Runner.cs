namespace LarderLane;

/// <summary>The runner's figure: three characters with all they wear, of whom one is seen.</summary>
static partial class Templates
{
    /// <summary>The skins of each character, in the order of their numbers; the first is the usual look.</summary>
    static readonly (CharacterType Who, char Voice, string[] Skins)[] cast =
    [
        (CharacterType.Quillo, 'Q', ["", "explorer", "pirate", "cowboy", "rooster", "duelist", "astronaut", "lion", "winter", "vampire", "diver"]),
        (CharacterType.Bexel, 'B', ["", "gamer", "office", "robot", "clown", "fire", "pilot", "elk"]),
        (CharacterType.Tamsy, 'T', ["", "explorer", "noble", "gown", "cowgirl", "navy", "winter"]),
    ];

    [Template("Characters/Runner")]
    static SceneObject MakeRunnerModel()
    {
        var model = new CharacterModel();
        var customization = new CharacterCustomization();
        var raft = new SceneObject("raftRoot");
        var figure = new SceneObject("Model") { Components = [model, customization], Children = [raft] };
        model.raftRoot = raft.Transform;
        foreach (var (who, voice, skins) in cast)
        {
            var control = MakeCharacter(model, who, voice, skins);
            control.Object.SetParent(figure, false);
            control.Object.Active = who == CharacterType.Quillo;
            var switcher = control.Get<ChangeCharModel>()!;
            customization.Customs.Add(new()
            {
                name = who.ToString(), customSets = control, curAnimation = switcher.characterAnimation, boomJetpack = switcher.boomFlypack,
                curtype = who
            });
            model.changeCharModels.Add(switcher);
        }
        model.changeCharModels[0].LendToModel();
        model.Cape = figure.FindDeep("Cape");
        figure.SetLayer(Layers.Character);
        return figure;
    }

    static CustomizeControl MakeCharacter(CharacterModel model, CharacterType who, char voice, string[] skins)
    {
        const float secondsToCatchUp = 0.13f;
        string path = "Models/Characters/" + who.ToString().ToLowerInvariant();
        var body = Resources.Load<Model>(path)!;
        var player = new ClipPlayer { CatchUp = secondsToCatchUp, Clips = body.Clips.Where(static clip => IsUnlisted(clip.Name)) };
        var control = new CustomizeControl();
        var switcher = new ChangeCharModel
        {
            mainModel = model, characterAnimation = player, defaultAnimations = DefaultClips(body), defaultAudioScurceInfos = Voices(voice)
        };
        switcher.SuperShoesAnimations.run.AddRange(ClipsOf(body, "shoes_run"));
        var source = new AudioSource { Volume = 0.25f };
        var dust = Particles.Dust();
        (dust.PlaysOnAwake, dust.Emission, dust.Size, dust.Speed, dust.StartColor) = (false, 0, (1, 2.2f), (2, 7), "FFF6E8B0");
        var steps = new Footsteps
        {
            source = source, dust = dust, landing = Resources.Load<AudioClip>("Sounds/landing_dust"),
            steps = [.. Enumerable.Range(1, 4).Select(static n => Resources.Load<AudioClip>("Sounds/step_soft_" + n)!)],
        };
        var set = new SceneObject(who.ToString()) { Components = [player, control, switcher, source, steps,
            new RunnerAnimation { steps = ClipsWithSteps(body) }] };
        body.BonesBelow(set);
        Dress(control, model, player, who, voice, skins);
        Equip(switcher, set, path);
        new SceneObject("Dust") { Components = [dust] }.SetParent(set, false);
        return control;
    }

    /// <summary>Two of them are called by their names when it comes to ears.</summary>
    static string SkinName(string skin) =>
        skin switch { "" => "Body", "rooster" => "Body_chicken", "winter" => "Body_charistmas", _ => "Body_" + skin };

    // ---- clips and voices

    /// <summary>Clips that are asked for by name and stand in no list.</summary>
    static bool IsUnlisted(string clip) => clip is "hold_magnet" or "shoes_run" || clip.StartsWith("run_side_", StringComparison.Ordinal);

    static List<Clip> ClipsOf(Model model, params ReadOnlySpan<string> names)
    {
        var clips = new List<Clip>(names.Length);
        foreach (string name in names)
            if (model.Clip(name) is { } clip) clips.Add(clip);
            else Log.Error($"{model.Name} has no clip \"{name}\".");
        return clips;
    }

    /// <summary>Every round of a run is two steps.</summary>
    static List<Clip> ClipsWithSteps(Model model)
    {
        var clips = ClipsOf(model, "Run1", "run", "speed_up", "shoes_run", "run_side_L", "run_side_R");
        foreach (var clip in clips)
            if (clip.Events.Count == 0) clip.AddEvent(0, nameof(Footsteps.Step)).AddEvent(clip.Length / 2, nameof(Footsteps.Step));
        if (model.Clip("landing") is { Events.Count: 0 } landing) landing.AddEvent(0, nameof(Footsteps.Land));
        return clips;
    }

    static AnimationClipLists DefaultClips(Model model) => new()
    {
        run = ClipsOf(model, "Run1"), backRun = ClipsOf(model, "run_Rotation"), superRun = ClipsOf(model, "run"),
        jump = ClipsOf(model, "jump", "jump2", "jump_salto"), hangtime = ClipsOf(model, "hangtime"), landing = ClipsOf(model, "landing"),
        roll = ClipsOf(model, "roll"), dodgeLeft = ClipsOf(model, "dodgeLeft"), dodgeRight = ClipsOf(model, "dodgeRight"),
        hitMid = ClipsOf(model, "hitMid"), hitUpper = ClipsOf(model, "hitUpper"), hitLower = ClipsOf(model, "hitLower"),
        hitMoving = ClipsOf(model, "hitMoving"), fallWater = ClipsOf(model, "intoWater"), deathFire = ClipsOf(model, "death_fire"),
        stumble = ClipsOf(model, "stumble_run"), stumbleMix = ClipsOf(model, "stumble_mix"), stumbleDeath = ClipsOf(model, "stumble_death"),
        stumbleLeftSide = ClipsOf(model, "stumbleLeftSide"), stumbleRightSide = ClipsOf(model, "stumbleRightSide"),
        stumbleLeftCorner = ClipsOf(model, "stumbleLeftCorner"), stumbleRightCorner = ClipsOf(model, "stumbleRightCorner"),
        Intro = ClipsOf(model, "Show_idle1"), GetCardBag = ClipsOf(model, "get_bag"), GetFoodBasket = ClipsOf(model, "get_basket"),
        speedUpEndless = ClipsOf(model, "speed_up"), speedDownEndless = ClipsOf(model, "speed_down"),
    };

    static AudioSourceInfos Voices(char who)
    {
        return new()
        {
            stumble = Calls("stumble"), fall = Calls("fall"), fly = Calls("fly"), hitOver = Calls("hitOver"),
            happyPick = Calls("happyPick", "happy"), changeTrack = Calls("move"), roll = Calls("slide"),
            jump = Calls("jump"), sprintNormal = Calls("sprintNormal"), sprintLoopBack = Calls("sprintLoopBack"),
            sprintSpiral = Calls("sprintSpiral"), sprintTower = Calls("sprintTower"),
            mineChangeTrack = Calls("mineChangeTrack"), mineFall = Calls("mineFall"), hitBoom = Calls("hitBoom"),
        };

        List<AudioClip> Calls(params string[] names) => [.. names.Select(name => Resources.Load<AudioClip>($"Sounds/sfx_Char{who}_Game_{name}")!)];
    }
}
