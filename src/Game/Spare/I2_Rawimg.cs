namespace LarderLane;

/// <summary>Gives its image a fixed texture whenever it is activated.</summary>
public class I2_Rawimg : Component
{
    public Texture? CN_img, Other_img;
    RawImage? curImage;

    protected override void Awake() => curImage = Get<RawImage>();

    protected override void OnEnable()
    {
        if (curImage != null) curImage.Texture = Other_img;
    }
}
