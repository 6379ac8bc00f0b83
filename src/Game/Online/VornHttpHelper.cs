namespace LarderLane;

/// <summary>Carries requests to the account service and their answers back. An empty answer means that there was none.</summary>
public sealed class VornHttpHelper : Component
{
    public static VornHttpHelper? _Instance;
    public static VornHttpHelper Instance => _Instance ??= World.Current.Find<VornHttpHelper>() ?? Kept.Make<VornHttpHelper>("VornHttpHelper");

    protected override void Awake()
    {
        _Instance ??= this;
        Object.KeepAcrossScenes();
    }

    /// <summary>Without a service the answer comes at once, before this returns.</summary>
    public void MakeRequest(string address, Action<string>? answer, IReadOnlyCollection<KeyValuePair<string, string>>? fields = null,
        byte[]? file = null, bool ignorServeCrashed = false)
    {
        if (address != "" && !XGlobal.serverCrashed || ignorServeCrashed) StartRoutine(PostRequest(address, fields, answer, file));
        else answer?.Invoke("");
    }

    public IEnumerator PostRequest(string address, IReadOnlyCollection<KeyValuePair<string, string>>? fields, Action<string>? answer, byte[]? file)
    {
        var request = fields is not { Count: > 0 } ? Http.Get(address)
            : file == null ? Http.Post(address, fields) : Http.Post(address, fields, "file", file);
        yield return request;
        answer?.Invoke(request.Succeeded ? request.Text : "");
    }

    public IEnumerator GetRequest(string address, IReadOnlyCollection<KeyValuePair<string, string>> values, Action<string>? answer)
    {
        string query = string.Join('&', values.Select(static v => $"{Uri.EscapeDataString(v.Key)}={Uri.EscapeDataString(v.Value)}"));
        return PostRequest(query == "" ? address : $"{address}?{query}", null, answer, null);
    }
}
