/*
 * Streams the mixer's output into a file whose header comes last: the constructor reserves its
 * room, Write appends samples, and Dispose goes back to fill in the lengths. Listen must come
 * before Write, as it supplies the mixer. The summed time both sizes the blocks and stamps the
 * list.
 */
using System.Buffers.Binary;
using System.Runtime.InteropServices;

namespace LarderLane.Tour;

/// <summary>Writes what the game mixes into a WAV file, and beside it a list of the sounds as they begin.</summary>
sealed class Recorder : IDisposable
{
    /// <summary>
    /// A frame here is one pair of samples, left and right, so 8 bytes.
    /// </summary>
    const int HeaderLength = 44, FrameLength = 2 * sizeof(float);

    readonly FileStream _file;
    readonly StreamWriter _list;
    float[] _stereo = [];
    Mixer? _mixer;
    double _seconds;
    long _frames;

    public Recorder(string file)
    {
        Directory.CreateDirectory(Path.GetDirectoryName(Path.GetFullPath(file))!);
        _file = File.Create(file);
        _file.Write(new byte[HeaderLength]);
        _list = new(file + ".txt");
    }

    public void Listen(World world)
    {
        _mixer = world.Sounds;
        _mixer.IsHeard = true;
        _mixer.Started += (source, clip) =>
        {
            clip.Prepare().Wait();                  // a tour hurries; no sound shall come late for that
            _list.WriteLine($"{_seconds:0.00}\t{clip.Name}\t{source.Volume:0.00}\t{source.Pitch:0.00}");
        };
    }

    /// <summary>The sound of one frame.</summary>
    public void Write(float seconds)
    {
        _seconds += seconds;
        // Counted from the total time, so that fractions carry over instead of adding up to a
        // drift: at a rate of 100, steps of 0.125 s give 12, 13, 12, 13 frames.
        int frames = (int)((long)(_seconds * Mixer.Rate) - _frames);
        _frames += frames;
        // The buffer only grows and is reused; the slice below keeps old samples beyond this block
        // out of the file.
        if (_stereo.Length < frames * 2) _stereo = new float[frames * 2];
        var block = _stereo.AsSpan(0, frames * 2);
        _mixer!.Fill(block);
        _file.Write(MemoryMarshal.AsBytes(block));
    }

    public void Dispose()
    {
        Span<byte> header = stackalloc byte[HeaderLength];
        int length = (int)(_frames * FrameLength);
        "RIFF"u8.CopyTo(header);
        // This size leaves out the first 8 bytes of the file, so it is the samples plus 36.
        BinaryPrimitives.WriteInt32LittleEndian(header[4..], length + HeaderLength - 8);
        "WAVEfmt "u8.CopyTo(header[8..]);
        BinaryPrimitives.WriteInt32LittleEndian(header[16..], 16);
        BinaryPrimitives.WriteInt16LittleEndian(header[20..], 3);                       // samples are floats, so that clipping can be seen
        BinaryPrimitives.WriteInt16LittleEndian(header[22..], 2);
        BinaryPrimitives.WriteInt32LittleEndian(header[24..], Mixer.Rate);
        BinaryPrimitives.WriteInt32LittleEndian(header[28..], Mixer.Rate * FrameLength);
        BinaryPrimitives.WriteInt16LittleEndian(header[32..], FrameLength);
        BinaryPrimitives.WriteInt16LittleEndian(header[34..], 32);
        "data"u8.CopyTo(header[36..]);
        BinaryPrimitives.WriteInt32LittleEndian(header[40..], length);
        _file.Position = 0;
        _file.Write(header);
        _file.Dispose();
        _list.Dispose();
    }
}
