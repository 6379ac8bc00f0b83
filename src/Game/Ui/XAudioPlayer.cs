namespace LarderLane;

/// <summary>Plays the sounds of the interface and the menu's music.</summary>
public sealed class XAudioPlayer : Component
{
    static readonly Scoped<XAudioPlayer> _instance = new(() => Kept.Make<XAudioPlayer>("XAudioPlayer"));
    public static XAudioPlayer Instance => _instance.Value;

    public void playSound(string name, float pitch = 1) { }         // [Later] the sounds
    public void updateMusicState(bool turnOn) { }                   // [Later] switches the music
    public void updateSoundState(bool turnOn) { }                   // [Later] switches the sounds
}
