namespace LarderLane;

/// <summary>Clouds over the map. They close while another city comes, and lie over those that are not open yet, but for a gap.</summary>
public sealed class MapClouds : Component
{
    /// <summary>How far the halves drift from the middle, in picture units. Beside an open city they stay: a wide window sees it among clouds.</summary>
    const float Beside = 505, Gap = 170;

    const float SecondsToClose = 0.4f, SecondsToOpen = 0.7f, Depth = -300;

    SceneObject _left = null!, _right = null!;
    float _apart = Beside;

    public static MapClouds Make()
    {
        var clouds = new MapClouds { _left = Half("clouds_left", 0), _right = Half("clouds_right", MapView.Width) };
        _ = new SceneObject("Clouds") { LocalAngles = MapView.Angles, Components = [clouds], Children = [clouds._left, clouds._right] };
        return clouds;
    }

    /// <summary>The picture of a half is empty on its other side, so for wide windows it goes on twice, turned over and as it is.</summary>
    static SceneObject Half(string name, float edge)
    {
        float outwards = edge * 2 - MapView.Width;
        return new(name) { Active = false, Children = [At(0, 1), At(outwards, -1), At(outwards, 1), At(outwards * 2, -1)] };

        SceneObject At(float x, float side)
        {
            var picture = MapPicture.Make("Maps/" + name, [x, 0, MapView.Width, MapView.Height], Depth).Object;
            picture.LocalScale *= new Vector3(side, 1, 1);
            return picture;
        }
    }

    static Texture?[] Pictures => [Resources.Load<Texture>("Maps/clouds_left"), Resources.Load<Texture>("Maps/clouds_right")];

    /// <summary>They may be needed at any moment.</summary>
    public void Prepare() => Array.ForEach(Pictures, static picture => picture?.Prepare());

    public void Leave()
    {
        Lie(true, true);
        _left.Active = _right.Active = false;
        Array.ForEach(Pictures, static picture => picture?.Unload());
    }

    public Routine Close() => Drift(0, SecondsToClose, Easing.OutCubic);
    public Routine Open() => Drift(Beside, SecondsToOpen, Easing.Smooth);

    /// <summary>At once as they belong over a city.</summary>
    public void Lie(bool isOpen, bool exists)
    {
        Tween.StopAll(this);
        Place(isOpen ? Beside : exists ? Gap : 0);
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
        _left.Active = _right.Active = true;
        _left.LocalPosition = new(-apart / MapView.Unit, 0, 0);
        _right.LocalPosition = new(apart / MapView.Unit, 0, 0);
    }
}
