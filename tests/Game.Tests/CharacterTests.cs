/*
 * Tests the runner's clips, voices and models, and the pickups and power-ups he wears. Looks are
 * read from CharacterRendering and its clip player, effects from the run's statistics and its
 * attachment list. A ride changes the clips in place, so what a move plays depends on the rides
 * before it. Power-ups start, pause and end through the attachment list, which works frame by
 * frame, so the tests step the game before they look.
 */
namespace LarderLane.Tests;

/// <summary>How the runner looks and sounds.</summary>
public class CharacterTests
{
    [Theory, InlineData(CharacterType.Quillo, 'Q'), InlineData(CharacterType.Bexel, 'B'), InlineData(CharacterType.Tamsy, 'T')]
    public void Every_move_has_its_clip_and_its_voice(CharacterType who, char voice)
    {
        // Both obstacles stand in the middle lane, which he leaves and enters again below, so that
        // he meets them after the moves have been checked.
        using var run = new TestRun(who, static street => street.Block(Lane.Middle, 2600).JumpBarrier(Lane.Middle, 3000));
        var show = CharacterRendering.Instance;
        Assert.Equal(who.ToString(), show.characterModel.currentRender!.Object.Parent!.Name);
        run.Seconds(0.5f);
        Expect("", "Run1");

        run.Swipe(SwipeDir.Up);
        Expect("jump", "jump", "jump2", "jump_salto");
        run.Game.Until(() => run.Runner.isFalling);
        Expect("", "hangtime");
        run.Game.Until(() => run.Runner.IsGrounded);
        Expect("", "landing");
        run.Seconds(4.5f);                                              // nobody comments on each of many quick moves
        Expect("", "Run1");

        run.Swipe(SwipeDir.Down);
        Expect("slide", "roll");
        run.Game.Until(() => !run.Runner.isRolling, 0.8f);              // for as long as the clip lasts
        run.Seconds(4.5f);
        run.Swipe(SwipeDir.Left);
        Expect("move", "dodgeLeft");
        run.Seconds(0.6f);
        run.Swipe(SwipeDir.Right);
        // The left move spoke 0.6 seconds ago, too recently for another comment, so only the clip
        // is checked.
        Expect("", "dodgeRight");
        run.Seconds(0.6f);
        Expect("", "Run1");

        run.Game.Until(() => run.Runner.isStumbling);
        Expect("stumble", "stumble_mix");
        Assert.True(run.Game.Shows("Dizzy"));
        run.Game.Until(() => run.Run.isDead);
        Expect("", "hitMid", "hitLower", "hitUpper");
        run.Seconds(2);
        Expect("", "hitMid", "hitLower", "hitUpper");                   // he stays where he fell

        // One of the given clips is enough, as some moves choose among several. An empty sound
        // skips the voice check; it does not demand silence. Sounds are matched by their
        // beginning, for example sfx_CharQ_Game_jump for Quillo, so numbered variants count too.
        void Expect(string sound, params string[] clips)
        {
            Assert.True(clips.Any(show.characterAnimation.IsPlayingClip),
                $"{string.Join(" or ", clips)}, not {string.Join(", ", show.characterAnimation.States.Where(static s => s.Enabled))}");
            string call = $"sfx_Char{voice}_Game_{sound}";
            if (sound != "") Assert.Contains(AudioPlayer.Instance!.soundSrcs, s => s.IsPlaying && s.Name.StartsWith(call, StringComparison.Ordinal));
        }
    }

    /// <summary>Nobody runs in a skin without a model, or draws a movement that his player doesn't know.</summary>
    [Fact]
    public void Every_skin_and_every_clip_is_there()
    {
        using var game = GameWorld.InMenu();
        var model = CharacterRendering.Instance.characterModel;
        foreach (var custom in model.characterCustomization.Customs)
        {
            for (int skin = 0; skin < custom.customSets.Skins.Count; skin++)
            {
                model.ChangeCharacterModel(custom.name, skin);
                Assert.True(model.currentRender is { IsActiveAndEnabled: true, Model.IsSkinned: true }, $"{custom.name} {skin}");
            }
            var (switcher, player) = (custom.customSets.Get<ChangeCharModel>()!, custom.curAnimation!);
            // The clips for the rides are learned only on demand and have to be there before the
            // lists below are read.
            switcher.LearnRides();
            RunClips[] ways = [switcher.defaultAnimations, switcher.jetpackAnimations, switcher.SuperShoesAnimations, switcher.pogostickClips,
                switcher.WaterBoardAnimations, switcher.FallingRunAnimations, switcher.MineCarRunAnimations, switcher.MineBoundJumpAnimations,
                switcher.SharkRunAnimations];
            foreach (var way in ways)
                foreach (var move in way.Moves.Where(static move => move != Motion.UFOAttack))
                {
                    // An empty list would leave a move without a picture. The clip must also be
                    // the very object that the player holds under its name, not merely one of the
                    // same name.
                    Assert.True(way[move].Count > 0, $"{custom.name}, {way}: {move}");
                    Assert.All(way[move], clip => Assert.Same(clip, player.GetClip(clip.Name)));
                }
            // These clips belong to no list of moves above, so they are looked up by name.
            string[] unlisted = ["hold_magnet", "shoes_run", "run_side_L_UP", "run_side_L", "run_side_L_DOWN", "run_side_R_UP", "run_side_R",
                "run_side_R_DOWN", "swing", "raft_on", "helmet_on"];
            Assert.All(unlisted, clip => Assert.True(player.HasClip(clip), clip));
            // Goes over the public fields by reflection, so a new kind of sound is checked without
            // a change here, as long as its field is a list of clips.
            foreach (var list in typeof(AudioSourceInfos).GetFields())
                Assert.NotEmpty((List<AudioClip>)list.GetValue(switcher.defaultAudioScurceInfos)!);
        }
        // The numbers of skins, in the order of the customs. Adding a skin or moving a character
        // means changing this line.
        Assert.Equal([11, 8, 7], model.characterCustomization.Customs.Select(static custom => custom.customSets.Skins.Count));
    }

    [Fact]
    public void A_ride_changes_how_the_runner_moves_and_running_puts_it_back()
    {
        using var game = GameWorld.InMenu();
        var show = CharacterRendering.Instance;
        // Shows the first clip of five moves, enough to see which of them a ride replaces and
        // which it leaves alone.
        string Looks() => string.Join(' ', ((Motion[])[Motion.Run, Motion.Jump, Motion.HitMoving, Motion.StumbleMix, Motion.MineFalling])
            .Select(move => show.animations[move][0]));
        var switcher = show.changeCharModel!;
        switcher.LearnRides();
        switcher.OnSwitchMineCarRun();
        Assert.Equal("cart_run cart_jump hitMoving stumble_mix cart_fall", Looks());
        // A ride replaces only the moves it has clips for. Skiing has none for falling in the
        // mine, so cart_fall stays from the cart, just as ski_jump stays when the pogo stick
        // follows. Running brings its own run and jump back but leaves cart_fall, so this order of
        // calls is part of the test.
        switcher.OnSwitchSharkRun();
        Assert.Equal("ski_run ski_jump hitMoving ski_stumble cart_fall", Looks());
        switcher.OnSwitchToPogostickJump();
        Assert.Equal("pogo_run ski_jump hitMoving stumble_mix cart_fall", Looks());
        switcher.OnSwitchToRunning(1);
        Assert.Equal("shoes_run jump hitMoving stumble_mix cart_fall", Looks());
        switcher.OnSwitchToRunning(0);
        Assert.Equal("Run1 jump hitMoving stumble_mix cart_fall", Looks());
    }

    [Fact]
    public void Coins_of_one_jump_climb_a_scale_and_the_ground_begins_it_anew()
    {
        using var game = GameWorld.InMenu();
        var (pickups, pool) = (Character.Instance.CharacterPickupParticleSystem!, AudioPlayer.Instance!.GetOrNewAudioSourceRecycle("Zintra_Hr_coin")!);
        // The rows depend on each other. From 0 to 5, 12 and 20 the pitch climbs a semitone each
        // time, a factor of 2^(1/12) or about 1.0595. The drop to 8.8 starts again at 1, and so
        // does the small step from 80 to 81. The second coin at 81 rises by a quarter of a
        // semitone, 2^(1/48).
        foreach (var (height, pitch) in ((float, double)[])[(0, 1), (5, 1.0595), (12, 1.1225), (20, 1.1892), (8.8f, 1), (80, 1.0595), (81, 1),
            (81, Math.Pow(2, 1 / 48.0)), (0, 1)])
        {
            var coin = game.World.Add(new SceneObject("coin") { LocalPosition = new(0, height, 0), Components = [new CoinMagnetPickup()] });
            pickups.PickedupCoin(coin.Get<IPickup>()!, false);
            // The source is taken from the pool of copies, where the last one in use plays the
            // newest coin.
            Assert.Equal(pitch, pool.recycleItems.Last(static item => item.IsUsing).audio.Pitch, 0.001);
            game.Run(1);                                                // the copies are free again
        }
    }

    [Fact]
    public void What_lies_on_the_road_comes_out_of_the_pool_and_gives_what_its_row_says()
    {
        using var run = new TestRun();
        foreach (var kind in PowerUpKind.OnTrack)
        {
            var place = run.Game.World.Add(new SceneObject("place") { Components = [new GetPoolEntity { Kind = kind }] }).Get<GetPoolEntity>()!;
            place.GetObject();
            var pickup = place.entity!.GetInChildren<IPickup>()!;
            Assert.Equal(kind.IsPowerUp, pickup is PowerUpPickup);
            // For these only the type of the pickup is checked; the rest are really taken.
            if (!kind.IsPowerUp || kind == PowerUpKind.Jetpack) continue;
            // Each kind has to add one modifier of its own. Two kinds sharing one would leave the
            // count unchanged at the second.
            int worn = run.Run.attachment.modifiers.Count;
            pickup.NotifyPickup(run.Runner.CharacterPickupParticleSystem!);
            Assert.Equal((worn + 1, 1), (run.Run.attachment.modifiers.Count, run.Stats[kind]));
        }
        Assert.All((ICharacterAttachment[])[DoubleScoreMultiplier.Instance, SuperShoes.Instance, CoinMagnet.Instance, DoubleCoins.Instance],
            power => Assert.Contains(power, run.Run.attachment.modifiers));
        var stats = run.Stats;
        // The named counters have to agree with those that are read by kind.
        Assert.Equal((1, 1, 1, 1), (stats.doubleMultiplierPickups, stats.superShoesPickups, stats.coinMagnetsPickups, stats.doubleCoinsPickups));
    }

    [Fact]
    public void Power_ups_stand_still_in_the_air_and_end_with_the_run()
    {
        using var run = new TestRun();
        var (worn, power, player) = (run.Run.attachment, DoubleCoins.Instance, PlayerInfo.Instance);
        worn.Add(power);
        // Adding registers the power at once, but its effect comes later, so code that asks in the
        // same frame sees it as active without double coins.
        Assert.Equal((true, false), (worn.IsActive(power), player.hasDoubleCoins));     // it begins at the end of the frame
        run.Game.Step(5);
        Assert.True(player.hasDoubleCoins);
        // A power that is already worn gets no second entry; only the number of times it was taken
        // goes up to 2.
        worn.Add(power);                                                // taken once more
        run.Game.Step(5);
        Assert.Equal((1, 2, true), (worn.modifiers.Count, Game.gamedoubleCoinTimes, player.hasDoubleCoins));

        // In flight the time may run out, but the effect is held back and goes on. Leaving for the
        // menu must end it all the same, or the next run would begin with double coins.
        worn.PauseInFlypackMode();
        run.Game.Until(() => power.Powerup!.timeLeft < 0, 60);
        Assert.True(player.hasDoubleCoins);
        run.Run.StartTopMenu();                                         // left in flight
        run.Game.Step();
        Assert.False(player.hasDoubleCoins);
        Assert.Empty(worn.modifiers);
        Assert.False(run.Runner.characterModel.boomFlypack!.Active);    // nobody drops a jetpack that he never had
    }

    [Fact]
    public void A_trait_adds_to_the_coins_of_a_power_up_and_the_missions_count_just_that()
    {
        using var run = new TestRun();
        // A quarter of 42 is 10.5, of which 10 whole coins are paid.
        run.Run.selectRunCharacterTriatSkill = new() { characterTraitSkill = new() { traitType = TraitType.MagnetCoinAdd, traitValue = 0.25f } };
        int Counted() => LocalDB.GetMissionProgress(MissionType.EarnCoinTask, MissionContentType.Task, 1);
        int before = Counted();
        int taken = 42;
        run.Stats.PayTraitBonus(ref taken);
        Assert.Equal((10, 10, 0), (run.Stats.coins, Counted() - before, taken));
        // The first call set the counter to 0 through the reference, so paying again adds nothing,
        // neither to the coins nor to the mission.
        run.Stats.PayTraitBonus(ref taken);
        Assert.Equal((10, 10), (run.Stats.coins, Counted() - before));

        // These 20 coins are still unpaid when the run ends. The end of the run has to settle
        // them: 10 + 20 * 0.25 = 15.
        run.Stats.coinsGetMagnetActive = 20;                            // he falls before the magnet has ended
        UIScreenController.Instance!.GameOverTriggered();
        Assert.Equal(15, run.Stats.coins);
    }
}
