using System.Runtime.InteropServices;

namespace LarderLane.Bench;

/// <summary>How often the pixels of a picture are painted, as Linux's graphics driver counts it: a measure that no busy machine changes.</summary>
static class PaintCount
{
    const string OpenGl = "libGL.so.1";
    const uint ShaderInvocations = 0x82F4, Result = 0x8866;

    static uint query;

    [DllImport(OpenGl)] static extern void glGenQueries(int count, out uint query);
    [DllImport(OpenGl)] static extern void glBeginQuery(uint target, uint query);
    [DllImport(OpenGl)] static extern void glEndQuery(uint target);
    [DllImport(OpenGl)] static extern void glGetQueryObjectui64v(uint query, uint name, out ulong value);

    /// <summary>0 where the driver doesn't count.</summary>
    public static double Of(Window window)
    {
        if (!OperatingSystem.IsLinux()) return 0;
        if (query == 0) glGenQueries(1, out query);
        glBeginQuery(ShaderInvocations, query);
        window.Show();
        glEndQuery(ShaderInvocations);
        glGetQueryObjectui64v(query, Result, out ulong painted);
        return painted / (double)(Picture.Width * Picture.Height);
    }
}
