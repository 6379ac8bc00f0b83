using System.Globalization;

namespace LarderLane;

/// <summary>The main menu's button of the running collection campaign.</summary>
public sealed partial class ActiveBtnInMain : Component
{
    /// <summary>The campaign that runs: 0 deer, 1 diver, 2 vampire; -1 for none.</summary>
    public static int collectionId = -1;
    public static DateTime endActivityTime;

    public static bool IsOutActive => collectionId < 0 || endActivityTime <= Time.UtcDate;

    /// <summary>Appears while a campaign runs.</summary>
    public void CheckShow()
    {
        var campaign = LocalDB.isInActivityTime() ? LocalDB.CurrentActivities().First() : null;
        collectionId = int.TryParse(campaign?["cgid"]?.ToString(), out int kind) ? kind : -1;
        if (long.TryParse(campaign?["end_time"]?.ToString(), NumberStyles.Integer, CultureInfo.InvariantCulture, out long end))
            endActivityTime = DateTime.UnixEpoch.AddMilliseconds(end);
        Object.Show(!IsOutActive);          // [Later] its item, the time that is left, and whether something can be exchanged
    }
}
