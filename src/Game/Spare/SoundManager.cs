/*
 * Keeps a list of places for single sounds and one current loop. Awake fills the list and collects
 * the loops from the children. SetLoopState only chooses a loop, and BackgroundSoundChange starts
 * or stops it. PlayAudioClip finds a place, loads the clip and runs the place's routine, which may
 * end by calling removeSound.
 */
namespace LarderLane;

/// <summary>An older set of loops and single sounds, for scenes that bring one along.</summary>
public sealed class SoundManager : Component
{
    public static SoundManager? Instance { get; private set; }

    public int initialCapacity = 5, maxCapacity = 50;
    public List<SoundInfo> soundList = [];
    public FlybackLoop? flyback;
    public MagnetLoop? magnet;
    public ReviveLoop? revive;
    public UnlockSound? unlock;
    public StartSound? start;
    public TopMenuLoop? topmenu;
    public IngameLoop? ingame;
    public ChestOpenSound? chestOpen;
    public ChestShowSound? chestShow;
    public SoundLoop? currentSound;

    protected override void Awake()
    {
        // A second manager beside a living one removes itself before it fills its list; once the
        // first is destroyed, a later one may take over.
        if (Instance is { IsDestroyed: false })
        {
            Destroy();
            return;
        }
        Instance = this;
        for (int i = 0; i < initialCapacity; i++) soundList.Add(new(this));
        flyback = GetInChildren<FlybackLoop>();
        magnet = GetInChildren<MagnetLoop>();
        revive = GetInChildren<ReviveLoop>();
        unlock = GetInChildren<UnlockSound>();
        start = GetInChildren<StartSound>();
        topmenu = GetInChildren<TopMenuLoop>();
        ingame = GetInChildren<IngameLoop>();
        chestOpen = GetInChildren<ChestOpenSound>();
        chestShow = GetInChildren<ChestShowSound>();
    }

    /// <summary>
    /// Neither stops the old loop nor starts the new one. Stop the old one beforehand, since
    /// afterwards BackgroundSoundChange reaches only the new one. A type not listed here leaves the
    /// choice as it was.
    /// </summary>
    public void SetLoopState(LoopType type) => currentSound = type switch
    {
        LoopType.flypack => flyback,
        LoopType.magnet => magnet,
        LoopType.revive => revive,
        LoopType.unlock => unlock,
        LoopType.start => start,
        LoopType.chestopen => chestOpen,
        LoopType.chestshow => chestShow,
        LoopType.ingame => ingame,
        LoopType.topmenu => topmenu,
        _ => currentSound,
    };

    public void BackgroundSoundChange(bool stop)
    {
        if (stop) currentSound?.Stop();
        else currentSound?.Play();
    }

    public void PlayAudioClip(AudioClipInfo record)
    {
        if (record.Clip != null)
            PlayAudioClip(record.Clip, record.Rollof, record.minVolume, record.maxVolume, record.minPitch, record.maxPitch, Object.Position);
    }

    /// <summary>Takes a free place, one that holds the clip already if there is any.</summary>
    public SoundInfo PlayAudioClip(AudioClip clip, RollOff rolloff, float minVolume, float maxVolume, float minPitch,
        float maxPitch, Vector3 position)
    {
        // Tries a free place that last held this clip, then an unused one, then the last free one.
        // If all are busy, the first place is taken over, so the list must not be empty.
        var place = soundList.Find(s => s.available && s.name == clip.Name) ?? soundList.Find(static s => s.available && s.name == SoundInfo.Empty)
            ?? soundList.FindLast(static s => s.available) ?? soundList[0];
        // Clips are told apart by name only, so two clips of one name count as the same and the
        // loaded one stays.
        if (place.name != clip.Name)
        {
            place.audioSource.Clip = clip;
            place.name = place.gameObject.Name = clip.Name;
        }
        StartRoutine(place.Play(rolloff, minVolume, maxVolume, minPitch, maxPitch, position));
        return place;
    }

    /// <summary>
    /// Destroys the place's object too, so the place must not be played again.
    /// </summary>
    public void removeSound(SoundInfo place)
    {
        soundList.Remove(place);
        place.gameObject.Destroy();
    }
}
