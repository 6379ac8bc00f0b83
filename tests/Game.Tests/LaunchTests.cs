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

    [Fact]
    public void A_closed_console_ends_the_game_properly()
    {
        Assert.SkipUnless(File.Exists("/usr/bin/Xvfb"), "There is no virtual screen to play on.");
        string folder = Directory.CreateTempSubdirectory("larder-lane-test-").FullName;
        using var screen = Process.Start(new ProcessStartInfo("Xvfb", "-displayfd 1 -terminate -screen 0 600x1000x24")
        {
            RedirectStandardOutput = true, RedirectStandardError = true,
        })!;
        using var game = Process.Start(new ProcessStartInfo(Path.Combine(AppContext.BaseDirectory, "LarderLane"), $"--data {folder}/ --silent")
        {
            Environment = { ["DISPLAY"] = ":" + screen.StandardOutput.ReadLine() },
        })!;
        try
        {
            Assert.True(SpinWait.SpinUntil(() => File.Exists(Path.Combine(folder, "store")), 60_000), "The game doesn't begin.");
            Process.Start("sh", ["-c", $"kill -HUP {game.Id}"]).WaitForExit();
            Assert.True(game.WaitForExit(20_000), "The game goes on.");
            Assert.Equal((0, true), (game.ExitCode, File.Exists(Path.Combine(folder, "localdata"))));
        }
        finally
        {
            game.Kill();                    // the screen closes with its last visitor
        }
        Directory.Delete(folder, true);
    }
}
