using System.Security.Cryptography;

namespace LarderLane;

public static class Program
{
    public const string FirstScene = "Boot";

    /// <summary>Reads what the first scenes show while the window opens: the start takes a second less.</summary>
    public static void ReadAhead()
    {
        SpareMemory.KeepStoresSmall();
        string[] characters = ["quillo", "bexel", "tamsy", "quillo_menu", "bexel_menu", "tamsy_menu"];
        Model.ReadAhead(characters.Select(static name => "Models/Characters/" + name).Concat(Resources.In("Models/World")));
        Model.ReadAhead(Atlas.MenuModels, soonSeen: false);
        Task.Run(static () => SHA1.HashData([]));               // loads a library, for which the menu would wait when it saves the profile
    }

    static int Main(string[] arguments)
    {
        ReadAhead();
        return App.Run("Larder Lane", "larder-lane", typeof(Program).Assembly, FirstScene, arguments);
    }
}
