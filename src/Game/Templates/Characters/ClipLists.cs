namespace LarderLane;

/// <summary>Which clips of a character's model belong to which move.</summary>
static class ClipLists
{
    /// <summary>Clips that are asked for by name and stand in no list.</summary>
    public static bool IsUnlisted(string clip) => clip is "hold_magnet" or "shoes_run" || clip.StartsWith("run_side_", StringComparison.Ordinal);

    public static List<Clip> ClipsOf(Model model, params ReadOnlySpan<string> names)
    {
        var clips = new List<Clip>(names.Length);
        foreach (string name in names)
            if (model.Clip(name) is { } clip) clips.Add(clip);
            else Log.Error($"{model.Name} has no clip \"{name}\".");
        return clips;
    }

    /// <summary>Every round of a run is two steps.</summary>
    public static List<Clip> ClipsWithSteps(Model model)
    {
        var clips = ClipsOf(model, "Run1", "run", "speed_up", "shoes_run", "run_side_L", "run_side_R");
        foreach (var clip in clips)
            if (clip.Events.Count == 0) clip.AddEvent(0, nameof(Footsteps.Step)).AddEvent(clip.Length / 2, nameof(Footsteps.Step));
        if (model.Clip("landing") is { Events.Count: 0 } landing) landing.AddEvent(0, nameof(Footsteps.Land));
        return clips;
    }

    public static AnimationClipLists DefaultClips(Model model) => new()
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
}
