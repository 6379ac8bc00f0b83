using System.Numerics;
using Raylib_cs;

namespace LarderLane.Engine;

/// <summary>The world as the sun sees it: a picture of depths that tells what lies in the shade.</summary>
sealed class ShadowMap
{
    const int Size = 2048;
    const float Depth = 400;

    readonly uint _target = Rlgl.LoadFramebuffer();

    public ShadowMap(Gpu gpu)
    {
        Texture = Rlgl.LoadTextureDepth(Size, Size, false);
        Rlgl.EnableFramebuffer(_target);
        Rlgl.FramebufferAttach(_target, Texture, FramebufferAttachType.Depth, FramebufferAttachTextureType.Texture2D, 0);
        IsUsable = Rlgl.FramebufferComplete(_target);
        if (!IsUsable) Log.Error("The graphics card's driver refuses the shadow map; there are no shadows.");
        Rlgl.DisableFramebuffer();
        gpu.OnClose(() => Rlgl.UnloadFramebuffer(_target));       // frees the depth texture too
    }

    /// <summary>Older drivers, above all on Macs, want a picture of colours beside that of depths.</summary>
    public bool IsUsable { get; }

    public uint Texture { get; }
    public static float Texel => 1f / Size;

    public void Begin()
    {
        Rlgl.EnableFramebuffer(_target);
        Rlgl.Viewport(0, 0, Size, Size);
        Rlgl.ClearScreenBuffers();
    }

    /// <summary>A box ahead of the camera, as long as asked for, that moves in whole texels so that edges do not crawl.</summary>
    public static Matrix4x4 Matrix(Camera camera, Vector3 eye, Vector3 sun, float length)
    {
        var forward = camera.Transform.Forward with { Y = 0 };
        var ahead = forward.LengthSquared() > 1e-4f ? Vector3.Normalize(forward) : Vector3.UnitZ;
        var middle = (eye + ahead * (length * 0.6f)) with { Y = 0 };
        float width = length * 0.76f;
        // 'up' of the sun's picture is the street, so the map's long side lies along it
        var view = Matrix4x4.CreateLookAtLeftHanded(sun * Depth / 2, Vector3.Zero, ahead);
        var at = Vector3.Transform(middle, view);
        float texelX = width / Size, texelY = length / Size;
        view *= Matrix4x4.CreateTranslation(-MathF.Round(at.X / texelX) * texelX, -MathF.Round(at.Y / texelY) * texelY, Depth / 2 - at.Z);
        return view * new Matrix4x4(2 / width, 0, 0, 0, 0, 2 / length, 0, 0, 0, 0, 2 / Depth, 0, 0, 0, -1, 1);
    }
}
