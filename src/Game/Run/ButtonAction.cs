namespace LarderLane;

/// <summary>What a button of a tutorial popup answers.</summary>
public enum ButtonAction
{
    Ok, Cancel,
}
