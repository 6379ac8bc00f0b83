/*
 * Starts, pauses and removes tunes by id, and sets volume and pitch on the sources that Awake
 * made. Names are first turned into ids, and an id without a source is ignored. curMusicId ties
 * the tune to the music switch: it is kept up to date while music is off, so that updateMusicState
 * can start the right tune later.
 */
namespace LarderLane;

// The interface's own tune, and the loudness of everything.
public sealed partial class XAudioPlayer
{
    /// <summary>The tune that plays, or would play if music were on; -1 for none.</summary>
    public int curMusicId = -1;

    public void playMusic(string musicName) => playMusic(MusicId(musicName));

    public void playMusic(int musicId)
    {
        if (!musicOn)
        {
            // The wish is only noted: if 2 is asked for while music is off, switching it on starts
            // 2. A negative id leaves the earlier choice alone.
            if (musicId >= 0) curMusicId = musicId;
            return;
        }
        // Returning before anything is stopped lets the present tune go on when the wanted one has
        // no source.
        if (Music(musicId) is not { } wanted) return;
        if (musicId != curMusicId) Music(curMusicId)?.Stop();
        curMusicId = musicId;
        if (!wanted.IsPlaying) wanted.Play();
    }

    public void pauseMusic() => pauseMusic(curMusicId);
    public void pauseMusic(string musicName) => pauseMusic(MusicId(musicName));
    public void pauseMusic(int musicId) => Music(musicId)?.Pause();
    public void resumeMusic() => playMusic(curMusicId);
    public void stopMusic(string musicName) => stopMusic(MusicId(musicName));
    public void stopMusic(int musicId) => Music(musicId)?.Stop();
    public int getCurMusicId() => curMusicId;
    public float getCurMusicVolume() => Music(curMusicId)?.Volume ?? -1;

    // ---- taking clips away

    public void destroySound(string soundName) => destroySound(SoundId(soundName));
    public void destroySound(int soundId) => Remove(soundSrcs, sounds, soundId);
    public void destroyMusic(string musicName) => destroyMusic(MusicId(musicName));

    public void destroyMusic(int musicId)
    {
        // This has to come before Remove, which empties the slot, so that Music would find nothing
        // to ask.
        if (Music(musicId) is { IsPlaying: true }) curMusicId = -1;
        Remove(musicSrcs, musics, musicId);
    }

    static void Remove(AudioSource?[] sources, List<AudioSet> records, int id)
    {
        if (id < 0 || id >= sources.Length || sources[id] is not { } source) return;
        source.Stop();
        // The slot is emptied, not taken out, because ids are positions; closing the gap would
        // shift the later ids against records and names.
        sources[id] = null;
        records[id].clip = null;
        source.Object.Destroy();
    }

    // ---- loudness and pitch

    public void setSoundVolume(float volume)
    {
        // The factor is applied to the record's volume, not the source's present one, so repeated
        // calls do not add up: a record of 0.8 with factor 0.5 gives 0.4 each time.
        for (int i = 0; i < soundSrcs.Length; i++) setSoundSourceVolume(i, sounds[i].volume * volume);
        foreach (var source in createdSounds) source.Volume = volume;
    }

    public void setMusicVolume(float volume)
    {
        for (int i = 0; i < musicSrcs.Length; i++) setMusicSourceVolume(i, musics[i].volume * volume);
    }

    public void setSoundSourceVolume(string soundName, float volume) => setSoundSourceVolume(SoundId(soundName), volume);
    public void setMusicSourceVolume(string musicName, float volume) => setMusicSourceVolume(MusicId(musicName), volume);

    public void setSoundSourceVolume(int soundId, float volume)
    {
        if (Sound(soundId) is { } source) source.Volume = volume;
    }

    public void setMusicSourceVolume(int musicId, float volume)
    {
        if (Music(musicId) is { } source) source.Volume = volume;
    }

    public void setSoundPitch(float pitch)
    {
        // As with volume, the record's pitch is the base, so calling twice with 2 does not give 4
        // times the pitch.
        for (int i = 0; i < soundSrcs.Length; i++) setSoundPitch(i, sounds[i].pitch * pitch);
        foreach (var source in createdSounds) source.Pitch = pitch;
    }

    public void setSoundPitch(string soundName, float pitch) => setSoundPitch(SoundId(soundName), pitch);

    public void setSoundPitch(int soundId, float pitch)
    {
        if (Sound(soundId) is { } source) source.Pitch = pitch;
    }
}
