namespace LarderLane.Engine;

/// <summary>Fades an object with everything below it, and can take it out of reach of taps.</summary>
public sealed class CanvasGroup : InterfacePart
{
    float _alpha = 1;

    public float Alpha { get => _alpha; set => Change(ref _alpha, value); }

    /// <summary>Off: buttons and the like below do not react.</summary>
    public bool Interactable { get; set; } = true;

    /// <summary>Off: taps go through to what lies behind.</summary>
    public bool TakesTaps { get; set; } = true;
}
