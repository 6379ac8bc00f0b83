using Raylib_cs;

namespace LarderLane.Engine;

/// <summary>
/// The world across the whole window, and the interface in its 9:16 column. At full scale the world goes straight into the window and
/// gets its smooth edges; below that, the first cameras draw a smaller picture that is stretched under everything else.
/// </summary>
sealed class Stage(Gpu gpu)
{
    readonly Fill _fill = new(gpu);
    RenderTexture2D _small;

    public void Draw(List<IPicture> pictures)
    {
        int width = Picture.Width, height = Picture.Height;
        var area = new PictureArea(0, (int)Picture.Corner.X, (int)(Picture.WindowSize.Y - Picture.Corner.Y) - height, width, height,
            (int)Picture.WindowSize.X, (int)Picture.WindowSize.Y);
        int first = Math.Max(0, pictures.FindLastIndex(static picture => picture is Camera { CoversAll: true }));
        float scale = Scale(area);
        if (scale < 1) first = DrawSmall(pictures, first, area, scale);
        for (int i = first; i < pictures.Count; i++)
        {
            Reset(area);
            pictures[i].Draw(area);
        }
        Reset(area);
        Leave();
    }

    /// <summary>Without a graphics card each pixel costs the processor: a large window gets hardly more of them than the usual one.</summary>
    static float Scale(in PictureArea area)
    {
        const float affordablePixels = 500_000;
        return Drawing.Shadows ? Picture.RenderScale
            : MathF.Min(Picture.RenderScale, MathF.Sqrt(affordablePixels / (area.TargetWidth * area.TargetHeight)));
    }

    /// <summary>Draws the cameras up to the next layer of the interface; answers where that is.</summary>
    int DrawSmall(List<IPicture> pictures, int first, PictureArea area, float scale)
    {
        int end = first;
        while (end < pictures.Count && pictures[end] is Camera { IsSharp: false }) end++;
        if (end == first) return first;
        var small = area.On(0, scale);
        if (_small.Texture.Width != small.TargetWidth || _small.Texture.Height != small.TargetHeight)
            MakeSmall(small.TargetWidth, small.TargetHeight);
        small = small with { Target = _small.Id };
        for (int i = first; i < end; i++)
        {
            Reset(small);
            pictures[i].Draw(small);
        }
        Reset(area);
        Rlgl.Viewport(0, 0, area.TargetWidth, area.TargetHeight);
        Rlgl.DisableColorBlend();
        _fill.Draw(_small.Texture.Id);
        return end;
    }

    void MakeSmall(int width, int height)
    {
        if (_small.Id == 0) gpu.OnClose(() => Raylib.UnloadRenderTexture(_small));
        else Raylib.UnloadRenderTexture(_small);
        _small = Raylib.LoadRenderTexture(width, height);
        Raylib.SetTextureFilter(_small.Texture, TextureFilter.Bilinear);
    }

    /// <summary>How every picture finds the graphics card.</summary>
    internal static void Reset(in PictureArea area)
    {
        Rlgl.EnableFramebuffer(area.Target);
        Rlgl.Viewport(area.X, area.Y, area.Width, area.Height);
        Rlgl.EnableColorBlend();
        Rlgl.SetBlendMode(BlendMode.AlphaPremultiply);
        Rlgl.DisableDepthTest();
        Rlgl.EnableDepthMask();
        Rlgl.DisableBackfaceCulling();
    }

    /// <summary>Leaves everything as the library's own drawing expects it.</summary>
    static void Leave()
    {
        Rlgl.SetBlendMode(BlendMode.Alpha);
        Rlgl.EnableBackfaceCulling();
        Rlgl.DisableVertexArray();
        Rlgl.DisableVertexBuffer();
        Rlgl.ActiveTextureSlot(1);
        Rlgl.DisableTexture();
        Rlgl.ActiveTextureSlot(0);
        Rlgl.DisableTexture();
        Rlgl.DisableShader();
        Rlgl.DisableFramebuffer();
        Rlgl.Viewport(0, 0, (int)Picture.WindowSize.X, (int)Picture.WindowSize.Y);
    }
}
