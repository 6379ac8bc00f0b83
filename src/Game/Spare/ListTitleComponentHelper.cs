/*
 * Setup writes a title and a description into two labels, and skips a label that is not set.
 */
namespace LarderLane;

/// <summary>The heading of a list.</summary>
public sealed class ListTitleComponentHelper : Component
{
    public Text? bigLabel, smallLabel;

    public void Setup(string text, string description)
    {
        if (bigLabel != null) bigLabel.Value = text;
        if (smallLabel != null) smallLabel.Value = description;
    }
}
