namespace LarderLane;

/// <summary>Gives its image a fixed sprite whenever it is activated.</summary>
public sealed class I2_img : Component
{
    public Sprite? CN_img, Other_img;
    Image? curImage;

    protected override void Awake() => curImage = Get<Image>();

    protected override void OnEnable()
    {
        if (curImage != null) curImage.Sprite = Other_img;
    }
}
