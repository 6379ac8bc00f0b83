namespace LarderLane;

public static class Program
{
    public const string FirstScene = "Boot";

    /// <summary>What the first scenes show: read while the window opens, the start takes a second less.</summary>
    public static IEnumerable<string> FirstModels => ((string[])["quillo", "bexel", "tamsy", "quillo_menu", "bexel_menu", "tamsy_menu"])
        .Select(static name => "Models/Characters/" + name).Concat(Resources.In("Models/World")).Concat(Atlas.MenuModels).Distinct();

    static int Main(string[] arguments)
    {
        Model.ReadAhead(FirstModels);
        return App.Run("Larder Lane", "larder-lane", typeof(Program).Assembly, FirstScene, arguments);
    }
}
