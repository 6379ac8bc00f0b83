/*
 * Plays clips through World.Sounds and examines the samples that Fill mixes. They are stereo
 * pairs, left before right, so frame n begins at index 2 * n. Heard switches to audible playback
 * and waits for the clip to be decoded; Source alone leaves the sounds to run on the world's time.
 * Changes to time scale or position reach the sounds with a World.Step, and a short Hear after it
 * lets the old volume fade out.
 */
namespace LarderLane.Tests;

public sealed class SoundTests : IDisposable
{
    readonly World _world = new();
    public void Dispose() => _world.Dispose();

    AudioSource Source(string clip) =>
        _world.Add(new SceneObject("Player") { Components = [new AudioSource { Clip = Resources.Load<AudioClip>(clip)! }] }).Get<AudioSource>()!;

    /// <summary>The sound as a device would hear it, in blocks of odd sizes.</summary>
    float[] Hear(int frames)
    {
        var heard = new float[frames * 2];
        // The last block is cut to what is left, so exactly the wanted number of frames is taken.
        for (int at = 0; at < frames; at += 441) _world.Sounds.Fill(heard.AsSpan(at * 2, Math.Min(441, frames - at) * 2));
        return heard;
    }

    AudioSource Heard(string clip)
    {
        _world.Sounds.IsHeard = true;
        var source = Source(clip);
        Decode(source);
        return source;
    }

    /// <summary>
    /// Decoding runs as a task; without this wait, playback could begin before there are samples to
    /// compare.
    /// </summary>
    static void Decode(AudioSource source) => Assert.True(source.Clip!.Prepare().Wait(10_000));

    [Fact]
    public void A_loop_repeats_without_a_seam()
    {
        var source = Heard("Sounds/mine_loop");
        source.Loop = true;
        source.Play();
        int length = source.Clip!.Samples;
        var heard = Hear(length * 2 + 1000);
        // Index length * 2 is the first frame of the second pass, so its first 1000 frames must
        // equal those of the first.
        Assert.Equal(heard[..2000], heard[(length * 2)..(length * 2 + 2000)]);
        Assert.Contains(heard, static s => Math.Abs(s) > 0.1f);
        Assert.Equal(1000, source.TimeSamples);

        _world.Sounds.IsPaused = true;                                   // the window has lost the focus
        // Pausing fades out within one block of 441 frames, which still moves the clip from 1000
        // to 1441. The silent block after it does not.
        float last = Math.Abs(Hear(441)[^1]);
        Assert.True(last < 0.01f);
        Assert.All(Hear(441), static s => Assert.Equal(0, s));
        Assert.Equal(1441, source.TimeSamples);
    }

    [Theory, InlineData(false), InlineData(true)]
    public void While_the_world_stands_still_music_plays_on_but_no_cart_rattles(bool isCart)
    {
        var source = Heard("Sounds/mine_loop");
        (source.Loop, source.StopsWithTime) = (true, isCart);
        source.Play();
        Hear(882);
        Time.Scale = 0;
        _world.Step(0.02f);
        // Takes the fade after the change of time scale out of the way before silence is judged.
        Hear(882);
        Assert.Equal(isCart, Array.TrueForAll(Hear(8820), static s => s == 0));
        Time.Scale = 1;
        _world.Step(0.02f);
        Assert.Contains(Hear(8820), static s => s != 0);
    }

    [Fact]
    public void Copies_overlap_and_stop_without_a_click()
    {
        var source = Heard("Sounds/Zintra_Hr_coin");
        source.Volume = 0.5f;
        source.PlayOneShot(source.Clip);
        var one = Hear(4410);
        source.Stop();
        var end = Hear(882);
        Assert.All(end[882..], static s => Assert.Equal(0, s));
        // Neighbours in one channel are two samples apart. Their largest difference is the measure
        // for a click: the first sample after Stop may differ from the last one heard by little
        // more than that.
        float jump = one.Zip(one.Skip(2), static (a, b) => Math.Abs(a - b)).Max();
        Assert.True(Math.Abs(end[0] - one[^2]) <= jump * 1.5f);
        _world.Step(0.02f);

        source.PlayOneShot(source.Clip, 0.5f);
        source.PlayOneShot(source.Clip, 0.5f);
        source.Play();
        Assert.Equal(3, _world.Sounds.Playing);
        // Two copies at half volume and one at full volume add up to twice the single copy.
        Assert.All(Hear(4410).Zip(one), static pair => Assert.Equal(pair.Second * 2, pair.First, 3));

        for (int i = 0; i < 12; i++) source.PlayOneShot(source.Clip);
        Assert.InRange(Hear(4410).Max(MathF.Abs), 0.9f, 1);             // pressed together, not cut off
    }

    [Fact]
    public void A_stopped_tune_rings_on_below_the_next_one()
    {
        var source = Heard("Sounds/mine_loop");
        (source.Loop, source.FadeOut) = (true, 0.2f);
        source.Play();
        Hear(4410);
        source.Stop();
        Assert.False(source.IsPlaying);
        // The fade of 0.2 s is 8820 frames, the sum of these two parts. The first quarter is
        // compared with the last, and after both nothing may sound, although IsPlaying was false
        // at once.
        float[] early = Hear(2205), late = Hear(6615);
        Assert.True(early.Max(MathF.Abs) > 2 * late[8820..].Max(MathF.Abs));
        Assert.Contains(late[..4410], static s => s != 0);
        Assert.All(Hear(882), static s => Assert.Equal(0, s));
    }

    [Fact]
    public void A_tune_gives_its_samples_back_and_sounds_again()
    {
        var source = Heard("Music/run_west");
        source.Play();
        var first = Hear(4410);
        source.Play();                          // the first ends, the second goes on
        Hear(882);
        _world.Step(0.02f);
        // One playback has ended but the other still reads the samples, so they must stay. They go
        // after the last one has ended and a step has passed, and have to be decoded again before
        // the next Play.
        Assert.True(HasSamples());
        source.Stop();
        Hear(882);
        _world.Step(0.02f);
        Assert.False(HasSamples());

        Decode(source);
        source.Play();
        Assert.Equal(first, Hear(4410));

        unsafe bool HasSamples() => source.Clip!.Data != null;
    }

    [Fact]
    public void Playing_allocates_nothing()
    {
        var source = Heard("Sounds/Zintra_Hr_coin");
        var buffer = new float[882];
        // Warms up first, so that one-time allocations stay out of the measured thousand rounds.
        Play(100);
        long before = GC.GetAllocatedBytesForCurrentThread();
        Play(1000);
        Assert.Equal(0, GC.GetAllocatedBytesForCurrentThread() - before);

        void Play(int times)
        {
            for (int i = 0; i < times; i++)
            {
                source.PlayOneShot(source.Clip);
                source.Pitch = 1 + i % 5 * 0.1f;
                source.Play();
                _world.Sounds.Fill(buffer);
                _world.Sounds.Step(0.01f);
            }
        }
    }

    [Fact]
    public void Without_a_device_sounds_take_their_time_in_silence()
    {
        var source = Source("Sounds/Zintra_Hr_coin");
        float length = source.Clip!.Length;
        source.Pitch = 2;
        source.Play();
        // At pitch 2 the clip lasts half its length, so a quarter of the length plays half of it.
        // The pause holds that place, and the rest ends after another quarter, between the last
        // two runs.
        _world.Run(length / 4);
        source.Pause();
        _world.Run(1);
        Assert.False(source.IsPlaying);
        Assert.InRange(source.Time, length * 0.4f, length * 0.6f);
        source.Play();
        _world.Run(length / 4 - 0.05f);
        Assert.True(source.IsPlaying);
        _world.Run(0.1f);
        Assert.False(source.IsPlaying);
    }

    [Fact]
    public void What_is_far_is_soft_and_comes_from_its_side()
    {
        Audio.Listener = _world.Add(new SceneObject("Ears")).Transform;
        var source = Heard("Sounds/mine_loop");
        (source.Loop, source.SpatialBlend, source.RollOff, source.MaxDistance) = (true, 1, RollOff.Linear, 101);
        source.Play();
        var (_, near) = Loudness(1);
        // 51 is halfway between 1 and the greatest distance of 101, so about half the loudness is
        // left. The source stands to the right, which makes the left channel the softer one.
        var (left, right) = Loudness(51);
        Assert.InRange(right / near, 0.2f, 0.6f);
        Assert.True(left < right / 2);
        Assert.Equal((0, 0), Loudness(200));

        (float Left, float Right) Loudness(float x)
        {
            source.Object.Position = new(x, 0, 0);
            _world.Step(0.02f);
            Hear(441);
            // Starts from the beginning again so that each distance is judged by the same stretch
            // of the clip.
            source.TimeSamples = 0;
            var heard = Hear(44100);
            return (heard.Where(static (_, i) => i % 2 == 0).Max(MathF.Abs), heard.Where(static (_, i) => i % 2 == 1).Max(MathF.Abs));
        }
    }
}
