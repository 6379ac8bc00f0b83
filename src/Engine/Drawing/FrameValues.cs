using System.Numerics;

namespace LarderLane.Engine;

/// <summary>
/// What every shader knows of a view, in the order of common.glsl. It travels as one array of vec4. System.Numerics keeps a matrix
/// in memory as GLSL wants its columns, so a plain copy is right and nothing is ever transposed.
/// </summary>
struct FrameValues
{
    public Matrix4x4 ViewProjection;                          // 0
    public Matrix4x4 Shadow;                                  // 4
    public Vector3 Eye; public float Time;                    // 8
    public Vector4 Distort;                                   // 9
    public Vector3 Sun; public float Grey;                    // 10
    public Vector3 SunColor; public float Rim;                // 11
    public Vector3 SkyMiddle; public float ShadowStrength;    // 12
    public Vector3 SkyLight; public float HazeNear;           // 13
    public Vector3 GroundLight; public float HazeFar;         // 14
    public Vector3 SkyTop; public float ShadowTexel;          // 15
    public Vector3 Haze; public float Shine;                  // 16
    public Vector3 Right; public float Clouds;                // 17: the camera's axes; right and up are as long as half the picture
    public Vector3 Up; public float SkyOffset;                // 18
    public Vector3 Forward; public float Factor;              // 19
    public float ClipNear, ClipFar;                           // only for choosing what is drawn
}
