/*
 * Plays a clip while the walker is brought to this place in a time taken from the clip or set by
 * hand. OnStart works out the time and the speed, OnUpdate turns and moves him until the time is
 * up, and OnEnd puts him exactly on the place. For some chosen characters the clip's name also
 * decides which props show and which sound starts.
 */
namespace LarderLane;

/// <summary>Covers the way to this place while a clip plays. The runner's own clips bring their props and their first words along.</summary>
public sealed class MoveAnimation : Point
{
    /// <summary>He never walks past the place; the end of the step puts him on it.</summary>
    const float NearlyThere = 0.99f;

    public Clip clip = null!;
    public float speed = 1;

    /// <summary>The clip itself moves the figure.</summary>
    public bool animationDrive;

    /// <summary>The frame up to which he moves, or with <see cref="front"/> from which on.</summary>
    public float frame;
    public bool front;
    public bool removeClipAtLast, rotate;
    public float moveSpeed, moveTime, time;
    public bool CustomTime;
    public float customTime;
    public bool needMove = true;

    static CharacterModel? Runner => CharacterRendering.Instance?.characterModel;
    static CharacterType Chosen => (CharacterType)PlayerInfo.Instance.currentCharacter;

    public override void OnInit(PointsManager walker)
    {
        walker.TargetAnim?.AddClip(clip);
        // Otherwise SetPointStart would put him on the place before OnStart, and no distance would
        // be left to cover.
        move = true;
    }

    public override void OnStart(PointsManager walker)
    {
        var player = walker.TargetAnim;
        // SetSpeed and Play pass over a name the player does not have, so the clip must be in
        // first; one that is there already is not added twice.
        player?.AddClip(clip);
        player?.SetSpeed(clip.Name, speed);
        Accompany(walker);
        player?.Play(clip.Name);

        if (CustomTime) time = moveTime = customTime;
        else
        {
            // Turns frames into seconds and needs a speed above zero. Frame 15 at 30 frames a
            // second and speed 1 gives 0.5; with a clip of 2 seconds moveTime is 0.5, or 1.5 with
            // front.
            float until = frame / clip.FrameRate / speed;
            time = clip.Length / speed;
            moveTime = front ? time - until : until;
        }
        // without a time for it there is no way either: OnEnd puts him in his place
        moveSpeed = moveTime > 0 ? walker.GetDistanceToTarget() / moveTime : 0;
    }

    void Accompany(PointsManager walker)
    {
        // Goes by the player's chosen character, not by the figure this walker carries.
        switch (Chosen)
        {
            case CharacterType.Quillo:
                bool eats = clip.Name == "intro_eat", snacks = clip.Name == "Show_Idle4";
                if (eats)
                {
                    needMove = false;
                    PlayQuilloStartSound();
                }
                // The dish is shown for intro_eat, hidden for Show_Idle4 and left alone by other
                // clips, whereas the food is set each time.
                if (eats || snacks) Runner?.Quillo_Dish?.SetActive(eats);
                Runner?.Quillo_Food?.SetActive(snacks);
                Runner?.Quillo_spacemanother?.SetActive(false);
                break;
            case CharacterType.Bexel:
                if (clip.Name == "Show_Idle1") PlayBexelStartSound();
                break;
            case CharacterType.Tamsy:
                if (clip.Name == "Tamsy_Intro_run")
                {
                    needMove = false;
                    PlayTamsyStartSound();
                }
                if (walker.Object.Name == "player") walker.TargetAnim?.PlayTamsyMirror(clip.Name);
                break;
        }
    }

    static void PlayQuilloStartSound() => XAudioPlayer.Instance.playSound("sfx_IntroQ_StartRun", 1);
    static void PlayBexelStartSound() => XAudioPlayer.Instance.playSound("sfx_IntroB_StartRun", 1);
    static void PlayTamsyStartSound() => XAudioPlayer.Instance.playSound("sfx_IntroT_StartRun", 1);

    public override bool OnUpdate(PointsManager walker)
    {
        if (IsOver(ref time))
        {
            // Must come before the next step starts, or it could hide props that step has just
            // brought out.
            ClearTable();
            walker.GoToNextPoint();
            return true;
        }
        if (animationDrive) return false;
        walker.RotatoToPoint();
        // With 0.5 left and a stride of 0.6 he moves 0.495, so the target stays ahead of him.
        if (needMove) walker.Move(MathF.Min(moveSpeed * Time.FixedDelta, walker.WayToTarget * NearlyThere));
        return true;
    }

    public override void OnEnd(PointsManager walker)
    {
        walker.SetTransformTo(Transform);
        // BreakLoop can end the step before its time is up, so the props are put away here too.
        ClearTable();
    }

    void ClearTable()
    {
        if (Chosen != CharacterType.Quillo || clip.Name is not ("intro_eat" or "Show_Idle4")) return;
        Runner?.Quillo_Dish?.SetActive(false);
        Runner?.Quillo_Food?.SetActive(false);
    }

    public override void OnImility(PointsManager walker) => walker.SetTransformTo(Transform);

    public override void OnWholeEnd(PointsManager walker)
    {
        if (removeClipAtLast) walker.TargetAnim?.RemoveClip(clip);
    }
}
