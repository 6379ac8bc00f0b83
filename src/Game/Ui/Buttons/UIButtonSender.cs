namespace LarderLane;

/// <summary>Base of parts whose receiver tells press and release apart.</summary>
public class UIButtonSender : UIBasicButton
{
    public override void OnPress(bool pressed)
    {
        if (trigger == Trigger.OnPress) Send(pressed);
    }

    public virtual void Send(bool pressed) { }
}
