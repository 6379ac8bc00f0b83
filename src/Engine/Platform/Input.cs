using System.Numerics;

namespace LarderLane.Engine;

/// <summary>
/// Touches and keys as they stand in this frame. The window, a tour or a test feeds them between frames; what was pressed and
/// released at once still lasts one frame, so that no tap gets lost. Places are pixels of the picture from its lower left corner.
/// </summary>
public static class Input
{
    enum Act { Press, Move, Release, Cancel }

    sealed class State
    {
        public readonly List<Touch> Touches = [];
        public readonly List<(Act Act, int Id, Vector2 Position)> Due = [];
        public readonly HashSet<Key> Down = [], WentDown = [], WentUp = [], Repeated = [];
        public readonly List<(Key Key, bool Down, bool Repeat)> DueKeys = [];
        public readonly System.Text.StringBuilder DueText = new();
        public string Text = "";
        public float Wheel, DueWheel;
        public Vector2 Pointer;
    }

    static readonly Scoped<State> state = new(() => new State());

    /// <summary>All touches of this frame, also those that ended in it. The mouse is touch 0 while its button is down.</summary>
    public static IReadOnlyList<Touch> Touches => state.Value.Touches;

    /// <summary>Where the mouse or the latest touch is, pressed or not.</summary>
    public static Vector2 PointerPosition => state.Value.Pointer;

    /// <summary>Notches of the wheel in this frame, away from the person is positive.</summary>
    public static float Wheel => state.Value.Wheel;

    /// <summary>The characters typed since the previous frame.</summary>
    public static string Text => state.Value.Text;

    public static bool IsDown(Key key) => state.Value.Down.Contains(key);
    public static bool WentDown(Key key) => state.Value.WentDown.Contains(key);
    public static bool WentUp(Key key) => state.Value.WentUp.Contains(key);

    /// <summary>Went down, or repeats while it is held: for editing text.</summary>
    public static bool Typed(Key key) => WentDown(key) || state.Value.Repeated.Contains(key);

    /// <summary>The key that makes shortcuts of letters: Control, on a Mac Command.</summary>
    public static bool IsCommand(Key key) =>
        OperatingSystem.IsMacOS() ? key is Key.LeftSuper or Key.RightSuper : key is Key.LeftControl or Key.RightControl;

    public static bool Shortcut(Key letter) => WentDown(letter) && state.Value.Down.Any(IsCommand);

    // ---- the feeding side

    public static void Press(Vector2 position, int id = 0) => state.Value.Due.Add((Act.Press, id, position));
    public static void Move(Vector2 position, int id = 0) => state.Value.Due.Add((Act.Move, id, position));
    public static void Release(Vector2 position, int id = 0) => state.Value.Due.Add((Act.Release, id, position));

    /// <summary>Ends a touch without its effect, as when the window loses focus.</summary>
    public static void Cancel(int id = 0) => state.Value.Due.Add((Act.Cancel, id, default));

    public static void KeyDown(Key key, bool repeat = false) => state.Value.DueKeys.Add((key, true, repeat));
    public static void KeyUp(Key key) => state.Value.DueKeys.Add((key, false, false));

    public static void KeyPress(Key key)
    {
        KeyDown(key);
        KeyUp(key);
    }

    public static void Type(string text) => state.Value.DueText.Append(text);
    public static void Scroll(float notches) => state.Value.DueWheel += notches;

    internal static void Step()
    {
        var now = state.Value;
        StepTouches(now);
        StepKeys(now);
        (now.Wheel, now.DueWheel) = (now.DueWheel, 0);
        now.Text = now.DueText.Length == 0 ? "" : now.DueText.ToString();
        now.DueText.Clear();
    }

    static void StepTouches(State now)
    {
        var touches = now.Touches;
        touches.RemoveAll(static t => !t.IsDown);
        for (int i = 0; i < touches.Count; i++) touches[i] = touches[i] with { Phase = TouchPhase.Stationary, Delta = default };

        int kept = 0;
        for (int i = 0; i < now.Due.Count; i++)
            if (!Apply(now, now.Due[i])) now.Due[kept++] = now.Due[i];
        now.Due.RemoveRange(kept, now.Due.Count - kept);
    }

    /// <summary>False when the act has to wait for the next frame, because this one already shows the touch begin or end.</summary>
    static bool Apply(State now, (Act Act, int Id, Vector2 Position) due)
    {
        int at = now.Touches.FindIndex(t => t.Id == due.Id);
        if (due.Act == Act.Press)
        {
            if (at >= 0) return now.Touches[at].IsDown && now.Touches[at].Phase != TouchPhase.Began;
            now.Pointer = due.Position;
            now.Touches.Add(new(due.Id, TouchPhase.Began, due.Position, default));
            return true;
        }
        if (at < 0 || !now.Touches[at].IsDown)
        {
            if (due.Act == Act.Move) now.Pointer = due.Position;
            return true;
        }
        var touch = now.Touches[at];
        if (touch.Phase == TouchPhase.Began) return false;
        var position = due.Act == Act.Cancel ? touch.Position : due.Position;
        var delta = touch.Delta + position - touch.Position;
        var phase = due.Act switch
        {
            Act.Release => TouchPhase.Ended,
            Act.Cancel => TouchPhase.Cancelled,
            _ => delta == Vector2.Zero ? TouchPhase.Stationary : TouchPhase.Moved,
        };
        now.Touches[at] = new(due.Id, phase, position, delta);
        now.Pointer = position;
        return true;
    }

    static void StepKeys(State now)
    {
        now.WentDown.Clear();
        now.WentUp.Clear();
        now.Repeated.Clear();
        int kept = 0;
        for (int i = 0; i < now.DueKeys.Count; i++)
        {
            var (key, down, repeat) = now.DueKeys[i];
            if (repeat) now.Repeated.Add(key);
            else if (down && now.WentUp.Contains(key) || !down && now.WentDown.Contains(key)) now.DueKeys[kept++] = now.DueKeys[i];
            else if (down) { if (now.Down.Add(key)) now.WentDown.Add(key); }
            else if (now.Down.Remove(key)) now.WentUp.Add(key);
        }
        now.DueKeys.RemoveRange(kept, now.DueKeys.Count - kept);
    }
}
