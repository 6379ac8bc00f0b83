/*
 * Awake turns each record that has a clip into an AudioSource and fills the static name lists in
 * the same order, so one index serves record, source and name. Playing by name or id checks the
 * sound switch, finds the source and notes the id in lastPlayedSounds, which the methods that stop
 * recent sounds use up from its end. LocalDB holds the switches and calls the update methods when
 * settings are saved. Sources from createSoundSource stand outside the ids and are kept in
 * createdSounds.
 */
namespace LarderLane;

/// <summary>
/// Plays the sounds of the interface, and can hold a tune. An id is the place of a clip's record. It knows what it started last, so that
/// switching the sound off silences it.
/// </summary>
public sealed partial class XAudioPlayer : Component, ISole<XAudioPlayer>
{
    /// <summary>How one clip is played.</summary>
    [CopiedWithOwner]
    public sealed class AudioSet
    {
        public AudioClip? clip;
        public float volume = 1, pitch = 1;
        public bool loop;
        public RollOff mode = RollOff.Linear;
    }

    const int MaxLastSoundCount = 5;

    public static XAudioPlayer? instance => ISole<XAudioPlayer>.Instance;

    /// <summary>The player; an empty one when the scenes have brought none.</summary>
    public static XAudioPlayer Instance => instance ?? Kept.Make<XAudioPlayer>("XAudioPlayer");

    /// <summary>
    /// Awake replaces both lists, so names resolve only after it has run. Where two clips share a
    /// name, the first one is found.
    /// </summary>
    public static List<string> soundNames { get => field ??= []; set; }
    public static List<string> musicNames { get => field ??= []; set; }

    public List<AudioSet> sounds = [], musics = [];
    public AudioSource?[] soundSrcs = [], musicSrcs = [];
    public List<int> lastPlayedSounds = [];
    public List<AudioSource> createdSounds = [];

    public static bool soundOn => LocalDB.soundOn;
    public static bool musicOn => LocalDB.musicOn;

    protected override void Awake()
    {
        Enabled = false;
        // ToArray takes a snapshot, since destroying children while they are being enumerated
        // could change the collection.
        foreach (var old in Object.Children.Where(static c =>
            c.Name.StartsWith("Sound", StringComparison.Ordinal) || c.Name.StartsWith("Music", StringComparison.Ordinal)).ToArray()) old.Destroy();
        soundSrcs = MakeSources("Sound", sounds);
        musicSrcs = MakeSources("Music", musics);
        // A record without a clip still gets an entry, or later names would no longer match their
        // ids.
        soundNames = sounds.ConvertAll(static record => record.clip?.Name ?? "");
        musicNames = musics.ConvertAll(static record => record.clip?.Name ?? "");
        // Instance is looked up at the click, so the handler is not tied to the player that set
        // it.
        World.Current.Interface.Clicked = static pressed => Instance.playSound(pressed.Sound ?? "sfx_ui_button");
    }

    AudioSource?[] MakeSources(string name, List<AudioSet> records)
    {
        var group = new SceneObject(name);
        group.SetParent(Object, false);
        // A record without a clip leaves null in its place: with clips at 0 and 2 only, id 2 stays
        // 2 and id 1 is silent.
        return [.. records.Select(record => record.clip == null ? null : Source(record))];

        AudioSource Source(AudioSet record)
        {
            var place = new SceneObject(record.clip!.Name) { LocalScale = Vector3.Zero };
            place.SetParent(group, false);
            return place.Add(new AudioSource { Clip = record.clip, Volume = record.volume, Pitch = record.pitch, Loop = record.loop, RollOff = record.mode, FadeOut = 0.08f });
        }
    }

    static int SoundId(string name) => soundNames.IndexOf(name);
    static int MusicId(string name) => musicNames.IndexOf(name);
    /// <summary>
    /// IndexOf gives -1 for an unknown name; the range check turns that into null, and callers then
    /// do nothing.
    /// </summary>
    AudioSource? Sound(int id) => id >= 0 && id < soundSrcs.Length ? soundSrcs[id] : null;
    AudioSource? Music(int id) => id >= 0 && id < musicSrcs.Length ? musicSrcs[id] : null;

    // ---- sounds

    public void playSound(string soundName, float pitch = 1)
    {
        if (!soundOn) return;
        if (EditorValueCtl.showDebug_XAudioPlayer) GlobalInit.Log("XAudioPlayer:" + soundName);
        playSound(SoundId(soundName), pitch);
    }

    public void playSound(int soundId, float pitch)
    {
        if (!soundOn || Sound(soundId) is not { } source) return;
        // Only the latest five starts are remembered: after 0, 1, 2, 3, 4, playing 7 drops 0. A
        // sound started twice takes two places.
        if (lastPlayedSounds.Count == MaxLastSoundCount) lastPlayedSounds.RemoveAt(0);
        lastPlayedSounds.Add(soundId);
        if (source.IsPlaying)
        {
            // A loop that already runs is left to go on without a restart.
            if (source.Loop) return;
            source.Pitch = pitch;
            source.Stop();
        }
        source.Play();
    }

    public void playSound(AudioSource? sound, float volume)
    {
        if (!soundOn || sound == null) return;
        // A volume of 0 or less counts as 1: with soundVolume 0.5, passing 0.4 gives 0.2 and
        // passing 0 gives 0.5. This start is not noted in lastPlayedSounds.
        sound.Volume = LocalDB.soundVolume * (volume > 0 ? volume : 1);
        sound.Play();
    }

    public void stopSound(string soundName) => stopSound(SoundId(soundName));
    public void stopSound(int soundId) => Sound(soundId)?.Stop();
    public bool isSoundPlaying(string soundName) => isSoundPlaying(SoundId(soundName));
    public bool isSoundPlaying(int soundId) => Sound(soundId) is { IsPlaying: true };
    public float getSoundSourceLength(string soundName) => getSoundSourceLength(SoundId(soundName));
    public float getSoundSourceLength(int soundId) => Sound(soundId)?.Clip?.Length ?? -1;

    public void stopLastSounds()
    {
        for (int i = lastPlayedSounds.Count - 1; i >= 0; i--) stopSound(lastPlayedSounds[i]);
        lastPlayedSounds.Clear();
    }

    public void stopLastestSound()
    {
        if (lastPlayedSounds.Count == 0) return;
        stopSound(lastPlayedSounds[^1]);
        // The entry goes even if its sound had already ended, so repeated calls step back one
        // start at a time.
        lastPlayedSounds.RemoveAt(lastPlayedSounds.Count - 1);
    }

    /// <summary>A source of its own for something that stands in the world.</summary>
    public AudioSource createSoundSource(Transform? parent, float minDistance, float volume, AudioClip soundClip, bool loop, bool playNow)
    {
        var source = new AudioSource { Clip = soundClip, Loop = loop, SpatialBlend = 1, MinDistance = minDistance, Volume = LocalDB.soundVolume * volume };
        var place = new SceneObject(soundClip.Name) { Components = [source] };
        if (parent != null) place.SetParent(parent.Object, false);
        else World.Current.Add(place);
        // Sources can be destroyed along with their objects; without this the list would keep them
        // and grow.
        createdSounds.RemoveAll(static s => s.IsDestroyed);
        createdSounds.Add(source);
        // With sound off the caller still gets the source, only not playing.
        if (playNow && soundOn) source.Play();
        return source;
    }

    // ---- the player's switches

    public void updateSoundState(bool turnOn)
    {
        // Switching on restarts nothing; sounds begin again with the next playSound.
        if (!turnOn) stopLastSounds();
    }

    public void updateMusicState(bool turnOn)
    {
        // LocalDB.musicOn must already be true here, because playMusic checks it and would
        // otherwise only note the id.
        if (turnOn) playMusic(curMusicId);
        else pauseMusic(curMusicId);
    }

    public void updateAudioState(bool turnOn)
    {
        if (!turnOn) stopLastSounds();
        updateMusicState(turnOn);
    }

    // ---- voices that go on while a character idles on a screen, until the screen is left

    public string lastChararcterScreenSoundName = "", lastMainScreenSoundName = "", lastDinnerScreenSoundName = "";

    /// <summary>
    /// These setters start nothing; they keep the name for the matching Stop method.
    /// </summary>
    public void SetCharacterScreenAnimationSound(string name) => lastChararcterScreenSoundName = name;
    public void SetMainScreenAnimationSound(string name) => lastMainScreenSoundName = name;
    public void SetDinnerScreenAnimationSound(string name) => lastDinnerScreenSoundName = name;
    public void StopCharacterScreenAnimationSound() => stopSound(lastChararcterScreenSoundName);
    public void StopMainScreenAnimationSound() => stopSound(lastMainScreenSoundName);
    public void StopDinnerScreenAnimationSound() => stopSound(lastDinnerScreenSoundName);
}
