namespace LarderLane;

public static class Program
{
    public const string FirstScene = "Showroom";

    static int Main(string[] arguments) => App.Run("Larder Lane", "larder-lane", typeof(Program).Assembly, FirstScene, arguments);
}
