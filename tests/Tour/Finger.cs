namespace LarderLane.Tour;

/// <summary>Touches the picture, in its pixels, and gives the game time to notice.</summary>
sealed class Finger(Stage stage)
{
    Vector2 _place;

    public void Tap(Vector2 place)
    {
        Press(place);
        Release();
    }

    public void Press(Vector2 place)
    {
        Input.Press(_place = place);
        stage.Step();
        stage.Step();
    }

    public void Release()
    {
        Input.Release(_place);
        stage.Step();
        stage.Step();
    }

    /// <summary>Moves the finger that was put down, by some canvas units.</summary>
    public void Move(Vector2 way, int frames)
    {
        var from = _place;
        way *= Picture.Width / Canvas.Width;
        for (int i = 1; i <= frames; i++)
        {
            Input.Move(_place = from + way * i / frames);
            stage.Step();
        }
    }

    public void Drag(Vector2 from, Vector2 way)
    {
        Press(from);
        Move(way, 12);
        Release();
    }

    public void Swipe(Vector2 direction)
    {
        Press(Picture.Size * new Vector2(0.5f, 0.45f));
        Move(direction * Canvas.Width * 0.35f, 4);
        Release();
    }
}
