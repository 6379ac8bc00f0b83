namespace LarderLane;

/// <summary>Clouds over the map. They close while another city comes, and lie over those that are not open yet, but for a gap.</summary>
public sealed class MapClouds : Component
{
    /// <summary>How far the halves drift from the middle, in picture units.</summary>
    const float Gone = 800, Gap = 170;

    const float SecondsToClose = 0.4f, SecondsToOpen = 0.7f, Depth = -300;

    SceneObject _left = null!, _right = null!;
    float _apart = Gone;

    public static MapClouds Make()
    {
        var clouds = new MapClouds { _left = Half("clouds_left", 0), _right = Half("clouds_right", MapView.Width) };
        _ = new SceneObject("Clouds") { LocalAngles = MapView.Angles, Components = [clouds], Children = [clouds._left, clouds._right] };
        return clouds;
    }

    /// <summary>Beside the picture each half goes on turned over, for wide windows.</summary>
    static SceneObject Half(string name, float edge)
    {
        var half = MapPicture.Make("Maps/" + name, [0, 0, MapView.Width, MapView.Height], Depth).Object;
        var more = MapPicture.Make("Maps/" + name, [edge * 2 - MapView.Width, 0, MapView.Width, MapView.Height], Depth).Object;
        more.LocalScale *= new Vector3(-1, 1, 1);
        return new(name) { Active = false, Children = [half, more] };
    }

    static Texture?[] Pictures => [Resources.Load<Texture>("Maps/clouds_left"), Resources.Load<Texture>("Maps/clouds_right")];

    /// <summary>They may be needed at any moment.</summary>
    public void Prepare() => Array.ForEach(Pictures, static picture => picture?.Prepare());

    public void Leave()
    {
        Lie(true, true);
        Array.ForEach(Pictures, static picture => picture?.Unload());
    }

    public Routine Close() => Drift(0, SecondsToClose, Easing.OutCubic);
    public Routine Open() => Drift(Gone, SecondsToOpen, Easing.Smooth);

    /// <summary>At once as they belong over a city.</summary>
    public void Lie(bool isOpen, bool exists)
    {
        Tween.StopAll(this);
        Place(isOpen ? Gone : exists ? Gap : 0);
    }

    public Routine Part() => Drift(Gap, SecondsToOpen, Easing.OutBack);

    Routine Drift(float apart, float seconds, Func<float, float> easing)
    {
        Tween.StopAll(this);
        return Tween.Value(_apart, apart, seconds, Place, easing, true, this);
    }

    void Place(float apart)
    {
        _apart = apart;
        _left.Active = _right.Active = apart < Gone;
        _left.LocalPosition = new(-apart / MapView.Unit, 0, 0);
        _right.LocalPosition = new(apart / MapView.Unit, 0, 0);
    }
}
