/*
 * Holds the tutorial as one table and moves the player along it. The stored step picks the current
 * lesson; Did looks a reported deed up in that lesson and stores the step it leads to, so the next
 * look at Lesson gives the new row. The same row tells TargetIn and PointIn which button to seek,
 * and the switches in Opens ask Brings for the step from which they are on.
 */
using static LarderLane.Deed;
using static LarderLane.TutorialArrowDir;
using Step = LarderLane.TutorialStep;

namespace LarderLane;

/// <summary>The path on which new players learn the game, one thing after the other.</summary>
public static class GuidedPath
{
    /// <summary>
    /// These must stand above the table: static fields are set in the order of the text, and the
    /// lessons take these references while they are built.
    /// </summary>
    static readonly Hand toMap = new("Tab_Map", Says: "Lesson_Town"), toMenu = new("Tab_Main"), toCharacters = new("Tab_Characters", Says: "Lesson_Runners"),
        run = new("GoBtn"), claim = new("ClaimBtn"), room = new("Room1", Says: "Lesson_Room"), box = new("CardBoxBtn", Dir_left, "Lesson_OpenBox"),
        skill = new("UpLevel", Says: "Lesson_Train", WordsAt: 490);

    /// <summary>
    /// Rows go up by step, because Lesson takes the last one that fits. A deed may jump ahead:
    /// BuiltRoom leads from Building, 3, to Basket, 13, which also switches on FullPrices from
    /// Purchase, 12. Each Opens needs a row here, or Brings fails on null.
    /// </summary>
    static readonly Lesson[] lessons =
    [
        new(Step.FirstRun) { Hands = [run, claim], Ends = { [FoundBag] = Step.CardBag, [LearnedToRun] = Step.Map } },
        new(Step.CardBag, Opens.Menu, Opens.Map) { Hands = [run, claim], Ends = { [LearnedToRun] = Step.Map, [OpenedBag] = Step.Map } },

        new(Step.Map, Opens.Exit, Opens.Dishes)
            { Tab = toMap, Hands = [claim, room], Ends = { [SawMap] = Step.Building, [SawTable] = Step.NewLevel } },
        new(Step.Building) { Tab = toMap, Hands = [room, new("RecipeBtn")], Ends = { [BuiltRoom] = Step.Basket } },

        // the way over the dinner table, whose plates lead on by themselves until the town's turn comes
        new(Step.NewLevel) { Tab = toMap, Hands = [new("Cook", Dir_right)], Ends = { [ReadLevel] = Step.Basket, [OrderedDish] = Step.Cooking } },
        new(Step.Cooking) { Tab = toMap },
        new(Step.Purchase, Opens.FullPrices) { Tab = toMap, Hands = [room], Ends = { [BuiltRoom] = Step.Basket } },

        new(Step.Basket, Opens.Baskets, Opens.LevelRoad)
            { Tab = toMenu, Hands = [new("GoBtn", Says: "Lesson_FindBox")], Ends = { [FoundBox] = Step.Boxes, [SawBoxes] = Step.OpenBox } },
        new(Step.Boxes, Opens.Boxes, Opens.Shop) { Tab = toMenu, Hands = [box], Ends = { [SawBoxes] = Step.OpenBox } },
        new(Step.OpenBox) { Tab = toMenu, Hands = [box, new("First", Dir_right)], Ends = { [OpenedBox] = Step.Characters } },

        new(Step.Characters, Opens.Characters, Opens.BoxClocks)
            { Tab = toCharacters, Hands = [new("Close")], Ends = { [SawCharacters] = Step.Skills } },
        new(Step.Skills, Opens.Features, Opens.Building)
            { Tab = toCharacters, Hands = [skill, new("Upgrade", Dir_down)], Ends = { [Trained] = Step.Free } },

        new(Step.Free, Opens.Kitchen, Opens.Cities, Opens.Ranking, Opens.Events, Opens.Wheels, Opens.Buying, Opens.DailyGift, Opens.Everything)
            { Ends = { [Rated] = Step.Rated, [TookGift] = Step.FirstDay } },
        new(Step.Rated, Opens.Campaigns) { Ends = { [TookGift] = Step.FirstDay } },
        new(Step.Complete, Opens.Bubbles) { Ends = { [TookGift] = Step.FirstDay } },
        new(Step.FirstDay),
    ];

    /// <summary>
    /// The numbers have gaps, so a stored 7 still finds NewLevel, 4, the last row not above it.
    /// </summary>
    public static Lesson Lesson => Array.FindLast(lessons, static lesson => lesson.Step <= TutorialStep.Now)!;

    internal static TutorialStep Brings(Opens what) => Array.Find(lessons, lesson => lesson.Brings.Contains(what))!.Step;

    /// <summary>Tells what the player has just done; true when that leads him on.</summary>
    public static bool Did(Deed deed)
    {
        // A deed out of turn stores nothing: Trained, for one, counts only during Skills.
        if (!Lesson.Ends.TryGetValue(deed, out var next)) return false;
        next.Begin();
        return true;
    }

    // ---- the hand

    static (SceneObject? Button, Hand? Hand) Find(SceneObject screen)
    {
        // Order is preference: the lesson's own buttons come before its tab, which is null in some
        // lessons.
        foreach (var hand in Lesson.Hands.Append(Lesson.Tab))
            if (hand != null && screen.FindDeep(hand.Button) is { } button) return (button, hand);
        return default;
    }

    /// <summary>The button in a screen that the lesson is about.</summary>
    public static SceneObject? TargetIn(SceneObject screen) => Find(screen).Button;

    /// <summary>Points at it, if there is one.</summary>
    public static void PointIn(SceneObject screen)
    {
        // The first button found decides; while it is inactive no later one is tried, and no hand
        // appears.
        if (Find(screen) is ({ IsActiveInHierarchy: true } button, { } hand)) PointAt(button, hand);
    }

    public static void PointAt(SceneObject button, Hand? hand = null)
    {
        TipManager.ShowTip(TipMode.TutorialHandTip, button.Position, hand?.Side ?? Dir_up, button);
        // Comes after ShowTip because the words are given to the tip that is then up; without
        // words or a tip nothing is said.
        if (hand?.Says != null) TipManager.instance?.TutorialTip?.Object.Get<PointingHand>()?.Say(hand);
    }

    public static void StopPointing() => TipManager.CloseTip(TipMode.TutorialHandTip);
}
