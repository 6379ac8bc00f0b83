using System.Buffers.Binary;
using Raylib_cs;

namespace LarderLane.Engine;

/// <summary>
/// A sound or a tune, loaded as "Sounds/Zintra_Hr_coin" or "Music/run_west". Its samples are decoded on another thread, and only
/// when there is a sound device; effects keep theirs, tunes give them back after playing. They lie where no collector looks: a tune's 12 MB
/// would make it search everything in the middle of a run, and stay until then.
/// </summary>
public sealed unsafe class AudioClip
{
    const float LongestKept = 15;

    readonly string _file;
    readonly Lock _lock = new();
    Wave _wave;
    Task? _decoding;
    bool _isWanted;

    static AudioClip() => Raylib.SetTraceLogLevel(TraceLogLevel.Error);       // or it reports every file it reads

    AudioClip(string file, int rate, int channels, int samples)
    {
        _file = file;
        Name = Path.GetFileNameWithoutExtension(file);
        (Rate, Channels, Samples) = (rate, channels, samples);
    }

    public string Name { get; }
    public int Rate { get; }
    internal int Channels { get; }

    /// <summary>Its length in samples of one channel.</summary>
    public int Samples { get; private set; }
    public float Length => (float)Samples / Rate;

    /// <summary>The decoded samples, channels side by side; none as long as they are not ready. A voice may read them until it is freed.</summary>
    internal short* Data => (short*)_wave.Data;

    internal bool IsBroken { get; private set; }

    /// <summary>Begins to decode, so that the first play starts at once. Whoever must not miss its beginning can wait for the task.</summary>
    public Task Prepare()
    {
        if (Data == null && !IsBroken)
            lock (_lock)
            {
                _isWanted = true;
                if (_decoding is not { IsCompleted: false }) _decoding = Task.Run(Decode);
            }
        return _decoding ?? Task.CompletedTask;
    }

    void Decode()
    {
        var wave = Raylib.LoadWave(_file);
        if (wave.Data == null || wave.SampleSize != 16 || wave.Channels != Channels)
        {
            IsBroken = true;
            Log.Error($"The sound \"{_file}\" can't be decoded.");
        }
        else
            lock (_lock)
                if (_isWanted && _wave.Data == null)
                {
                    Samples = Math.Min(Samples, (int)wave.SampleCount);
                    (_wave, wave) = (wave, default);
                }
        Raylib.UnloadWave(wave);
    }

    /// <summary>Its last voice has ended. A tune's samples go, even if they are only just being decoded.</summary>
    internal void Rest()
    {
        if (Length <= LongestKept) return;
        lock (_lock)
        {
            _isWanted = false;
            Raylib.UnloadWave(_wave);
            _wave = default;
        }
    }

    ~AudioClip() => Raylib.UnloadWave(_wave);

    /// <summary>Reads only the facts of an Ogg Vorbis file: its first page says how it sounds, its last page where it ends.</summary>
    internal static AudioClip? Open(string path)
    {
        if (Resources.Existing(path, ".ogg") is not { } file) return null;
        using var stream = File.OpenRead(file);
        Span<byte> head = stackalloc byte[58];
        int got = stream.ReadAtLeast(head, head.Length, false);
        int start = got < head.Length ? -1 : head.IndexOf("\u0001vorbis"u8);
        if (start < 0 || start + 16 > head.Length) return Unreadable();
        int channels = head[start + 11], rate = BinaryPrimitives.ReadInt32LittleEndian(head[(start + 12)..]);

        var tail = new byte[Math.Min(stream.Length, 1 << 16)];
        stream.Seek(-tail.Length, SeekOrigin.End);
        stream.ReadExactly(tail);
        int last = tail.AsSpan().LastIndexOf("OggS"u8);
        if (last < 0 || last + 14 > tail.Length || channels is < 1 or > 2 || rate <= 0) return Unreadable();
        return new AudioClip(file, rate, channels, (int)BinaryPrimitives.ReadInt64LittleEndian(tail.AsSpan(last + 6)));

        AudioClip? Unreadable()
        {
            Log.Error($"\"{file}\" is no sound that can be played.");
            return null;
        }
    }
}
