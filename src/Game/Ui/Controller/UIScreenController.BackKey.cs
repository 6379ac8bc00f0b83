namespace LarderLane;

public sealed partial class UIScreenController
{
    protected override void Update()
    {
        if (Input.WentDown(Key.Escape) && World.Current.Interface.Focus == null) GoBack();      // in a text it ends the typing
    }

    /// <summary>Whatever lies in front knows what it means to leave it.</summary>
    void GoBack()
    {
        if (Overlay.Front is { } overlay) overlay.OnBack();
        else if (TipManager.instance?.Front is { } tip) tip.OnBack();
        else if (_popupQueue.Count > 0) GetUI(_popupQueue[0])?.OnBack();
        else TopScreen?.OnBack();
    }
}
