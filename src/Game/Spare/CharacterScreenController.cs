namespace LarderLane;

/// <summary>Lets a figure stand still and darken, and come to life again.</summary>
public sealed class CharacterScreenController : Component
{
    float _freeze = 1, _characterFadeFactor = 0.6f;
    ClipState? _idleState;
    ClipPlayer? _animation;
    List<Renderer> _renderers = [];

    /// <param name="characterFade">How much of its light it loses when it is frozen.</param>
    public void Initialize(Clip idle, float characterFade)
    {
        _characterFadeFactor = characterFade;
        _animation = Object.GetInChildren<ClipPlayer>();
        _idleState = _animation?.AddClip(idle);
        if (_idleState != null) _idleState.WrapMode = WrapMode.Loop;
        _renderers = Object.GetAllInChildren<Renderer>();
        Freeze = 1;
    }

    /// <summary>From 0, alive, to 1, a statue.</summary>
    public float Freeze
    {
        set
        {
            float before = _freeze;
            _freeze = Maths.Clamp01(value);
            if (_idleState != null)
            {
                if (_freeze < before) _idleState.NormalizedTime = 0;
                _idleState.Enabled = true;
                if (_freeze == 1)
                {
                    _animation!.Sample();
                    _idleState.Enabled = false;
                }
            }
            float light = 1 - _characterFadeFactor * _freeze;
            foreach (var renderer in _renderers) renderer.Tint = new(light, light, light);
        }
    }
}
