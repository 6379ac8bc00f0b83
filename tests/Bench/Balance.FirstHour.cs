namespace LarderLane.Bench;

/// <summary>The first hour, run by run: it has to bring something all the time.</summary>
partial class Balance
{
    const int FirstHours = 6;
    const float SecondsBetweenRuns = 40, Hour = 3600;

    /// <summary>Prints at which minute each level came, after which runs something was built, and what lies unspent at the end.</summary>
    public static void ReportFirstHours()
    {
        for (int seed = 1; seed <= FirstHours; seed++)
            Console.WriteLine($"{seed}. {InNewGame(seed, static () => new Balance(Players[0]).PlayFirstHour())}");
    }

    string PlayFirstHour()
    {
        Begin();
        SignIn();
        OpenBox(CardBagType.CardBagBuleSymbol);
        List<int> levels = [], builds = [];
        float clock = 0, kitchenReady = 0;
        int runs = 0;
        while (clock < Hour)
        {
            clock += Run() + SecondsBetweenRuns;
            runs++;
            if (clock >= kitchenReady) kitchenReady = clock + CookOne();
            TakeLevelRewards();
            for (int built = Build(); built > 0; built--) builds.Add(runs);
            while (levels.Count < Level) levels.Add((int)(clock / 60));
        }
        return $"level {Level}, reached at minute {string.Join(' ', levels)}; of {runs} runs something was built after {string.Join(' ', builds)}; "
            + $"left: {Player.amountOfCoins} coins, {LocalDB.GetBuildIngredientCount()} building material";
    }
}
