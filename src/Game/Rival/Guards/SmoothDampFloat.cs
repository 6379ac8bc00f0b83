/*
 * Moves value towards target a little on each Update, keeping valueSpeed between calls so that the
 * motion stays smooth.
 */
namespace LarderLane;

/// <summary>A number that follows another one softly.</summary>
public sealed class SmoothDampFloat(float value, float smoothTime)
{
    float target = value, value = value, valueSpeed, smoothTime = smoothTime;

    public float Value { get => value; set => this.value = value; }
    public float Target { get => target; set => target = value; }
    public float SmoothTime { get => smoothTime; set => smoothTime = value; }

    public void Update()
    {
        float next = Maths.SmoothDamp(value, target, ref valueSpeed, smoothTime, Time.Delta);
        // A NaN would feed into the steps that follow, so the last good value stays.
        if (!float.IsNaN(next)) value = next;
    }
}
