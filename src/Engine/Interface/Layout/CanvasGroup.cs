namespace LarderLane.Engine;

/// <summary>Fades an object with everything below it.</summary>
public sealed class CanvasGroup : InterfacePart
{
    float _alpha = 1;

    public float Alpha { get => _alpha; set => Change(ref _alpha, value); }
}
