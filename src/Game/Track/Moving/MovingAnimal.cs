/*
 * Keeps an animal standing at its child's original offset until the runner is close enough, then
 * hands the movement to MovingO. The first moving frame also starts the run clip and the sound.
 */
namespace LarderLane;

/// <summary>An animal that waits on the track until the runner is near, and then runs towards him.</summary>
public sealed class MovingAnimal : MovingO
{
    public ClipPlayer? anim;
    public string runClip = "";
    float originLPosZForChild;
    bool moveFirstUpdate;

    public override float Distance => curTrans.Position.Z - RunnerZ;

    protected override void Awake()
    {
        base.Awake();
        originLPosZForChild = child?.LocalPosition.Z ?? 0;
    }

    public override void OnActivate()
    {
        base.OnActivate();
        // The base has just placed the body by distance, so this must come after it to put the
        // animal back at its waiting place.
        PlaceBody(new(0, 0, originLPosZForChild));
        moveFirstUpdate = true;
    }

    public override void OnDeactivate()
    {
        base.OnDeactivate();
        anim?.Stop();
        PlaceBody(new(0, 0, originLPosZForChild));
    }

    protected override void Update()
    {
        // With an offset of 100 and a speed of 2 the animal waits until the distance is 50. The
        // base then places it at 50 * 2 = 100, so it sets off without a jump.
        if (Distance * Speed > originLPosZForChild) return;
        if (moveFirstUpdate)
        {
            anim?.Play(runClip);
            if (LocalDB.soundOn) child?.Object.Get<AudioSource>()?.Play();
        }
        moveFirstUpdate = false;
        base.Update();
    }
}
