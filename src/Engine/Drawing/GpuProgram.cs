using System.Numerics;
using System.Text;
using Raylib_cs;

namespace LarderLane.Engine;

/// <summary>A shader program from <c>assets/Shaders</c>: NAME.vert and NAME.frag behind the common part.</summary>
sealed unsafe class GpuProgram
{
    public readonly uint Id;
    readonly int _frame;
    readonly Dictionary<string, int> _uniforms = [];

    /// <param name="samplers">Names of the textures, in the order of their slots.</param>
    public GpuProgram(Gpu gpu, string name, ReadOnlySpan<string> samplers, params ReadOnlySpan<string> defines)
    {
        string folder = Path.Combine(Resources.AssetsFolder, "Shaders");
        string head = "#version 330\n";
        foreach (string define in defines) head += $"#define {define}\n";
        head += File.ReadAllText(Path.Combine(folder, "common.glsl"));
        fixed (byte* vertex = Text(head + File.ReadAllText(Path.Combine(folder, name + ".vert"))))
        fixed (byte* fragment = Text(head + File.ReadAllText(Path.Combine(folder, name + ".frag"))))
            Id = Rlgl.LoadShaderCode((sbyte*)vertex, (sbyte*)fragment);
        // raylib throws nothing: 0 when it does not compile, its own default program when it does not link
        if (Id == 0 || Id == Rlgl.GetShaderIdDefault())
            throw new InvalidOperationException($"The shader {name} [{string.Join(' ', defines!)}] does not work; see the log.");
        gpu.OnClose(() => Rlgl.UnloadShaderProgram(Id));
        _frame = Find("uFrame");
        Rlgl.EnableShader(Id);
        for (int slot = 0; slot < samplers.Length; slot++)
            if (Find(samplers[slot]) is >= 0 and var at) Rlgl.SetUniform(at, &slot, (int)ShaderUniformDataType.Int, 1);
    }

    static byte[] Text(string code) => Encoding.UTF8.GetBytes(code + '\0');

    /// <summary>The place of a uniform, -1 when the shader has none of that name.</summary>
    public int Find(string uniform)
    {
        if (_uniforms.TryGetValue(uniform, out int known)) return known;
        fixed (byte* p = Text(uniform)) return _uniforms[uniform] = Rlgl.GetLocationUniform(Id, (sbyte*)p);
    }

    public void Use() => Rlgl.EnableShader(Id);

    /// <summary>Makes the program current and hands it the values of the frame.</summary>
    public void Use(in FrameValues frame)
    {
        Rlgl.EnableShader(Id);
        fixed (FrameValues* p = &frame) Rlgl.SetUniform(_frame, p, (int)ShaderUniformDataType.Vec4, sizeof(FrameValues) / 16);
    }

    public static void Set(int uniform, ReadOnlySpan<Vector4> values)
    {
        fixed (Vector4* p = values) Rlgl.SetUniform(uniform, p, (int)ShaderUniformDataType.Vec4, values.Length);
    }

    public static void Set(int uniform, Vector4 value) => Rlgl.SetUniform(uniform, &value, (int)ShaderUniformDataType.Vec4, 1);
}
