namespace LarderLane;

/// <summary>The light and glitter of a large chest. It fades in and out in two seconds.</summary>
public sealed class SuperChestEffect : Component
{
    const float FadesASecond = 0.5f;

    public List<ParticleSystem> particleSystems = [];
    public List<Renderer> glowRenderers = [];

    Color[] _glowBaseColors = [];
    Material[] _glowMaterials = [];
    float _glowAniFactor;
    bool _glowShouldBeOn;

    public bool isRendering { get; private set; }

    protected override void Awake()
    {
        foreach (var system in particleSystems) system.PlaysOnAwake = false;
        _glowMaterials = [.. glowRenderers.Select(static renderer => renderer.Material = renderer.Material.Copy())];
        _glowBaseColors = Array.ConvertAll(_glowMaterials, static material => material.GetColor("_TintColor"));
        Apply();
    }

    public void StartEffect() => Switch(true);
    public void StopEffect() => Switch(false);

    void Switch(bool on)
    {
        if (on && isRendering) return;
        _glowShouldBeOn = isRendering = on;
        foreach (var system in particleSystems)
            if (on) system.Play();
            else system.Stop();
    }

    public void FastForwardEffect(float seconds)
    {
        foreach (var system in particleSystems) system.Simulate(seconds);
    }

    public void SetVisible(bool visible) => Object.SetActive(visible);

    protected override void Update()
    {
        float factor = Maths.Clamp01(_glowAniFactor + (_glowShouldBeOn ? FadesASecond : -FadesASecond) * Time.Delta);
        if (factor == _glowAniFactor) return;
        _glowAniFactor = factor;
        Apply();
    }

    void Apply()
    {
        float light = (1 - MathF.Cos(MathF.PI * _glowAniFactor)) / 2;
        for (int i = 0; i < _glowMaterials.Length; i++) _glowMaterials[i].SetColor("_TintColor", (Vector4)_glowBaseColors[i] * light);
    }
}
