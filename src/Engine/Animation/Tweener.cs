using System.Numerics;

namespace LarderLane.Engine;

/// <summary>
/// A tween that is part of a template: moves, turns or scales its object, there and back.
/// </summary>
public sealed class Tweener : Component, IAnimated
{
    public enum Kind { Move, Turn, Scale }

    float _time;
    int _direction;

    public Kind What { get; init; }
    public Vector3 From { get; set; }
    public Vector3 To { get; set; }
    public float Seconds { get; set; } = 1;

    /// <summary>Goes on while the game's time stands still.</summary>
    public bool RealTime { get; set; }

    /// <summary>Whether it plays by itself whenever its object is switched on.</summary>
    public bool PlaysOnEnable { get; set; } = true;

    /// <summary>Called when it has come to an end, in either direction.</summary>
    public event Action? Finished;


    /// <summary>Goes on to the end, from where it is.</summary>
    public void PlayForward() => _direction = 1;

    /// <summary>Goes back to the start, from where it is.</summary>
    public void PlayBackward() => _direction = -1;

    /// <summary>Stops and puts the object to its start.</summary>
    public void ResetToStart()
    {
        (_time, _direction) = (0, 0);
        Show();
    }

    protected internal override void OnEnable()
    {
        World.Current.Animations.Add(this);
        if (!PlaysOnEnable) return;
        ResetToStart();
        PlayForward();
    }

    protected internal override void OnDisable() => World.Current.Animations.Remove(this);

    void IAnimated.Animate(float seconds)
    {
        if (_direction == 0) return;
        _time += _direction * seconds;
        bool ends = _direction > 0 ? _time >= Seconds : _time <= 0;
        if (ends) (_time, _direction) = (Math.Clamp(_time, 0, Seconds), 0);
        Show();
        if (ends) Finished?.Invoke();
    }

    void Show()
    {
        var value = Maths.LerpUnclamped(From, To, Easing.Smooth(_time / Seconds));
        switch (What)
        {
            case Kind.Move: Transform.LocalPosition = value; break;
            case Kind.Turn: Transform.LocalAngles = value; break;
            case Kind.Scale: Transform.LocalScale = value; break;
        }
    }
}
