namespace LarderLane.Engine;

/// <summary>
/// One sound that is playing. The main thread starts it and sets its aims; the sound thread moves it on. All that both touch are
/// single fields, so neither ever waits for the other.
/// </summary>
sealed unsafe class Voice
{
    /// <summary>Tells a source that its voice has been given to somebody else.</summary>
    public int Turn;
    public AudioSource? Owner;
    public AudioClip Clip = null!;
    public float OwnVolume = 1;
    public volatile VoiceState State;

    // aims, set by the main thread
    public bool Loop;
    public float Pitch = 1, Left, Right, LowPass = 1;
    public volatile int SeekTo = -1;

    /// <summary>Frames that are still heard after the stop.</summary>
    public int Tail;

    // progress, moved by the sound thread
    short* _data;
    double _position;
    int _delay, _waited;
    float _left, _right, _lowLeft, _lowRight;
    bool _begun;

    public int Position => SeekTo >= 0 ? SeekTo : Math.Min((int)_position, Clip.Samples);

    /// <summary>Prepares everything but the state, which the main thread sets last.</summary>
    public void Begin(AudioSource owner, AudioClip clip, int position, int delay, float volume)
    {
        Turn++;
        (Owner, Clip, OwnVolume, _delay, _position) = (owner, clip, volume, delay, position);
        _data = null;
        _waited = Tail = 0;
        _begun = false;
        _lowLeft = _lowRight = 0;
        SeekTo = -1;
    }

    /// <summary>Moves on without a sound device.</summary>
    public void Skip(int frames)
    {
        if (State == VoiceState.Stopping) State = VoiceState.Finished;
        if (State != VoiceState.Playing) return;
        Seek();
        int late = Math.Min(frames, _delay);
        _delay -= late;
        _position += (frames - late) * Pitch * ((double)Clip.Rate / Mixer.Rate);
        if (_position < Clip.Samples) return;
        if (Loop) _position %= Clip.Samples;
        else State = VoiceState.Finished;
    }

    /// <summary>Adds the next frames to a stereo buffer.</summary>
    public void Mix(Span<float> into)
    {
        var state = State;
        if (state is VoiceState.Free or VoiceState.Finished || state == VoiceState.Paused && _left == 0 && _right == 0) return;
        if (_data == null) _data = Clip.Data;
        if (_data == null || state == VoiceState.Stopping && !_begun)
        {
            // a tune may begin a little later than asked, but an effect would then belong to nothing that is seen
            _waited += into.Length / 2;
            if (Clip.IsBroken || state == VoiceState.Stopping || !Loop && _waited > Mixer.Rate / 5) State = VoiceState.Finished;
            return;
        }
        if (Left == 0 && Right == 0 && _left == 0 && _right == 0)         // far away
        {
            Skip(into.Length / 2);
            return;
        }
        Seek();
        int frames = into.Length / 2, at = Math.Min(frames, _delay);
        _delay -= at;
        if (at == frames) return;

        bool fading = state is VoiceState.Stopping or VoiceState.Paused;      // a cut in the middle of a wave would click
        float left = fading ? 0 : Left, right = fading ? 0 : Right;
        bool dying = state == VoiceState.Stopping && Tail > frames;
        if (dying)
        {
            float rest = 1 - (float)frames / Tail;
            (left, right) = (_left * rest, _right * rest);
            Tail -= frames;
        }
        // an effect needs its attack; a tune begins in the middle of its own ringing
        if (!_begun && _position == 0 && !(Loop && Tail > 0)) (_left, _right) = (left, right);
        _begun = true;
        float leftStep = (left - _left) / (frames - at), rightStep = (right - _right) / (frames - at);
        double step = Pitch * ((double)Clip.Rate / Mixer.Rate);
        int channels = Clip.Channels, end = Clip.Samples, second = channels - 1;
        var data = _data;
        bool over = false;
        for (; at < frames; at++)
        {
            if (_position >= end)
            {
                if (!Loop) { over = true; break; }
                _position %= end;
            }
            int here = (int)_position, next = here + 1 < end ? here + 1 : Loop ? 0 : here;
            float part = (float)(_position - here);
            float l = data[here * channels], r = data[here * channels + second];
            l += (data[next * channels] - l) * part;
            r += (data[next * channels + second] - r) * part;
            _lowLeft += (l - _lowLeft) * LowPass;
            _lowRight += (r - _lowRight) * LowPass;
            _left += leftStep;
            _right += rightStep;
            into[at * 2] += _lowLeft * _left * (1 / 32768f);
            into[at * 2 + 1] += _lowRight * _right * (1 / 32768f);
            _position += step;
        }
        (_left, _right) = (left, right);
        if (over || state == VoiceState.Stopping && !dying) State = VoiceState.Finished;
    }

    void Seek()
    {
        if (SeekTo < 0) return;
        _position = SeekTo;
        SeekTo = -1;
    }

    public void Free()
    {
        Turn++;
        Owner = null;
        _data = null;
        State = VoiceState.Free;
    }
}
