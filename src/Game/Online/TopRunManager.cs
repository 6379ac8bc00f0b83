namespace LarderLane;

/// <summary>
/// What is left of an older ranking: the id by which the statistics know this installation. The ranking itself has no screen any more, so
/// nothing asks its server.
/// </summary>
static class TopRunManager
{
    /// <summary>Stands for an id that nobody has made yet.</summary>
    public const string NoId = "vqm";

    static readonly Stored<string> deviceUid = new("DeviceUid");

    public static string GetDeviceUid()
    {
        if (!deviceUid.Exists) deviceUid.Value = NoId;
        return deviceUid;
    }

    public static void UpdateDeviceUid(string uid) => deviceUid.Value = uid;
}
