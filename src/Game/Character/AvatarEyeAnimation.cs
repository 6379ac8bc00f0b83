/*
 * Swaps the open-eye and closed-eye meshes of one renderer by the game clock. PlanBlink sets two
 * moments, the start and the end of the next blink. Update shuts the eyes between them, then opens
 * them and plans again.
 */
namespace LarderLane;

/// <summary>Lets a figure blink.</summary>
public sealed class AvatarEyeAnimation : Component
{
    const string Open = "eyes_open", Closed = "eyes_closed";

    public bool animating;

    /// <summary>The figure, which has a mesh for either state of its eyes.</summary>
    public SkinnedRenderer? closedEyes;
    public float blinkTime = 0.1f, blinkWaitTimeMax = 5.7f, blinkWaitTimeMin = 0.6f;
    public float waitForBlinkEndTime, blinkEndTime;

    bool _shut;

    public bool IsAnimating => animating;

    public void StartAnimatingEyes()
    {
        animating = true;
        PlanBlink();
    }

    public void StopAnimatingEyes()
    {
        animating = false;
        Shut(false);
    }

    public void ForceBlink()
    {
        waitForBlinkEndTime = Time.Now;
        blinkEndTime = Time.Now + blinkTime;
    }

    public void ChangeMat(Material material) => closedEyes?.SetMaterial(Closed, material);

    protected override void Update()
    {
        // This comes first, so ForceBlink shows nothing while animating is false.
        if (!animating) Shut(false);
        else if (closedEyes == null) return;
        else if (blinkWaitTimeMax < blinkWaitTimeMin)
            GlobalInit.Log("AvatarEyeAnimation: You need to make blinkWaitTimeMax larger then or equal blinkWaitTimeMin");
        else if (Time.Now < waitForBlinkEndTime) return;
        else if (Time.Now < blinkEndTime) Shut(true);
        else
        {
            Shut(false);
            PlanBlink();
        }
    }

    void PlanBlink()
    {
        waitForBlinkEndTime = Time.Now + Rng.Looks.Range(blinkWaitTimeMin, blinkWaitTimeMax);
        // With a wait of 2.0 drawn at time 10, the eyes shut at 12.0 and open at 12.1.
        blinkEndTime = waitForBlinkEndTime + blinkTime;
    }

    void Shut(bool shut)
    {
        // Update may call this each frame, since only a change reaches the renderer. As _shut
        // begins false, the meshes must begin with open eyes.
        if (_shut == shut) return;
        _shut = shut;
        closedEyes?.Show(Closed, shut);
        closedEyes?.Show(Open, !shut);
    }
}
