using static LarderLane.Deed;
using static LarderLane.TutorialArrowDir;
using Step = LarderLane.TutorialStep;

namespace LarderLane;

/// <summary>The path on which new players learn the game, one thing after the other.</summary>
public static class GuidedPath
{
    const string ToMap = "Tab_Map", ToMenu = "Tab_Main", ToCharacters = "Tab_Characters";

    static readonly Hand run = new("GoBtn"), claim = new("ClaimBtn"), room = new("Room1"), box = new("CardBoxBtn", Dir_left);

    static readonly Lesson[] lessons =
    [
        new(Step.FirstRun) { Hands = [run, claim], Ends = [(FoundBag, Step.CardBag), (LearnedToRun, Step.Map)] },
        new(Step.CardBag, Opens.Menu, Opens.Map) { Hands = [run, claim], Ends = [(LearnedToRun, Step.Map), (OpenedBag, Step.Map)] },

        new(Step.Map, Opens.Exit, Opens.Dishes) { Tab = ToMap, Hands = [claim, room], Ends = [(SawMap, Step.Building), (SawTable, Step.NewLevel)] },
        new(Step.Building) { Tab = ToMap, Hands = [room, new("RecipeBtn")], Ends = [(BuiltRoom, Step.Basket)] },

        // the way over the dinner table, whose plates lead on by themselves
        new(Step.NewLevel) { Tab = ToMap, Hands = [new("Cook", Dir_right)], Ends = [(ReadLevel, Step.Basket), (OrderedDish, Step.Cooking)] },
        new(Step.Cooking) { Tab = ToMap },
        new(Step.Purchase, Opens.FullPrices) { Tab = ToMap },

        new(Step.Basket, Opens.Baskets, Opens.LevelRoad) { Tab = ToMenu, Hands = [run], Ends = [(FoundBox, Step.Boxes), (SawBoxes, Step.OpenBox)] },
        new(Step.Boxes, Opens.Boxes, Opens.Shop) { Tab = ToMenu, Hands = [box], Ends = [(SawBoxes, Step.OpenBox)] },
        new(Step.OpenBox) { Tab = ToMenu, Hands = [box, new("First", Dir_right)], Ends = [(OpenedBox, Step.Characters)] },

        new(Step.Characters, Opens.Characters, Opens.BoxClocks) { Tab = ToCharacters, Hands = [new("Close")], Ends = [(SawCharacters, Step.Skills)] },
        new(Step.Skills, Opens.Features, Opens.Building)
            { Tab = ToCharacters, Hands = [new("UpLevel", Dir_right), new("Upgrade", Dir_down)], Ends = [(Trained, Step.Free)] },

        new(Step.Free, Opens.Kitchen, Opens.Cities, Opens.Ranking, Opens.Events, Opens.Wheels, Opens.Buying, Opens.DailyGift, Opens.Everything)
            { Ends = [(Rated, Step.Rated), (TookGift, Step.FirstDay)] },
        new(Step.Rated, Opens.Campaigns) { Ends = [(TookGift, Step.FirstDay)] },
        new(Step.Complete, Opens.Bubbles) { Ends = [(TookGift, Step.FirstDay)] },
        new(Step.FirstDay),
    ];

    public static Lesson Lesson => Array.FindLast(lessons, static lesson => lesson.Step <= TutorialStep.Now)!;

    internal static TutorialStep Brings(Opens what) => Array.Find(lessons, lesson => lesson.Brings.Contains(what))!.Step;

    /// <summary>Tells what the player has just done; true when that leads him on.</summary>
    public static bool Did(Deed deed)
    {
        foreach (var (asked, next) in Lesson.Ends)
        {
            if (asked != deed) continue;
            next.Begin();
            return true;
        }
        return false;
    }

    // ---- the hand

    /// <summary>The button in a screen that the lesson is about.</summary>
    public static SceneObject? TargetIn(SceneObject screen) => Find(screen).Button;

    /// <summary>Points at it, if there is one.</summary>
    public static void PointIn(SceneObject screen)
    {
        if (Find(screen) is ({ IsActiveInHierarchy: true } button, var side)) PointAt(button, side);
    }

    public static void PointAt(SceneObject button, TutorialArrowDir side = Dir_up) =>
        TipManager.ShowTip(TipMode.TutorialHandTip, button.Position, side, button);

    public static void StopPointing() => TipManager.CloseTip(TipMode.TutorialHandTip);

    static (SceneObject? Button, TutorialArrowDir Side) Find(SceneObject screen)
    {
        foreach (var hand in Lesson.Hands)
            if (screen.FindDeep(hand.Button) is { } button) return (button, hand.Side);
        return default;
    }
}
