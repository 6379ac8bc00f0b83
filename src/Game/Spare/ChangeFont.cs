/*
 * Start switches the component off, then changeFont gives newFont to the texts found under
 * changeFontRoot. Without a root or a style it does nothing.
 */
namespace LarderLane;

/// <summary>Gives all texts below an object another look, once.</summary>
public sealed class ChangeFont : Component
{
    public Transform? changeFontRoot;
    public TextStyle? newFont;
    public int cout;

    protected override void Start()
    {
        Enabled = false;
        changeFont();
    }

    public void changeFont()
    {
        if (changeFontRoot == null || newFont == null) return;
        foreach (var text in changeFontRoot.Object.GetAllInChildren<Text>())
        {
            text.Style = newFont;
            // The count runs on over repeated calls.
            GlobalInit.LogError(++cout);
        }
    }
}
