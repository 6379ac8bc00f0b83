/*
 * Shows one text at a time on its own object, which is active only while a message runs.
 * ShowMessage restarts the routine that waits, folds the line, rests, switches the object off and
 * then asks UISliderInController for the next text.
 */
namespace LarderLane;

/// <summary>A line of text that is shown for two seconds and then folds away.</summary>
public sealed class UIMessageHelper : Component
{
    const int BigSize = 50, UsualSize = 40;
    const float SecondsShown = 2, SecondsToShrink = 0.2f, SecondsOfRest = 0.5f;

    public Color shownColor = Color.White;

    Text? _label;
    /// <summary>
    /// Set when a visible text was switched off for good; only the next message clears it.
    /// </summary>
    bool _wasPermanentlyHidden;
    Routine? fadeOutCoroutine;
    /// <summary>
    /// The full size, kept because folding overwrites the object's own scale.
    /// </summary>
    Vector3 _scale = Vector3.One;

    protected override void Awake()
    {
        _label = Get<Text>();
        if (_label != null) _label.Alpha = 0;
        _scale = Object.LocalScale;
        Object.Active = false;
    }

    public void ShowMessage(string text, bool bigText)
    {
        _wasPermanentlyHidden = false;
        Object.Active = true;
        if (_label == null) return;
        _label.Enabled = true;
        _label.Value = text;
        _label.Color = shownColor;
        _label.Style = _label.Style with { Size = bigText ? BigSize : UsualSize };
        // An older fold must end before the scale is restored, or it would go on shrinking the new
        // text.
        fadeOutCoroutine?.Stop();
        Object.LocalScale = _scale;
        fadeOutCoroutine = StartRoutine(FadeOut(_label));
    }

    IEnumerator FadeOut(Text label)
    {
        yield return Wait.Seconds(SecondsShown);
        for (float time = 0; time < SecondsToShrink; time += Time.Delta)
        {
            // Only the height shrinks: after 0.1 of the 0.2 seconds it is at half.
            Object.LocalScale = Maths.Lerp(_scale, new(_scale.X, 0, 0), time / SecondsToShrink);
            yield return null;
        }
        Object.LocalScale = new(_scale.X, 0, 0);
        yield return Wait.Seconds(SecondsOfRest);
        label.Value = "";
        Object.LocalScale = _scale;
        // the next message may come at once, and needs this object
        Object.Active = false;
        UISliderInController.Instance?.ReadyForNextMessage();
    }

    public void DisableShowLabel()
    {
        if (_label == null) return;
        _wasPermanentlyHidden = _label.Value.Length > 0;
        _label.Enabled = false;
    }

    public void SetTemporaryHidden(bool hidden)
    {
        // Hiding works at any time, but showing again is refused after DisableShowLabel hid a
        // text.
        if (_label != null && (hidden || !_wasPermanentlyHidden)) _label.Enabled = !hidden;
    }
}
