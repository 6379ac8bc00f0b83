using System.Reflection;

namespace LarderLane.Engine;

/// <summary>The program around the world: command line, window and the loop at true speed.</summary>
public static class App
{
    /// <summary>Plays the game until its window closes. Answers the exit code.</summary>
    public static int Run(string title, Assembly content, string firstScene, string[] args)
    {
        Console.Error.WriteLine(title + " has no window yet.");
        return 1;
    }
}
