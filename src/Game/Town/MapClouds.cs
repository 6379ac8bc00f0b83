namespace LarderLane;

/// <summary>Clouds over the map. They close while another city comes, and lie over those that are not open yet, but for a gap.</summary>
public sealed class MapClouds : Component
{
    /// <summary>How far the halves drift from the middle, in picture units. From the last place on they dissolve.</summary>
    const float Gone = 800, Gap = 170, Thin = 500;

    const float SecondsToClose = 0.4f, SecondsToOpen = 0.7f, Depth = -330;

    SceneObject _left = null!, _right = null!;
    float _apart = Gone;

    public static MapClouds Make()
    {
        var clouds = new MapClouds { _left = Half("clouds_left", -1), _right = Half("clouds_right", 1) };
        _ = new SceneObject("Clouds") { LocalAngles = MapView.Angles, Components = [clouds], Children = [clouds._left, clouds._right] };
        return clouds;
    }

    /// <summary>It lies over half the map and the country beside it. For the widest windows it goes on: another one hides its end.</summary>
    static SceneObject Half(string name, int side)
    {
        const float wide = 1472, middle = MapView.Width / 2 + MapView.Beside - wide / 2, next = 1120, nearer = 160;
        return new(name) { Active = false, Children = [At(middle, Depth), At(middle + next, Depth - nearer)] };

        SceneObject At(float away, float depth) => MapPicture.Make("Maps/" + name,
            [MapView.Width / 2 + side * away - wide / 2, -MapView.Above, wide, MapView.Height + 2 * MapView.Above], depth).Object;
    }

    public Color Tint
    {
        set
        {
            foreach (var half in (ReadOnlySpan<SceneObject>)[_left, _right])
                foreach (var picture in half.Children) picture.Get<MapPicture>()!.Tint = value;
        }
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
        float seen = Maths.InverseLerp(Gone, Thin, apart);
        foreach (var half in (ReadOnlySpan<SceneObject>)[_left, _right])
            foreach (var picture in half.Children) picture.Get<MapPicture>()!.Alpha = seen;
        _left.LocalPosition = new(-apart / MapView.Unit, 0, 0);
        _right.LocalPosition = new(apart / MapView.Unit, 0, 0);
    }
}
