namespace LarderLane;

/// <summary>
/// Pictures from the web, kept in files for the next time. Their addresses come from other players, so only https ones are followed;
/// "localhost" stands for the account service and for nothing else on this machine.
/// </summary>
public sealed class AsyncImageDownload : Component
{
    /// <summary>Less is no picture, more is none of a face.</summary>
    const int LeastBytes = 100, MostBytes = 1 << 20;

    public static AsyncImageDownload Instance => field ??= Kept.Make<AsyncImageDownload>("AsyncImageDownload");

    /// <summary>Where the files are, each under the MD5 hash of its address.</summary>
    public static string defImgPath = "/";

    readonly Dictionary<string, Texture> _known = [];
    readonly Dictionary<string, Action<string, Texture?>?> _awaited = [];

    protected override void Awake()
    {
        Object.KeepAcrossScenes();
        defImgPath = DataFiles.Folder + "/imgcache/img/";
        try { Directory.CreateDirectory(defImgPath); }
        catch (Exception fault) when (fault is IOException or UnauthorizedAccessException)
        {
            GlobalInit.LogError("AsyncImageDownload init error\n" + fault.Message);
            defImgPath = DataFiles.Folder + "/ImageCache/";
        }
    }

    static string FileOf(string address) => defImgPath + LumoSdk.CalculateMD5Hash(address);

    public bool imageDownloaded(string address) => File.Exists(FileOf(address));

    /// <summary>Answers where the picture is kept and the picture itself, none when it could not be had.</summary>
    public void DownloadImage(string address, Action<string, Texture?>? done, int width, int height)
    {
        if (address == "") done?.Invoke("", null);
        else if (_known.TryGetValue(address, out var picture)) done?.Invoke(FileOf(address), picture);
        else if (!_awaited.TryAdd(address, done)) _awaited[address] += done;
        else StartRoutine(Fetch(address, width, height));
    }

    IEnumerator Fetch(string address, int width, int height)
    {
        string file = FileOf(address);
        var reading = Task.Run(() => Decode(SpareFiles.Read(file), width, height));
        yield return Wait.For(reading);
        var picture = reading.Result;
        if (picture == null && SourceOf(address) is { } source)
        {
            var request = Http.Get(source, largest: MostBytes);
            yield return request;
            if (!request.Succeeded) GlobalInit.LogError($"DownloadImage ERROR, url: {address}, {file}, {request.Fault}");
            byte[] bytes = request.Bytes;
            reading = Task.Run(() => Decode(bytes, width, height));
            yield return Wait.For(reading);
            picture = reading.Result;
            if (picture != null)                // the login page of a foreign network stays out
            {
                var writing = SpareFiles.WriteBehind(file, bytes);
                yield return Wait.For(writing);
                if (writing.Result is { } fault) GlobalInit.LogError("Write Img File Error::::\n" + fault);
            }
        }
        if (picture != null) _known[address] = picture;
        _awaited.Remove(address, out var done);
        done?.Invoke(file, picture);
    }

    static Texture? Decode(byte[]? bytes, int width, int height) =>
        bytes is { Length: > LeastBytes } ? Texture.FromStranger(bytes, width, height) : null;

    /// <summary>Where a picture may be fetched from; none for all that is no business of other players.</summary>
    static string? SourceOf(string address) => !Uri.TryCreate(address, UriKind.Absolute, out var uri) ? null
        : uri is { Scheme: "http" or "https", IsLoopback: true } ? AccountHost.Address is { Length: > 0 } service ? service + uri.PathAndQuery : null
        : uri.Scheme == "https" ? address : null;

    /// <summary>Reads a picture of the player's own folder. Files anywhere else are not ours to show.</summary>
    public void LoadLocalImage(string file, Action<string, Texture?>? done, int width, int height)
    {
        bool isOurs = file != ""
            && Path.GetFullPath(file).StartsWith(Path.GetFullPath(DataFiles.Folder) + Path.DirectorySeparatorChar, StringComparison.Ordinal);
        if (isOurs && File.Exists(file)) StartRoutine(Load(file, done, width, height));
        else done?.Invoke(file, null);
    }

    static IEnumerator Load(string file, Action<string, Texture?>? done, int width, int height)
    {
        var reading = Task.Run(() => Decode(SpareFiles.Read(file), width, height));
        yield return Wait.For(reading);
        done?.Invoke("file:///" + file, reading.Result);
    }
}
