using System.Numerics;

namespace LarderLane.Engine;

/// <summary>
/// Every sound of the world. With a sound device its own thread asks for samples through <see cref="Fill"/>; without one the sounds
/// run on silently in the world's time, so that the game behaves alike.
/// </summary>
public sealed class Mixer
{
    public const int Rate = 44100;
    const int MostVoices = 64;
    const float Knee = 0.8f;

    readonly Voice[] _voices = new Voice[MostVoices];

    /// <summary>0 while everything stands still, 1 while it is heard; a step from one to the other would click.</summary>
    float _opened = 1;

    internal Mixer()
    {
        for (int i = 0; i < _voices.Length; i++) _voices[i] = new Voice();
    }

    /// <summary>Whether a device, or a recorder, asks for the samples.</summary>
    public bool IsHeard { get; set; }

    /// <summary>Tells a recorder what begins to play.</summary>
    public event Action<AudioSource, AudioClip>? Started;

    /// <summary>Stops everything where it is, as long as the app stands still.</summary>
    public volatile bool IsPaused;

    /// <summary>How many sounds play now.</summary>
    public int Playing => _voices.Count(static v => v.State == VoiceState.Playing);

    internal Voice? Play(AudioSource source, AudioClip clip, int position, float delay, float volume)
    {
        foreach (var voice in _voices)
        {
            if (voice.State != VoiceState.Free) continue;
            if (IsHeard) clip.Prepare();
            voice.Begin(source, clip, position, (int)(delay * Rate), volume);
            Aim(voice, source);
            voice.State = VoiceState.Playing;
            Started?.Invoke(source, clip);
            return voice;
        }
        return null;                    // one more among so many would not be heard
    }

    internal void Stop(AudioSource source)
    {
        foreach (var voice in _voices)
            if (voice.Owner == source && voice.State is VoiceState.Playing or VoiceState.Paused) voice.State = VoiceState.Stopping;
    }

    internal void Step(float seconds)
    {
        foreach (var voice in _voices)
        {
            if (voice.State == VoiceState.Free) continue;
            if (!IsHeard && !IsPaused) voice.Skip((int)MathF.Round(seconds * Rate));
            if (voice.State == VoiceState.Finished) Free(voice);
            else if (voice.Owner is { } owner) Aim(voice, owner);
            // a tune's samples may have been given back before its first note
            if (IsHeard && voice.State != VoiceState.Free) voice.Clip.Prepare();
        }
    }

    void Free(Voice voice)
    {
        voice.Free();
        foreach (var other in _voices)
            if (other.Clip == voice.Clip && other.State != VoiceState.Free) return;
        voice.Clip.Rest();
    }

    /// <summary>The next samples of all sounds together: left and right by turns.</summary>
    public void Fill(Span<float> stereo)
    {
        stereo.Clear();
        float opened = IsPaused ? 0 : 1;
        if (opened == 0 && _opened == 0) return;
        foreach (var voice in _voices) voice.Mix(stereo);
        foreach (ref float sample in stereo)
            if (Math.Abs(sample) > Knee) sample = Soften(sample);
        if (opened == _opened) return;
        for (int i = 0; i < stereo.Length; i++) stereo[i] *= Maths.Lerp(_opened, opened, (float)i / stereo.Length);
        _opened = opened;
    }

    /// <summary>Many loud sounds at one moment are pressed together below full scale; cut off there they would crackle.</summary>
    static float Soften(float sample) => MathF.CopySign(Knee + (1 - Knee) * MathF.Tanh((Math.Abs(sample) - Knee) / (1 - Knee)), sample);

    static void Aim(Voice voice, AudioSource source)
    {
        float volume = source.Mute || source.StopsWithTime && Time.Scale == 0 ? 0 : voice.OwnVolume * source.Volume
            * (source.IgnoresListener ? 1 : Audio.ListenerVolume);
        float side = 0;
        if (source.SpatialBlend > 0 && Audio.Listener is { Object.IsDestroyed: false } ears)
        {
            var way = source.Transform.Position - ears.Position;
            float distance = way.Length();
            volume *= Maths.Lerp(1, Softening(source, distance), source.SpatialBlend);
            if (distance > 0.01f) side = 0.7f * source.SpatialBlend * Vector3.Dot(way / distance, ears.Right);
        }
        voice.Left = volume * Math.Min(1, 1 - side);
        voice.Right = volume * Math.Min(1, 1 + side);
        voice.Loop = source.Loop && voice == source.Voice;
        voice.Pitch = Math.Max(0, source.Pitch);
        voice.LowPass = source.LowPass >= Rate / 2 - 50 ? 1 : 1 - MathF.Exp(-MathF.Tau * Math.Max(10, source.LowPass) / Rate);
    }

    static float Softening(AudioSource source, float distance)
    {
        float near = Math.Max(0.01f, source.MinDistance), far = Math.Max(near, source.MaxDistance);
        if (source.RollOff == RollOff.Linear) return far == near ? (distance <= near ? 1 : 0) : Math.Clamp((far - distance) / (far - near), 0, 1);
        return near / Math.Clamp(distance, near, far);
    }
}
