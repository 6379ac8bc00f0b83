namespace LarderLane;

/// <summary>Sounds when its control is tapped.</summary>
public sealed class UITapSound : Component, IPointerClick
{
    public string tapSoundName = "";

    void IPointerClick.OnPointerClick(PointerEvent e) => XAudioPlayer.Instance.playSound(tapSoundName, 1);
}
