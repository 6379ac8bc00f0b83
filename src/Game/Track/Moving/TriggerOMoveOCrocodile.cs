namespace LarderLane;

/// <summary>A crocodile that lies beside the way and glides into it as the runner comes.</summary>
public sealed class TriggerOMoveOCrocodile : TriggerO
{
    const float Fade = 0.1f;

    public string transitionClip = "", triggerClip = "";
    Transform? child;
    float originLPosZForChild, delayTime, time, rate;
    bool moveFirstUpdate;

    static float RunnerZ => Character.Instance.Transform.Position.Z;

    protected override void Awake()
    {
        if (Object.Children is [var first, ..]) child = first.Transform;
        originLPosZForChild = child?.LocalPosition.Z ?? 0;
        base.Awake();
    }

    public override void OnActivate()
    {
        base.OnActivate();
        Enabled = false;
        if (child != null) child.LocalPosition = new(0, 0, originLPosZForChild);
    }

    public override void OnDeactivate()
    {
        base.OnDeactivate();
        Enabled = false;
    }

    public override void TriggerOnEnter(Collider collider)
    {
        if (!Character.IsBody(collider)) return;
        if (transitionClip.Length > 0)
        {
            anim?.CrossFade(transitionClip, Fade);
            anim?.CrossFadeQueued(triggerClip, Fade);
            delayTime = anim?.GetClip(transitionClip)?.Length ?? 0;
        }
        else
        {
            anim?.CrossFade(triggerClip, Fade);
            delayTime = 0;
        }
        time = 0;
        moveFirstUpdate = Enabled = true;
    }

    protected override void Update()
    {
        if (time < delayTime)
        {
            time += Time.Delta;
            return;
        }
        float ahead = Transform.Position.Z - RunnerZ;
        if (moveFirstUpdate)
        {
            moveFirstUpdate = false;
            if (ahead <= 0)
            {
                GlobalInit.LogError("Character has already exceeded this Object.");
                Enabled = false;
                return;
            }
            rate = originLPosZForChild / ahead;
        }
        if (child != null) child.LocalPosition = new(0, 0, ahead * rate);
    }
}
