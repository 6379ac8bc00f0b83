namespace LarderLane;

/// <summary>
/// A scene that plays by itself. Its actor follows his way to the last keys and then runs on, faster and faster until he has the run's
/// speed; meanwhile the cameras take turns.
/// </summary>
public sealed class TimeLinePlayer : Component
{
    const float SecondsToGetThere = 0.25f, SecondsToSlowDown = 0.3f, Moment = 0.05f;

    /// <summary>When the actor has his way behind him, and when the scene ends.</summary>
    public float runsFrom, length;

    public string clip = "", runClip = "Run1";

    /// <summary>The model with the clip; beside it stands the way that belongs to it.</summary>
    public string rides = "";
    public SceneObject actor = null!;
    public ClipPlayer figure = null!;

    /// <summary>When each camera takes over, and how long that takes.</summary>
    public (float At, float Blend, VirtualCamera Camera)[] shots = [];
    public PlayableUpRoofStartAssets cue = new();

    PlayableUpRoofStartEvent? _event;
    Curve _ahead = Curve.Constant(0), _up = Curve.Constant(0);
    Vector3 _start, _lead;
    float _time;
    bool _runs;

    public bool IsPlaying => _event != null;

    /// <summary>The runner himself has the clip already.</summary>
    public void Learn(ClipPlayer runner)
    {
        if (figure.HasClip(clip) || runner.GetClip(clip) is not { } act) return;
        figure.AddClip(act);
        var way = Json.Parse(Resources.Load<string>(rides))!["clips"]![clip]!["path"]!.AsArray();
        _ahead = Curve.Straight([.. way.Select(static key => ((float)key![0]!, (float)key[1]!))]);
        _up = Curve.Straight([.. way.Select(static key => ((float)key![0]!, (float)key[2]!))]);
    }

    /// <param name="start">Where the way begins.</param>
    /// <param name="from">Where the actor is now; he gets onto his way little by little.</param>
    public void Play(Vector3 start, Vector3 from)
    {
        (_start, _time, _runs) = (start, 0, false);
        _lead = from - start - new Vector3(0, _up.Evaluate(0), 0);
        Place();
        figure.Play(runClip);
        figure.CrossFade(clip, 0.1f);
        _event = cue.CreatePlayable();
        _event.OnGraphStart();
    }

    public void Stop()
    {
        if (_event is not { } playing) return;
        _event = null;
        playing.OnGraphStop();
    }

    protected override void Update()
    {
        if (!IsPlaying) return;
        _time += Time.Delta;
        Place();
        if (!_runs && _time >= runsFrom)
        {
            _runs = true;
            figure.CrossFade(runClip, 0.2f);
        }
        if (_time >= length) Stop();
    }

    void Place()
    {
        float since = MathF.Max(0, _time - runsFrom), way = _ahead.Evaluate(MathF.Min(_time, runsFrom));
        if (since > 0)
        {
            float speed = (_ahead.Evaluate(runsFrom) - _ahead.Evaluate(runsFrom - Moment)) / Moment;
            way += speed * since + (Game.Instance.currentSpeed - speed) * since * since / (2 * (length - runsFrom));
        }
        else if (_time < SecondsToSlowDown)
        {
            float rest = 1 - _time / SecondsToSlowDown;             // he comes running, and the way begins at rest
            way += Game.Instance.currentSpeed * _time * rest * rest;
        }
        actor.Position = _start + new Vector3(0, _up.Evaluate(_time), way) + _lead * (1 - Maths.SmoothStep(0, 1, _time / SecondsToGetThere));
    }

    /// <summary>The picture of this moment.</summary>
    public void Show(Camera lens)
    {
        var view = new CameraState(lens);
        foreach (var (at, blend, camera) in shots)
            if (at <= _time) view = camera.From(view, blend == 0 ? 1 : Maths.SmoothStep(0, 1, (_time - at) / blend));
        view.ApplyToCamera(lens);
    }
}
