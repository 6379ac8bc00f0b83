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
        QuietenAlsa();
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

    /// <summary>Without a sound card Linux's sound library fills the console with its search for one.</summary>
    static void QuietenAlsa()
    {
        if (OperatingSystem.IsLinux() && NativeLibrary.TryLoad("libasound.so.2", out nint alsa)
            && NativeLibrary.TryGetExport(alsa, "snd_lib_error_set_handler", out nint set))
            ((delegate* unmanaged[Cdecl]<delegate* unmanaged[Cdecl]<byte*, int, byte*, int, byte*, void>, int>)set)(&Ignore);
    }

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    static void Ignore(byte* file, int line, byte* function, int error, byte* text) { }

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    static void Fill(void* buffer, uint frames)
    {
        var samples = new Span<float>(buffer, (int)frames * 2);
        if (heard is { } mixer) mixer.Fill(samples);
        else samples.Clear();
    }
}
