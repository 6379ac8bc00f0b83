/*
 * Checks which character and look the menu shows, what upgrades and unlocks cost, and how long
 * trials and campaign guests last. Every test opens its own GameWorld before it touches statics
 * such as CharacterScreenManager.Instance, and disposes it at its end. Clicks start turns and
 * screens that need game time, so the tests let the world run before they read the outcome.
 */
using System.Text.Json.Nodes;

namespace LarderLane.Tests;

/// <summary>Who is shown, who runs, and who can be tried.</summary>
public sealed class RosterTests
{
    /// <summary>
    /// Looked up again at each use, so no test holds on to an instance from before a restart.
    /// </summary>
    static PlayerInfo Player => PlayerInfo.Instance;

    [Fact]
    public void The_carousel_goes_round_and_skills_belong_to_who_stands_on_the_stage()
    {
        using var game = GameWorld.InMenu();
        TutorialStep.Complete.Begin();
        // Enough for one upgrade at 200 but not for the next, which must cost more than the 100
        // left.
        Player.amountOfCoins = 300;
        float Magnet(int skin) => GlobalData.Instance.GetAttaributrAddtionInfo(CharacterType.Quillo, skin, PropType.coinmagnet);
        Assert.True(Magnet(7) > Magnet(0));                         // rare looks begin better, also before anybody has seen them here
        MainButtomButtonCtrl.instance!.OnClickButtonByIndex(MainButtomButtonCtrl.Characters);
        game.Run(1);
        var screen = CharacterScreen.instance!;
        (CharacterType, int) Shown() => (screen.CurrentCharacterType, screen.CurrentThemeIndex);
        // Two clicks, but one step: the second falls into the turn that the first began and is
        // dropped.
        screen.OnLeftArrowClick();
        screen.OnLeftArrowClick();                                  // he is still turning
        Assert.Equal((CharacterType.Tamsy, 6), Shown());
        // Twenty-six steps right must end where they began, so the number of stops has to divide
        // 26. A look added to the carousel changes this number. Each click waits for the turn
        // before it, or it would be lost.
        for (int i = 0; i < 26; i++)
        {
            game.Until(() => !UIModelController.Instance!.IsInTurning());
            screen.OnRightArrowClick();
        }
        Assert.Equal((CharacterType.Tamsy, 6), Shown());

        game.Until(() => !UIModelController.Instance!.IsInTurning());
        // Undoes the one step left from the beginning. The upgrade below has to reach Quillo's
        // look 0, because Magnet measures him alone.
        screen.OnRightArrowClick();
        var (before, other) = (Magnet(0), Magnet(1));
        var magnet = screen.skillCell.Single(static cell => cell.attribute == AttributeType.CoinMagnet);
        magnet.OnClickUpLevel();
        // Levels belong to one look: look 0 gains while look 1 keeps its value.
        Assert.True(Magnet(0) > before && Magnet(1) == other && Player.amountOfCoins == 100);
        magnet.OnClickUpLevel();                                    // the next one costs more than is left
        Assert.Equal((100, nameof(UITypeName.NotEnoughCoinKeyPopup)), (Player.amountOfCoins, UIScreenController.Instance!.CurrentPopupName));
    }

    [Fact]
    public void A_turn_that_is_cut_short_shows_who_was_asked_for_and_leaves_nobody_behind()
    {
        using var game = GameWorld.InMenu();
        TutorialStep.Complete.Begin();
        MainButtomButtonCtrl.instance!.OnClickButtonByIndex(MainButtomButtonCtrl.Characters);
        game.Run(1);
        // Shown pairs what the screen has selected with what the model on the stage wears, and
        // adds the name label. An interrupted turn could let these drift apart.
        var (screen, models) = (CharacterScreen.instance!, UIModelController.Instance!);
        (CharacterType, int, CharacterType, int, string) Shown() => (screen.CurrentCharacterType, screen.CurrentThemeIndex,
            models.curCharacter!.charactertype, models.curCharacter.curThemeIdx, screen.characterName.Value);
        screen.OnRightArrowClick();
        game.Run(0.1f);
        screen.OnClickCharacterCard(screen.characterSymbolDatas[14], false);
        game.Run(1);
        Assert.Equal((CharacterType.Bexel, 3, CharacterType.Bexel, 3, "Robot Bexel"), Shown());
        UIScreenController.Instance!.CloseAllPopups();
        game.Run(1);
        game.Tap("Tamsy");
        Assert.Equal((CharacterType.Tamsy, 0, CharacterType.Tamsy, 0, "Tamsy"), Shown());
        screen.OnRightArrowClick();
        game.Run(0.1f);
        MainButtomButtonCtrl.GoHome();
        game.Run(1);
        // Leaving in the middle of a turn involves two models, the one going and the one coming.
        // Both must be released and parked above 500, so all three lists are searched.
        Assert.All(models.charGameobj_list.Concat(models.charGameobj_listB).Concat(models.charGameobj_listT),
            static model => Assert.True(!model.IsUse && model.Object.Position.Y > 500));
    }

    [Fact]
    public void Who_is_shown_follows_the_runner_until_a_screen_chooses_and_cards_pay_for_all_or_nothing()
    {
        using var game = GameWorld.InMenu();
        var shown = CharacterScreenManager.Instance;
        Assert.Equal((CharacterType.Quillo, 0), (shown.CurrentShowCharacter, shown.CurrentShowThemeIdx));
        shown.SelectCharacter(CharacterType.Tamsy, 2);
        // Asking for Tamsy leaves Quillo as the one shown, yet the look index 2 does reach the
        // player's data.
        Assert.Equal((CharacterType.Quillo, 2), (shown.CurrentShowCharacter, Player.currentThemeIndex));

        int unlocked = 0;
        shown.AddOnCharacterUnlockedListener((_, _) => unlocked++);
        // One card short of the price of 30, so the purchase must neither take cards nor tell the
        // listener.
        LocalDB.UpdateSymbolCount(SymbolType.Q_haidao, 29);
        shown.PurchaseCharacter(CharacterPurchaseInitiator.characterScreen, CharacterType.Quillo, 2, null);
        Assert.Equal((0, 29), (unlocked, LocalDB.GetSymbolCount(SymbolType.Q_haidao)));
        LocalDB.UpdateSymbolCount(SymbolType.Q_haidao, 2);
        // The count is now 29 + 2 = 31. The first purchase takes 30 and leaves 1; the second finds
        // the look already unlocked and must not charge or notify again.
        for (int i = 0; i < 2; i++) shown.PurchaseCharacter(CharacterPurchaseInitiator.characterScreen, CharacterType.Quillo, 2, null);
        Assert.Equal((1, 1), (unlocked, LocalDB.GetSymbolCount(SymbolType.Q_haidao)));
        Assert.True(Player.IsThemeUnlockedForCharacter(CharacterType.Quillo, 2));
    }

    [Fact]
    public void Every_trait_does_something_and_its_seconds_come()
    {
        using var game = GameWorld.InMenu();
        // Kinds that a look's last trait step may not have.
        TraitType[] idle = [TraitType.RunCoinAdd, TraitType.RunScoreAdd, TraitType.FoodBasketGetAdd, TraitType.None];
        foreach (var hero in Hero.All)
            for (int skin = 0; skin < hero.Outfits.Length; skin++)
            {
                var steps = PlayerInfo.Row(hero.Type, skin).characterTraitSkillUpgradeInfos;
                var best = steps[^1].characterTraitSkill;
                Assert.DoesNotContain(best.traitType, idle);
                float Seconds() => Player.GetPowerupDuration(XGlobal.ConvertAttributeTypeToPropType(best.attributeType), hero.Type, skin);
                // Trait levels count from 1, so level 1 stands for steps[0] and level steps.Count
                // for the last step.
                PlayerInfo.TraitLevel[hero.Type, skin].Value = 1;
                float before = Seconds();
                PlayerInfo.TraitLevel[hero.Type, skin].Value = steps.Count;
                // Comparing differences cancels the basic duration. If the first step gives 2
                // seconds and the last 5, the power-up must last 3 seconds longer.
                Assert.Equal(best.attributeValue - steps[0].characterTraitSkill.attributeValue, Seconds() - before, 0.01f);
            }
    }

    [Fact]
    public void Attributes_rise_for_money_and_the_one_that_is_farthest_behind_comes_next()
    {
        using var game = GameWorld.InMenu();
        // Builds a cell without the character screen. Its arrow is an object of its own, whose
        // Active flag shows which attribute is recommended.
        CharacterAttributeCell Cell(AttributeType type) => game.World.Add(new SceneObject($"{type}")
        {
            Components = [new CharacterAttributeCell { type = type, toNextArrow = game.World.Add(new SceneObject("Arrow")) }]
        }).Get<CharacterAttributeCell>()!;
        CharacterAttributeCell shoe = Cell(AttributeType.SuperShoe), magnet = Cell(AttributeType.CoinMagnet), jet = Cell(AttributeType.FlyPack);
        var panel = new CharacterAttributesHelp { attributeCells = [shoe, magnet, jet] };
        CharacterScreenManager.Instance.Show(CharacterType.Quillo, 0);
        PlayerInfo.TraitLevel[CharacterType.Quillo, 0].Value = 1;
        // One jet upgrade costs 100, which leaves 50 and makes the second fail.
        Player.amountOfCoins = 150;
        panel.UpdateState();
        Assert.True(jet.toNextArrow!.Active && !magnet.toNextArrow!.Active);
        panel.OnUpgrade(jet);
        panel.OnUpgrade(jet);                                       // not enough for another one
        // The arrows are read after a fresh UpdateState, which passes the recommendation from the
        // jet to the magnet.
        panel.UpdateState();
        Assert.Equal((1, 50), (jet.Level, Player.amountOfCoins));
        Assert.True(!jet.toNextArrow.Active && magnet.toNextArrow.Active);
        // With every prop at level 10 the magnet is no longer behind, so its arrow must go out.
        foreach (var prop in Enum.GetValues<PropType>()) LocalDB.UpdateCharacterPropLevel(CharacterType.Quillo, 0, prop, 10);
        panel.UpdateState();
        Assert.False(magnet.toNextArrow.Active);
    }

    [Fact]
    public void Who_was_only_tried_is_gone_after_a_crash()
    {
        using var game = GameWorld.InMenu();
        Game.TestCharacter(CharacterType.Bexel, 7);
        // Saved on purpose while the trial is on; otherwise the guest might be gone merely because
        // nothing had been written.
        PlayerInfo.Instance.Save();
        game.Restart(killed: true);
        Assert.Equal((0, 0), (PlayerInfo.Instance.currentCharacter, PlayerInfo.Instance.currentThemeIndex));
    }

    [Fact]
    public void A_guest_comes_with_the_first_good_answer_and_stays_as_long_as_it_says()
    {
        var now = new DateTime(2026, 1, 5, 12, 0, 0, DateTimeKind.Utc);
        using var game = GameWorld.Empty(date: now);
        // Builds a server answer with one campaign of two days and one item. Numbers inside it
        // travel as strings, which is why "ten" can stand where a number belongs.
        static string Answer(int status, string title, DateTime begin, string role) => Json.Write(new JsonObject
        {
            ["status"] = status, ["data"] = new JsonArray(new JsonObject
            {
                ["title"] = title, ["cgid"] = "7", ["start_time"] = Time(begin), ["end_time"] = Time(begin.AddDays(2)),
                ["goods"] = new JsonArray(new JsonObject { ["goods_type"] = role, ["goods_id"] = "0", ["goods_num"] = "1" }),
            }),
        });
        // Milliseconds since the Unix epoch, as text: one day after it gives "86400000".
        static string Time(DateTime date) => ((long)(date - DateTime.UnixEpoch).TotalMilliseconds).ToString();

        var campaigns = CollectionManage.Instance;
        // Among the refused answers are a bare array, a status of 0 and a goods type that is no
        // number.
        foreach (string refused in (string[])["", "[]", Answer(0, "TryRole", now, "10"), Answer(1, "TryRole", now, "ten")])
        {
            campaigns.RequestCollectionInfo(refused);
            Assert.False(campaigns.campaignInfoFromServer);
            game.Run(31);
        }
        // The title merely contains "TryRole", and the campaign begins at this very moment; both
        // must be accepted.
        campaigns.RequestCollectionInfo(Answer(1, "Summer TryRole", now, "10"));
        Assert.Equal(10, campaigns.TryRolePack!.GetTryRoleId());
        Assert.True(campaigns.TryRolePack.CheckTryRole());
        // Owning Quillo's look 9 ends the offer of role 10, since there is nothing left to try.
        Player.UnlockTheme(CharacterType.Quillo, 9);
        Assert.False(campaigns.TryRolePack.CheckTryRole());
        // Role 11 is used so that the look unlocked above cannot be the reason; what refuses it is
        // the start, still a day ahead.
        Assert.False((campaigns.TryRolePack with { goods = [new(11, 0, 1)], startPackTime = now.AddDays(1) }).CheckTryRole());
    }
}
