namespace LarderLane;

/// <summary>Keeps a picture as large as it has to be to cover the window, whatever shape that takes.</summary>
public sealed class CoversWindow : Component
{
    /// <summary>The picture's width by its height.</summary>
    public float Shape = 16 / 9f;

    protected override void OnEnable() => LateUpdate();

    protected override void LateUpdate()
    {
        float height = MathF.Max(Canvas.Room.Y, Canvas.Room.X / Shape);
        ((RectTransform)Transform).Size = new(height * Shape, height);
    }
}
