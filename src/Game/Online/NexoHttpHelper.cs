namespace LarderLane;

/// <summary>Carries reports to the statistics server. It knows nothing of accounts, so it goes on when their service is down.</summary>
public sealed class NexoHttpHelper : Component
{
    public static NexoHttpHelper? _Instance;
    public static NexoHttpHelper Instance => _Instance ??= World.Current.Find<NexoHttpHelper>() ?? Kept.Make<NexoHttpHelper>("HttpHelper");

    protected override void Awake()
    {
        _Instance ??= this;
        Object.KeepAcrossScenes();
    }

    public Routine MakeRequest(string url, Action<string>? callback, IReadOnlyCollection<KeyValuePair<string, string>> param) =>
        StartRoutine(VornHttpHelper.Instance.PostRequest(url, [.. param.Where(static field => field.Key != "")], callback, null));
}
