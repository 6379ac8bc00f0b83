using System.Net.Http.Headers;

namespace LarderLane.Engine;

/// <summary>
/// Requests over the network. The answer arrives on the main thread, for a routine that yields the request and for the callback:
/// <code>var request = Http.Get(address); yield return request; if (request.Succeeded) Show(request.Text);</code>
/// </summary>
public static class Http
{
    static class Network
    {
        public static readonly HttpClient Client = new(new SocketsHttpHandler
        {
            ConnectTimeout = TimeSpan.FromSeconds(10), PooledConnectionLifetime = TimeSpan.FromMinutes(5)
        });
    }

    /// <summary>So long a game that nobody plays stands still for an answer, so that all of them come in order.</summary>
    static readonly TimeSpan longestHalt = TimeSpan.FromSeconds(3);

    /// <summary>Answers requests instead of the network, for tests and tours.</summary>
    public static readonly Scoped<HttpMessageHandler?> Handler = new();

    internal static readonly Scoped<int> Waiting = new();

    /// <summary>How many requests are on their way.</summary>
    public static int Pending => Waiting.Value;

    /// <summary>An answer of more than the largest number of bytes is given up.</summary>
    public static HttpRequest Get(string address, Action<HttpRequest>? done = null, int largest = HttpRequest.LargestAnswer) =>
        Send(HttpMethod.Get, address, null, done, largest);

    /// <summary>Sends a form.</summary>
    public static HttpRequest Post(string address, IEnumerable<KeyValuePair<string, string>> fields, Action<HttpRequest>? done = null) =>
        Send(HttpMethod.Post, address, new FormUrlEncodedContent(fields), done);

    /// <summary>Sends a form with a file in one of its fields.</summary>
    public static HttpRequest Post(string address, IEnumerable<KeyValuePair<string, string>> fields, string fileField, byte[] file,
        Action<HttpRequest>? done = null)
    {
        var form = new MultipartFormDataContent();
        foreach (var (name, value) in fields) form.Add(new StringContent(value), name);
        form.Add(new ByteArrayContent(file), fileField, fileField);
        return Send(HttpMethod.Post, address, form, done);
    }

    /// <summary>Sends bytes or text of a kind such as "application/json".</summary>
    public static HttpRequest Post(string address, byte[] body, string kind, Action<HttpRequest>? done = null) =>
        Send(HttpMethod.Post, address, new ByteArrayContent(body) { Headers = { ContentType = MediaTypeHeaderValue.Parse(kind) } }, done);

    static HttpRequest Send(HttpMethod method, string address, HttpContent? body, Action<HttpRequest>? done,
        int largest = HttpRequest.LargestAnswer)
    {
        var request = new HttpRequest(done, largest);
        Waiting.Value++;
        if (!Uri.TryCreate(address, UriKind.Absolute, out var uri) || uri.Scheme is not ("http" or "https"))
            request.Finish(0, [], "not a web address");
        else if (Handler.Value is { } handler) _ = request.Run(new HttpClient(handler, false), new(method, uri) { Content = body });
        else
        {
            var work = Task.Run(() => request.Run(Network.Client, new(method, uri) { Content = body }));        // the first one takes longer than a frame
            if (!World.Current.Options.InRealTime) work.Wait(longestHalt);
        }
        return request;
    }
}
