using LarderLane.Service;

namespace LarderLane.Tests;

/// <summary>The account service without a network: it answers between two frames, from memory and by the game's clock.</summary>
sealed class ServiceStandIn : HttpMessageHandler
{
    AccountService? _service;
    AccountService Service => _service ??= new(AccountHost.Options("", static () => Time.UtcDate));

    public static ServiceStandIn Current => (ServiceStandIn)Http.Handler.Value!;

    /// <summary>Answers in place of the service; where it has nothing to say, the service does.</summary>
    public Func<string, string?> Instead = static _ => null;

    /// <summary>What becomes of an answer on its way: it may take its time or get lost.</summary>
    public Func<string, string?, Task<string?>> OnTheWay = static (_, answer) => Task.FromResult(answer);

    /// <summary>The paths and the forms of all requests.</summary>
    public readonly List<(string Path, string Form)> Asked = [];

    public int Count(string path) => Asked.Count(a => a.Path == path);

    protected override async Task<HttpResponseMessage> SendAsync(HttpRequestMessage request, CancellationToken cancel)
    {
        string path = request.RequestUri!.AbsolutePath, form = request.Content == null ? "" : await request.Content.ReadAsStringAsync(cancel);
        Asked.Add((path, form));
        string? answer = Instead(path);
        if (answer == null && Service.Picture(path) is { } picture) return new() { Content = new ByteArrayContent(picture) };
        answer = await OnTheWay(path, answer ?? Answer(path, form));
        return new(answer == null ? System.Net.HttpStatusCode.NotFound : System.Net.HttpStatusCode.OK) { Content = new StringContent(answer ?? "") };
    }

    /// <summary>What the service itself says, also to somebody who plays elsewhere.</summary>
    public string? Answer(string path, string form) => Service.Answer(path, Fields.OfForm(form));

    public IReadOnlyList<string> Reports => _service!.ReadReports();

    protected override void Dispose(bool disposing)
    {
        if (disposing) _service?.Dispose();
        base.Dispose(disposing);
    }
}
