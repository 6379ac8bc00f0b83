/*
 * Drives a guest through the steps kept in curDine_Step: idle, following a dish, chewing. The
 * public step methods choose clip, sound and step; Update then tracks the dish, lays eye and mouth
 * clips over the body's clip and returns to waiting when a clip is over. Gaze and mouth are
 * derived from dishPlace and inter, which must be kept current from outside. IsInMouthArear is
 * only cleared here, so whoever moves the dish has to set it.
 */
namespace LarderLane;

/// <summary>
/// A guest at the table. He waits in his own ways, looks forward to a dish or doesn't, follows it with his eyes, opens his mouth the
/// nearer it comes, and shows all over how it tastes.
/// </summary>
public sealed class CharEatingCtl : Component
{
    const string Wait = "Dine_Wait", WillEat = "Dine_WillEat", Ordering = "Dine_Order", Eating = "Dine_Eating",
        Look = "Dine_Look", Mouth = "Dine_Mouth";
    /// <summary>
    /// The first three are values of curDine_Step. The last two are numbers of waiting clips, so
    /// Watchful plays Dine_Wait3; 0 to 2 are the waits picked at random.
    /// </summary>
    const int Idle = 0, Following = 1, Chewing = 2, Watchful = 3, Calm = 4;
    const float Change = 0.15f;

    /// <summary>What is hot burns a moment later.</summary>
    const float SecondsToScream = 0.95f;

    /// <summary>From here on the mouth begins to open, in canvas units.</summary>
    const float Appetite = 420;

    public CharacterType who;
    public ClipPlayer ani = null!;
    public int curDine_Step;
    public Transform? interTrans;

    /// <summary>The mouth in the picture, and the dish in the air; both in canvas units from the lower left corner.</summary>
    public Vector2 inter = new(400, 900), dishPlace;
    /// <summary>
    /// playwait is true once the present wait has had its sound, which keeps Update from starting
    /// it again in every frame.
    /// </summary>
    public bool IsInMouthArear, playwait;
    public CustomizeControl Skins = null!;

    /// <summary>What flies about when he eats, what he loves makes, and what burns him.</summary>
    public InterfaceParticles? eatingEffect, loveEffect, heatEffect;

    /// <summary>The light of a happy moment.</summary>
    public ParticleSystem? glory;

    public AudioClip? wait1, wait2, wait3, ordergood, orderBad, eatNormal, eatGood, eatVeryGood, eatSour, eatHot, eatBad, eatVeryBad, eatChewGood,
        eatChewBad;

    // ---- what the clips go by

    public int WaitType, OrderType, EatType;
    public float LookAngle, OpenMouthSize, FoodDis;
    public bool IsInMouthArea;

    string _state = Wait;
    ClipState? _playing;
    float _gape, _attention;

    protected override void OnEnable()
    {
        playwait = false;
        curDine_Step = Idle;
        WaitType = Rng.Looks.Range(0, 3);
        _gape = _attention = 0;
        Play(Wait, WaitType);
    }

    // ---- steps

    /// <summary>The cover is off, and he sees what there is.</summary>
    public void PlayerNextStep(bool isOrder, OrderStatusType order) => orgPlayNextStep(isOrder, order, EatStatusType.None, false, false);

    /// <summary>The dish is in the air.</summary>
    public void PlayerNextStep(EatStatusType taste) => orgPlayNextStep(false, default, taste, false, true);

    public void PlayerEatingEnd() => orgPlayNextStep(false, default, EatStatusType.None, true, false);

    /// <summary>
    /// An order goes before the start of a meal, and that before its end; without any of the three
    /// the guest keeps his clip and step.
    /// </summary>
    public void orgPlayNextStep(bool isOrder, OrderStatusType order, EatStatusType taste, bool isEat, bool startEating)
    {
        // The taste is stored while the dish is still in the air. PlayerEatingEnd passes None,
        // which leaves it untouched, so the chewing clip, sound and effects go by the stored one.
        if (!isOrder && taste != EatStatusType.None) ChangeEatStatusType(taste);
        if (isOrder)
        {
            ChangeOrderStatusType(order);
            Play(Ordering, OrderType);
            PlayOrderSound();
            SetCurDineStep(Idle);
        }
        else if (startEating)
        {
            StopAllWaitSource();
            Play(Wait, Watchful);
            SetCurDineStep(Following);
        }
        else if (isEat)
        {
            Play(Eating, EatType);
            PlayEatSound();
            ShowTaste();
            SetCurDineStep(Chewing);
        }
        else return;
        // Replaces the random wait that SetCurDineStep may just have picked. Calm has no sound, so
        // a guest who follows a dish stays silent.
        WaitType = Calm;
    }

    /// <summary>The dish went back to its plate.</summary>
    public void PlayReset()
    {
        playwait = false;
        // Has to come before Play, because going idle picks the WaitType that is played.
        SetCurDineStep(Idle);
        Play(Wait, WaitType);
    }

    public void SetCurWaitType(int type) => WaitType = type;
    public void ChangeOrderStatusType(OrderStatusType order) => OrderType = (int)order;
    public void ChangeEatStatusType(EatStatusType taste) => EatType = (int)taste;

    public void SetCurDineStep(int step)
    {
        curDine_Step = step;
        if (step == Idle) WaitType = Rng.Looks.Range(0, 3);
        if (step != Following) IsInMouthArear = false;
    }

    // ---- clips

    void Play(string state, int kind)
    {
        _state = state;
        // WillEat is a single clip without a number; the others append theirs, as in Dine_Eating2.
        string clip = state == WillEat ? state : $"{state}{kind}";
        // Only a clip that has stopped is rewound. One that is still running keeps its place, so
        // asking for it again doesn't make it jump.
        if (ani[clip] is { } next && !next.Enabled) next.Time = 0;
        ani.CrossFade(clip, Change);
        _playing = ani[clip];
    }

    protected override void Update()
    {
        // Goes before LeadFace, which turns the eyes by the LookAngle that is measured here.
        if (curDine_Step == Following) Follow();
        LeadFace();
        if (_playing is not { } clip) return;
        bool isOver = !clip.Enabled || clip.NormalizedTime >= 1;
        if (_state == Wait)
        {
            if (isOver)
            {
                // While a dish is in the air he keeps watching. Otherwise about three times in ten
                // he gets one of the lively waits, else the calm one.
                WaitType = curDine_Step == Following ? Watchful : Rng.Looks.Range(0, 100) > 70 ? Rng.Looks.Range(0, 3) : Calm;
                playwait = false;
                StopAllWaitSource();
                // The same clip may be chosen again, and Play leaves an enabled one where it is;
                // without the rewind it would count as over in the next frame too.
                clip.Time = 0;
                Play(Wait, WaitType);
            }
            if (playwait) return;
            playwait = true;
            PlayWaitSound();
        }
        else
        {
            playwait = false;
            // WillEat is held at its end, since the mouth stays ready until Follow sees the dish
            // leave.
            if (isOver && _state != WillEat) Play(Wait, WaitType = Calm);
        }
    }

    void Follow()
    {
        var way = new Vector3(dishPlace - inter, 0);
        LookAngle = GetAngle_360(way, new(0, 100, 0));
        CheckDistance(way.LengthSquared(), LookAngle);
        bool isNear = _state == WillEat;
        // Changes the clip only when flag and state disagree, so the crossfade isn't started anew
        // in every frame.
        if (IsInMouthArear != isNear) Play(IsInMouthArear ? WillEat : Wait, Watchful);
    }

    /// <summary>Clockwise from above, as the viewer sees it.</summary>
    public static float GetAngle_360(Vector3 a, Vector3 b)
    {
        float lengths = a.Length() * b.Length();
        // The clamp keeps rounding errors out of Acos, which would give NaN beyond 1. With b
        // pointing up, a dish at the right gives 90, below 180, at the left 270 and straight above
        // 360, not 0.
        float angle = lengths == 0 ? 0 : MathF.Acos(Math.Clamp(Vector3.Dot(a, b) / lengths, -1, 1)) * Maths.Degrees;
        return Vector3.Cross(a, b).Z > 0 ? angle : 360 - angle;
    }

    public void CheckDistance(float squaredDistance, float angle)
    {
        const float near = 20000;
        IsInMouthArea = IsInMouthArear;
        // Compares squares and so needs no root. The share reaches 1 at about 141 units; 100 units
        // give 10000 / 20000 = 0.5, and the limit of 0.2 below lies at about 63 units.
        float distance = MathF.Min(squaredDistance / near, 1);
        if (who == CharacterType.Quillo) OpenMouthSize = 2;
        else if (distance <= 0.2f) OpenMouthSize = angle is > 180 or < 0 ? 1 : 0;
        else
        {
            // Farther away only a dish within 50 degrees of straight above gives 1, and the guest
            // doesn't count it as at his mouth.
            OpenMouthSize = angle is > 310 or < 50 ? 1 : 0;
            IsInMouthArea = false;
        }
        FoodDis = Maths.Lerp(FoodDis, distance, 0.5f);
    }

    /// <summary>Eyes and mouth have clips of their own, which lie over all others and are led by the place of the dish.</summary>
    void LeadFace()
    {
        bool follows = curDine_Step == Following;
        // The limit of 1 keeps a long frame from overshooting the target; a frame of 0.02 seconds
        // covers a fifth of what is left.
        float distance = Vector2.Distance(dishPlace, inter), haste = Math.Min(1, 10 * Time.Delta);
        _attention += ((follows ? Maths.Clamp01(distance / 160) : 0) - _attention) * haste;
        // The mouth is shut from 483 units on, open by 0.15 at 420 and fully open from 63 units
        // inwards.
        _gape += ((follows ? Maths.Clamp01(1.15f - distance / Appetite) : 0) - _gape) * haste;
        Lead(Look, _attention, LookAngle / 360);
        Lead(Mouth, follows ? 1 : 0, _gape);
    }

    void Lead(string clip, float weight, float place)
    {
        if (ani[clip] is not { } state) return;
        // Place, not playing time, sets where the clip stands. The cap stops it just short of its
        // end, which a LookAngle of 360 would otherwise reach.
        state.Enabled = weight > 0.01f;
        (state.Weight, state.NormalizedTime) = (weight, Math.Min(place, 0.999f));
    }

    void ShowTaste()
    {
        eatingEffect?.Play();
        switch ((EatStatusType)EatType)
        {
            case EatStatusType.TasteGood or EatStatusType.TasteVeryGood or EatStatusType.TasteChewGood:
                loveEffect?.Play();
                glory?.Play();
                break;
            case EatStatusType.TasteHot: StartRoutine(DelayInvoke.start(() => heatEffect?.Play(), SecondsToScream)); break;
        }
    }

    // ---- sounds

    public void PlayOrderSound() => PlaySound(OrderType == (int)OrderStatusType.OrderGood ? ordergood : orderBad);

    /// <summary>
    /// None yields null, which PlaySound ignores, so a sound begun earlier isn't stopped either.
    /// </summary>
    public void PlayEatSound() => PlaySound((EatStatusType)EatType switch
    {
        EatStatusType.TasteNormal => eatNormal,
        EatStatusType.TasteGood => eatGood,
        EatStatusType.TasteVeryGood => eatVeryGood,
        EatStatusType.TasteBad => eatBad,
        EatStatusType.TasteVeryBad => eatVeryBad,
        EatStatusType.TasteSour => eatSour,
        EatStatusType.TasteHot => eatHot,
        EatStatusType.TasteChewBad => eatChewBad,
        EatStatusType.TasteChewGood => eatChewGood,
        _ => null,
    });

    public void PlayWaitSound() => PlaySound(WaitType switch { 0 => wait1, 1 => wait2, 2 => wait3, _ => null });
    public void StopAllWaitSource() => XAudioPlayer.Instance.StopDinnerScreenAnimationSound();

    public void PlaySound(AudioClip? clip)
    {
        if (clip == null) return;
        var sounds = XAudioPlayer.Instance;
        sounds.StopDinnerScreenAnimationSound();
        // Heard only while the dinner screen is on top, but the name is registered in either case.
        if (UIScreenController.Instance?.TopScreenName == nameof(UITypeName.DinnerScreen)) sounds.playSound(clip.Name);
        sounds.SetDinnerScreenAnimationSound(clip.Name);
    }
}
