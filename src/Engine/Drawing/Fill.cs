using System.Numerics;
using Raylib_cs;

namespace LarderLane.Engine;

/// <summary>One colour, or one texture, over the whole viewport.</summary>
sealed class Fill(Gpu gpu)
{
    readonly GpuProgram _color = new(gpu, "fill", []), _texture = new(gpu, "fill", ["uTexture"], "TEXTURED");

    public void Draw(Color color)
    {
        Rlgl.DisableDepthTest();
        _color.Use();
        GpuProgram.Set(_color.Find("uColor"), new Vector4(color.R * color.A, color.G * color.A, color.B * color.A, color.A));
        Triangle();
    }

    public void Draw(uint texture)
    {
        Rlgl.DisableDepthTest();
        _texture.Use();
        Rlgl.EnableTexture(texture);
        Triangle();
    }

    void Triangle()
    {
        Rlgl.EnableVertexArray(gpu.NoVertices);
        Rlgl.DrawVertexArray(0, 3);
    }
}
