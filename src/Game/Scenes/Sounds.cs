namespace LarderLane;

/// <summary>How loud each sound is. The files are equally loud, so one volume for each group of them does.</summary>
static class Sounds
{
    const float MusicVolume = 0.6f, CoinVolume = 0.3f, StepVolume = 0.25f, MoveVolume = 0.4f, TickVolume = 0.3f, LoopVolume = 0.35f, AirVolume = 0.5f,
        VoiceVolume = 0.9f, ShoutVolume = 0.55f, EffectVolume = 0.7f;
    const float Near = 60, Reach = 320;

    /// <summary>Stands first in its list: it is heard when somebody asks for a sound that does not exist.</summary>
    const string SoundForUnknownNames = "Sounds/step_soft_1";

    /// <summary>The shouts of quick moves come many times a run, and who waits in a menu hums or yawns every few seconds.</summary>
    static readonly string[] shouts = ["_move", "_jump", "_slide", "ChangeTrack", "_idle1", "_giggle", "_yawn", "_sad", "_wait1", "_wait2", "_wait3"];

    /// <summary>Interface sounds whose names don't say so.</summary>
    static readonly string[] forScreens = ["box_into", "chest_show", "chest_open"];

    static readonly string[] loops = ["wall_run", "boulder_roll", "shark_swim", "falling_wind", "mine_loop", "jetpack_fly"];

    static float VolumeOf(string name) => name switch
    {
        "Zintra_Hr_coin" => CoinVolume,
        "sfx_ui_peg" or "score_tick" or "power_ending" or "tram_bell" => TickVolume,
        "Zintra_Hr_run_dodge" or "jump_hop" or "roll_tuck" => MoveVolume,
        "jetpack_fly" or "shark_swim" or "falling_wind" => AirVolume,                 // steady noise hides behind a tune
        _ when loops.Contains(name) => LoopVolume,
        _ when name.StartsWith("step_", StringComparison.Ordinal) => StepVolume,
        _ when name.StartsWith("sfx_Char", StringComparison.Ordinal) => shouts.Any(name.Contains) ? ShoutVolume : VoiceVolume,
        _ => EffectVolume,
    };

    /// <summary>A sound that comes from its place: as loud as any beside the runner, silent far ahead.</summary>
    public static AudioSource Placed(string name, bool loop = false, float reach = Reach) =>
        Place(new AudioSource { Clip = Resources.Load<AudioClip>("Sounds/" + name), Loop = loop }, reach);

    public static AudioSource Place(AudioSource source, float reach = Reach)
    {
        (source.SpatialBlend, source.RollOff, source.MinDistance, source.MaxDistance, source.FadeOut) = (1, RollOff.Linear, Near, reach, 0.25f);
        source.StopsWithTime = true;
        return source;
    }

    public static SceneObject MakeForRuns() => new("AudioPlayer")
    {
        Components =
        [
            new AudioPlayer
            {
                currentMusicMaxVolume = MusicVolume,
                sounds = [.. Resources.In("Sounds").OrderBy(static path => path != SoundForUnknownNames)
                    .SelectMany(static path => path.EndsWith("stone_fall", StringComparison.Ordinal) ? [path, path, path] : new[] { path })
                    .Select(RunSound)],
                musics = [.. Resources.In("Music")
                    .Select(static path =>
                        new AudioPlayer.AudioClipInfo
                        {
                            Clip = Resources.Load<AudioClip>(path), loop = true, minPitch = 1, maxPitch = 1, minVolume = MusicVolume,
                            maxVolume = MusicVolume
                        })],
            },
        ],
    };

    static AudioPlayer.AudioClipInfo RunSound(string path)
    {
        string name = path["Sounds/".Length..];
        return new()
        {
            Clip = Resources.Load<AudioClip>(path), loop = loops.Contains(name), minPitch = 1, maxPitch = 1, minVolume = VolumeOf(name),
            maxVolume = VolumeOf(name)
        };
    }

    /// <summary>The sounds of buttons and counters, and the voices of the menu. They are there from the first screen on.</summary>
    public static SceneObject MakeForScreens() => new("XAudioPlayer")
    {
        Components =
        [
            new XAudioPlayer
            {
                sounds = [.. Resources.In("Sounds")
                    .Where(static path => path.StartsWith("Sounds/sfx_", StringComparison.Ordinal) || forScreens.Contains(path["Sounds/".Length..]))
                    .Select(static path =>
                {
                    string name = path["Sounds/".Length..];
                    return new XAudioPlayer.AudioSet { clip = Resources.Load<AudioClip>(path), loop = loops.Contains(name), volume = VolumeOf(name) };
                })],
                musics = [.. Resources.In("Music")
                    .Select(static path => new XAudioPlayer.AudioSet { clip = Resources.Load<AudioClip>(path), loop = true, volume = MusicVolume })],
            },
        ],
    };
}
