namespace LarderLane;

/// <summary>Screen classes; the desktop is always <see cref="small"/>.</summary>
public enum FormFactor
{
    iPhone, iPad, small, medium, large, iPhone5, iPhone6, iPhone6Plus,
}
