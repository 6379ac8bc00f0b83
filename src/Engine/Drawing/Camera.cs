using System.Numerics;

namespace LarderLane.Engine;

/// <summary>
/// Looks at the world along its object's forward axis. Screen points are pixels of the picture and viewport points go from
/// 0 to 1, both from the lower left corner; z is the distance ahead of the camera. All of this counts in the 9:16 picture: in another
/// window points beside it lie below 0 or beyond its size.
/// </summary>
public sealed class Camera : Component, IPicture
{
    /// <summary>The first active camera whose object has the tag "MainCamera".</summary>
    public static Camera? Main => Drawing.MainCamera;

    /// <summary>Cameras and canvases with a higher number cover those with a lower one.</summary>
    public new int Order { get; set; }
    public ClearMode ClearMode { get; set; } = ClearMode.Sky;
    public Color BackgroundColor { get; set; } = "8FD0F2";
    public int LayerMask { get; set; } = -1;

    /// <summary>Vertical, in degrees.</summary>
    public float FieldOfView { get; set; } = 60;
    public bool Orthographic { get; set; }
    /// <summary>Half of the height that an orthographic camera sees.</summary>
    public float OrthographicSize { get; set; } = 5;
    public float Near { get; set; } = 1;
    public float Far { get; set; } = 1000;

    /// <summary>Width by height of what the camera draws.</summary>
    public float Aspect => Picture.Aspect * Viewport.Z / Viewport.W;

    /// <summary>The part of the picture that is drawn to: left, bottom, width, height, each from 0 to 1.</summary>
    public Vector4 Viewport { get; set; } = new(0, 0, 1, 1);

    /// <summary>Who draws to the whole picture also fills the window around it, with more of what lies there.</summary>
    internal bool FillsWindow => Viewport == new Vector4(0, 0, 1, 1);

    /// <summary>Nothing of what was drawn before is left to see.</summary>
    internal bool CoversAll => ClearMode is ClearMode.Sky or ClearMode.Color && FillsWindow;

    /// <summary>Gets all pixels of the window on every machine: for flat pictures, which cost little and suffer most.</summary>
    public bool IsSharp { get; set; }

    /// <summary>For each layer the distance at which its objects vanish; 0 for the far plane.</summary>
    public float[] LayerCullDistances { get; set; } = new float[32];

    /// <summary>How far ahead the ground gets real shadows, where the graphics card can afford them; 0 for none.</summary>
    public float ShadowLength { get; set; } = 170;

    /// <summary>A light of its own, for models on screens; the world's when there is none.</summary>
    public Look? Look { get; set; }

    /// <summary>Another place for the sun than the light's own, for views against it.</summary>
    public Vector3? Sun { get; set; }

    public Matrix4x4 View
    {
        get
        {
            var place = Transform;
            return Matrix4x4.CreateLookToLeftHanded(place.Position, place.Forward, place.Up);
        }
    }

    /// <summary>Left-handed, with the depths from -1 to 1 that OpenGL wants.</summary>
    public Matrix4x4 Projection
    {
        get
        {
            float aspect = Aspect, depth = Far - Near;
            if (Orthographic)
                return new(1 / (OrthographicSize * aspect), 0, 0, 0, 0, 1 / OrthographicSize, 0, 0, 0, 0, 2 / depth, 0, 0, 0,
                    -(Far + Near) / depth, 1);
            float y = 1 / MathF.Tan(FieldOfView * Maths.Radians / 2);
            return new(y / aspect, 0, 0, 0, 0, y, 0, 0, 0, 0, (Far + Near) / depth, 1, 0, 0, -2 * Far * Near / depth, 0);
        }
    }

    /// <summary>From 0 to 1 inside this camera's own part of the picture.</summary>
    public Vector3 WorldToViewport(Vector3 point)
    {
        var seen = Vector3.Transform(point, View);
        var clip = Vector4.Transform(new Vector4(seen, 1), Projection);
        float w = MathF.Abs(clip.W) < 1e-6f ? 1e-6f : clip.W;
        return new(clip.X / w / 2 + 0.5f, clip.Y / w / 2 + 0.5f, seen.Z);
    }

    public Vector3 ViewportToWorld(Vector3 point)
    {
        var projection = Projection;
        float width = Orthographic ? 1 : point.Z;
        var seen = new Vector3((point.X * 2 - 1) * width / projection.M11, (point.Y * 2 - 1) * width / projection.M22, point.Z);
        return Matrix4x4.Invert(View, out var back) ? Vector3.Transform(seen, back) : Transform.Position;
    }

    public Vector3 ViewportToScreen(Vector3 point) =>
        new((Viewport.X + point.X * Viewport.Z) * Picture.Width, (Viewport.Y + point.Y * Viewport.W) * Picture.Height, point.Z);

    public Vector3 ScreenToViewport(Vector3 point) =>
        new((point.X / Picture.Width - Viewport.X) / Viewport.Z, (point.Y / Picture.Height - Viewport.Y) / Viewport.W, point.Z);

    public Vector3 WorldToScreen(Vector3 point) => ViewportToScreen(WorldToViewport(point));
    public Vector3 ScreenToWorld(Vector3 point) => ViewportToWorld(ScreenToViewport(point));

    /// <summary>The ray from the near plane through a point of the picture.</summary>
    public (Vector3 Origin, Vector3 Direction) PointerRay(Vector2 screenPoint)
    {
        Vector3 near = ScreenToWorld(new(screenPoint, Near)), far = ScreenToWorld(new(screenPoint, Near + 100));
        return (near, Vector3.Normalize(far - near));
    }

    protected internal override void OnEnable() => Drawing.Add(this);
    protected internal override void OnDisable() => Drawing.Remove(this);

    void IPicture.Draw(in PictureArea area) => Drawing.Painter.Draw(this, area);
}
