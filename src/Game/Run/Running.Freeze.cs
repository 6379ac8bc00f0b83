/*
 * Stops the runner's animations in mid-movement and takes them up again. Pausing notes the enabled
 * states with their times, and the queued ones, in animatinData; resuming works from that list, so
 * it restores only what a pause has noted.
 */
namespace LarderLane;

/// <summary>Holds the runner in the middle of a movement, and lets him go on from there.</summary>
partial class Running
{
    const string QueuedEnding = "Queued Clone";
    const float SecondsToResume = 0.2f;

    readonly List<AnimationPlayingData> animatinData = [];

    public void OnPause(bool pause)
    {
        this.pause = pause;
        if (characterRendering.characterAnimation is not { } player) return;
        if (pause)
        {
            foreach (var state in player.States)
            {
                if (state.Enabled)
                {
                    animatinData.Add(new() { state = state, time = state.Time });
                    state.Enabled = false;
                }
                else if (state.Name.EndsWith(QueuedEnding)) animatinData.Add(new() { state = state, isQueued = true });
            }
            player.Sample();
            return;
        }
        foreach (var held in animatinData)
        {
            // A queued clip had not begun, so it has no time to restore and is queued again by its
            // clip's name.
            if (held.isQueued) player.CrossFadeQueued(held.state.Clip.Name, SecondsToResume);
            else
            {
                held.state.Time = held.time;
                held.state.Enabled = true;
            }
        }
        // Emptied, or the next resume would replay these states too.
        animatinData.Clear();
    }
}
