namespace LarderLane;

/// <summary>Tints the whole picture for a moment, and says how far each layer is drawn.</summary>
public sealed class CameraCulling : Component
{
    const float ShortestPhase = 0.02f;

    /// <summary>One distance a layer; 0 is the camera's own.</summary>
    public readonly float[] distances = new float[32];

    /// <summary>Seconds of each phase.</summary>
    public float fadeup = 0.3f, ing = 0.3f, fadedown = 0.3f;
    public float factor;
    public bool SetWhiteIn, SetWhite, SetWhiteOut;

    Color _colour;

    public float TransparentFXCullingDistance
    {
        set
        {
            distances[Layers.Effects] = value;
            if (Get<Camera>() is { } camera) camera.LayerCullDistances = distances;
        }
    }

    protected override void Start()
    {
        if (!SetWhiteIn && !SetWhite) Enabled = false;
    }

    public void SetToAndThenBack(Color color, float fadeup, float ing, float fadedown)
    {
        Enabled = true;
        this.fadeup = fadeup;
        SetWhiteIn = fadeup > ShortestPhase;
        SetWhite = !SetWhiteIn;
        SetWhiteOut = false;
        this.ing = MathF.Max(ing, ShortestPhase);
        this.fadedown = MathF.Max(fadedown, ShortestPhase);
        _colour = color;
        factor = 0;
    }

    protected override void Update()
    {
        if (SetWhiteIn)
        {
            factor += Time.Delta / fadeup;
            Tint(factor);
            if (factor < 1) return;
            factor = 0;
            SetWhiteIn = false;
            SetWhite = true;
        }
        else if (SetWhite)
        {
            factor += Time.Delta / ing;
            if (factor < 1) return;
            factor = 1;
            SetWhite = false;
            SetWhiteOut = true;
        }
        else
        {
            factor -= Time.Delta / fadedown;
            Tint(factor);
            if (factor > 0) return;
            factor = 0;
            SetWhiteOut = false;
            Enabled = false;
        }
    }

    void Tint(float amount) => Drawing.ScreenTint = _colour.WithAlpha(_colour.A * Maths.Clamp01(amount));

    protected override void OnDisable() => Tint(0);
}
