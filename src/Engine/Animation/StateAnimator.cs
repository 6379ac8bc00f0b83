namespace LarderLane.Engine;

/// <summary>
/// An animator for interface objects and props: it is in one named state at a time and plays its clip. Switching the object on starts
/// the first state anew.
/// </summary>
public sealed class StateAnimator : Component, IAnimated
{
    const string FullPath = "Base Layer.";

    [NotCopied] Dictionary<AnimatorState, ClipTargets>? _targets;
    [NotCopied] Rig? _rig;
    [NotCopied] AnimatorState? _current;
    AnimatorTransition? _due;
    float _time;
    bool _isNew;

    /// <summary>The first one is the default.</summary>
    public List<AnimatorState> States { get; init; } = [];
    public List<AnimatorTransition> Transitions { get; init; } = [];

    /// <summary>0 holds the clip where it is, as for scrubbing with <see cref="Play"/>.</summary>
    public float Speed { get; set; } = 1;

    /// <summary>Goes on while the game's time stands still.</summary>
    public bool RealTime { get; set; }

    public AnimatorPlace CurrentState => new(_current?.Name ?? "", _current?.Length ?? 0, _current is { Length: > 0 } ? _time / _current.Length : 1);

    public bool IsIn(string state) => _current != null && _current.Name == Short(state);

    /// <summary>Goes to a state, at once and at a share of its clip. The object looks like it after this frame's animation.</summary>
    public void Play(string state, float normalizedTime = 0)
    {
        if (!Object.IsActiveInHierarchy) return;                                // it will begin with the first state anyway
        string name = Short(state);
        foreach (var known in States)
            if (known.Name == name)
            {
                Enter(known, normalizedTime);
                return;
            }
        Log.Write($"{Object.Path} has no state \"{state}\".");
    }

    public void SetInteger(string parameter, int value)
    {
        foreach (var transition in Transitions)
            if (transition.Parameter == parameter && transition.Value == value) _due = transition;
    }

    /// <summary>Goes on by some seconds now; by 0 it takes a transition that is due and shows the state.</summary>
    public void Update(float seconds)
    {
        TakeTransition();
        if (_current is not { } state) return;
        float before = _time;
        _time += seconds * Speed;
        Show(state);
        state.Clip?.CallEvents(Object, before, _time, state.Clip.WrapMode, _isNew);
        _isNew = false;
        if (_current == state && state.Next != null && _time >= state.Length) Play(state.Next);
    }

    protected internal override void OnEnable()
    {
        World.Current.Animations.Add(this);
        if (_current == null && States.Count > 0) Enter(States[0], 0);
    }

    protected internal override void OnDisable()
    {
        World.Current.Animations.Remove(this);
        if (Object.IsActiveInHierarchy) return;                                 // only the component was switched off
        _current = null;
        _due = null;
    }

    void IAnimated.Animate(float seconds) => Update(seconds);

    void Enter(AnimatorState state, float normalizedTime)
    {
        _current = state;
        _time = normalizedTime * state.Length;
        _isNew = true;
        _due = null;
    }

    void TakeTransition()
    {
        if (_due is not { } due) return;
        _due = null;
        if (due.To != _current?.Name) Play(due.To);
    }

    void Show(AnimatorState state)
    {
        if (state.Clip is not { } clip) return;
        if (_rig == null || _rig.IsStale)
        {
            _rig = new Rig(Object);
            _targets = [];
        }
        if (!_targets!.TryGetValue(state, out var targets)) _targets[state] = targets = new(clip, Object, _rig);
        float time = clip.PlaceAt(_time, clip.WrapMode);
        _rig.Mix(clip, targets.Bones, time, 1);
        _rig.EndLayer();
        _rig.Apply();
        targets.Apply(time, 1);
    }

    static string Short(string state) => state.StartsWith(FullPath, StringComparison.Ordinal) ? state[FullPath.Length..] : state;
}
