/*
 * Shows one of two objects according to Settings.optionSound, and reads it again after each click.
 */
namespace LarderLane;

/// <summary>Switches everything that is heard, on whatever screen it stands.</summary>
public sealed class SoundButton : Component
{
    public SceneObject? on, off;

    protected override void Awake() => Show();

    public void ClickON() => Set(true);
    public void ClickOFF() => Set(false);

    void Set(bool sound)
    {
        // Setting the same value again would only repeat the write to storage.
        if (Settings.optionSound != sound) Settings.optionSound = sound;
        Show();
    }

    void Show()
    {
        on?.SetActive(Settings.optionSound);
        off?.SetActive(!Settings.optionSound);
    }
}
