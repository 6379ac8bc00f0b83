/*
 * Queues finger and key events in the static Input class and checks what a game reads after a
 * World.Step takes them in. A test may queue a whole gesture first and then look at it one frame
 * after another. The fitting of the picture is plain arithmetic and needs no step.
 */
namespace LarderLane.Tests;

public sealed class InputTests : IDisposable
{
    readonly World _world = new();
    public void Dispose() => _world.Dispose();

    string Next()
    {
        _world.Step(1 / 60f);
        return string.Join(", ", Input.Touches.Select(static t => $"{t.Id} {t.Phase} {t.Position.X} ({t.Delta.X})"));
    }

    [Fact]
    public void Fingers_are_seen_frame_by_frame()
    {
        Input.Press(new(10, 0));
        Input.Move(new(30, 0));
        Input.Press(new(100, 0), 1);
        Input.Release(new(50, 0));
        Input.Press(new(60, 0));
        // Finger 0 has already been lifted and pressed again, yet it shows one phase a frame: it
        // begins at 10, ends at 50 with a delta of 40, and its second press waits for the third
        // frame.
        Assert.Equal("0 Began 10 (0), 1 Began 100 (0)", Next());
        Assert.Equal("0 Ended 50 (40), 1 Stationary 100 (0)", Next());
        Assert.Equal("1 Stationary 100 (0), 0 Began 60 (0)", Next());
        Input.Cancel();
        Input.Move(new(90, 0), 1);
        Input.Move(new(80, 0), 1);
        Assert.Equal("1 Moved 80 (-20), 0 Cancelled 60 (0)", Next());
        Input.Release(new(80, 0), 1);
        Assert.Equal("1 Ended 80 (0)", Next());
        Assert.Equal("", Next());
    }

    [Fact]
    public void A_short_key_press_lasts_one_frame()
    {
        Input.KeyPress(Key.Left);
        Input.Type("hé");
        _world.Step(0.02f);
        Assert.Equal((true, true, false, "hé"), (Input.WentDown(Key.Left), Input.IsDown(Key.Left), Input.WentUp(Key.Left), Input.Text));
        _world.Step(0.02f);
        Assert.Equal((false, false, true, ""), (Input.WentDown(Key.Left), Input.IsDown(Key.Left), Input.WentUp(Key.Left), Input.Text));
    }

    [Theory]
    [InlineData(540, 960, 540, 960, 0, 0)]
    [InlineData(1920, 1080, 608, 1080, 656, 0)]
    [InlineData(400, 900, 400, 711, 0, 94)]
    public void The_picture_keeps_its_shape(int windowWidth, int windowHeight, int width, int height, int x, int y)
    {
        // The shape is 9 to 16: a height of 1080 gives 607.5, rounded to 608, and (1920 - 608) / 2
        // = 656 stays free on the left.
        Picture.Fit(windowWidth, windowHeight);
        Assert.Equal((new Vector2(width, height), new Vector2(x, y)), (Picture.Size, Picture.Corner));
        // The window counts y downwards and the picture upwards, so the picture's upper left
        // corner becomes (0, height).
        Assert.Equal(new Vector2(0, height), Picture.FromWindow(new(x, y)));
    }
}
