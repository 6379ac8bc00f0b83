using static LarderLane.Wardrobe;

namespace LarderLane;

/// <summary>The runner's figure: three characters with all they wear, of whom one is seen.</summary>
static class Runner
{
    [Template("Characters/Runner")]
    static SceneObject Make() => MakeFigure(Hero.All);

    /// <summary>A cook of another kitchen: one character in one outfit.</summary>
    public static SceneObject MakeRival()
    {
        var quillo = Hero.Of(CharacterType.Quillo);
        var figure = MakeFigure([quillo with { Outfits = [quillo.Outfits.First(static outfit => outfit.Model == "duelist")] }]);
        Sounds.Place(figure.GetInChildren<Footsteps>()!.source);
        return figure;
    }

    static SceneObject MakeFigure(Hero[] heroes)
    {
        var model = new CharacterModel();
        var customization = new CharacterCustomization();
        var figure = new SceneObject("Model") { Components = [model, customization] };
        foreach (var hero in heroes)
        {
            var who = hero.Type;
            var control = MakeCharacter(model, hero);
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

    static CustomizeControl MakeCharacter(CharacterModel model, Hero hero)
    {
        var who = hero.Type;
        const float secondsToCatchUp = 0.13f;
        string path = "Models/Characters/" + who.ToString().ToLowerInvariant();
        var body = Resources.Load<Model>(path)!;
        // the menu brings an "idle1" of its own
        var clips = Array.FindAll(body.Clips, static clip => clip.Name != "idle1");
        var player = new ClipPlayer { CatchUp = secondsToCatchUp, Clips = clips };
        var control = new CustomizeControl();
        var switcher = new ChangeCharModel
        {
            mainModel = model, characterAnimation = player, defaultAudioScurceInfos = Voices(hero.Voice), rides = path + "_rides"
        };
        ClipLists.OfRunning(switcher);
        var source = new AudioSource { Volume = 0.25f };
        var dust = Particles.Dust();
        (dust.PlaysOnAwake, dust.Emission, dust.Size, dust.Speed, dust.FromSize) = (false, 0, (0.6f, 1.9f), (2, 7), new(1.3f, 0.5f, 1.6f));
        (dust.StartColor, dust.OtherColor, dust.Lifetime) = ("FFF6E8A0", "FFFFFF50", (0.2f, 0.4f));
        var steps = new Footsteps
        {
            source = source, dust = dust, landing = Resources.Load<AudioClip>("Sounds/landing_dust"),
            steps = [.. Enumerable.Range(1, 4).Select(static n => Resources.Load<AudioClip>("Sounds/step_soft_" + n)!)],
        };
        var set = new SceneObject(who.ToString()) { Components = [player, control, switcher, source, steps, new RunnerAnimation().Learn(clips)] };
        body.BonesBelow(set);
        Dress(control, model, player, hero);
        Gear.Equip(switcher, set, path);
        new SceneObject("Dust") { Components = [dust] }.SetParent(set, false);
        return control;
    }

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
