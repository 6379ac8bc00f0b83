namespace LarderLane;

public static class Program
{
    public const string FirstScene = "Boot";

    static int Main(string[] arguments) => App.Run("Larder Lane", "larder-lane", typeof(Program).Assembly, FirstScene, arguments);
}
