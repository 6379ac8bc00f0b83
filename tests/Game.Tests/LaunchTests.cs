using System.Diagnostics;

namespace LarderLane.Tests;

public sealed class LaunchTests
{
    [Theory]
    [InlineData("", 1, "can't start. There is no display")]
    [InlineData("--size huge", 2, "\"--size\" is not understood")]
    [InlineData("--help", 0, "--always-focused")]
    public void A_game_that_cannot_start_says_why(string arguments, int exitCode, string message)
    {
        Assert.SkipUnless(OperatingSystem.IsLinux(), "Other systems always have a display.");
        string folder = Directory.CreateTempSubdirectory("larder-lane-test-").FullName;
        using var game = Process.Start(new ProcessStartInfo(Path.Combine(AppContext.BaseDirectory, "LarderLane"), $"--data {folder} {arguments}")
        {
            RedirectStandardError = true,
            Environment = { ["DISPLAY"] = null, ["WAYLAND_DISPLAY"] = null },
        })!;
        Assert.Contains(message, game.StandardError.ReadToEnd());
        game.WaitForExit();
        Assert.Equal(exitCode, game.ExitCode);
        Directory.Delete(folder, true);
    }
}
