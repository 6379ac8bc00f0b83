using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using Raylib_cs;

namespace LarderLane.Engine;

/// <summary>The computer's sound output, playing the sounds of one world after another.</summary>
public sealed unsafe class SoundDevice : IDisposable
{
    // The device's callback carries no argument of its own, so what it plays has to be found from here.
    static volatile Mixer? heard;

    AudioStream _stream;

    /// <summary>None, and a line in the log, when the computer has no sound.</summary>
    public static SoundDevice? Open()
    {
        Raylib.SetTraceLogLevel(TraceLogLevel.Error);
        Raylib.InitAudioDevice();
        if (!Raylib.IsAudioDeviceReady())
        {
            Log.Write("There is no sound device; the game is silent.");
            return null;
        }
        var device = new SoundDevice { _stream = Raylib.LoadAudioStream(Mixer.Rate, 32, 2) };
        Raylib.SetAudioStreamCallback(device._stream, &Fill);
        Raylib.PlayAudioStream(device._stream);
        return device;
    }

    public void Play(World world)
    {
        world.Sounds.IsHeard = true;
        heard = world.Sounds;
    }

    public void Dispose()
    {
        heard = null;
        Raylib.UnloadAudioStream(_stream);
        Raylib.CloseAudioDevice();
    }

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    static void Fill(void* buffer, uint frames)
    {
        var samples = new Span<float>(buffer, (int)frames * 2);
        if (heard is { } mixer) mixer.Fill(samples);
        else samples.Clear();
    }
}
