using System.Text;

namespace LarderLane.Engine;

/// <summary>A request on its way, or its answer. A routine can yield it.</summary>
public sealed class HttpRequest : Wait
{
    internal const int LargestAnswer = 64 << 20;
    const float Patience = 30;

    readonly int _largest;
    readonly World _world = World.Current;
    readonly Action<HttpRequest>? _done;
    readonly CancellationTokenSource _cancel = new();

    /// <summary>By the world's clock, as hurried games are not to give up sooner on a busy machine.</summary>
    readonly double _end = Time.RealNow + Patience;

    internal HttpRequest(Action<HttpRequest>? done, int largest) => (_done, _largest) = (done, largest);

    public bool IsDone { get; private set; }

    /// <summary>The status of the answer, 0 when there was none.</summary>
    public int Status { get; private set; }
    public byte[] Bytes { get; private set; } = [];
    public string Text => Encoding.UTF8.GetString(Bytes);

    /// <summary>What went wrong; none after a good answer.</summary>
    public string? Fault { get; private set; }
    public bool Succeeded => IsDone && Fault == null;

    internal override bool IsOver
    {
        get
        {
            if (!IsDone && Time.RealNow > _end) Cancel();
            return IsDone;
        }
    }

    /// <summary>Gives the request up; it ends with a fault.</summary>
    public void Cancel() => _cancel.Cancel();

    internal async Task Run(HttpClient client, HttpRequestMessage message)
    {
        try
        {
            using var answer = await client.SendAsync(message, HttpCompletionOption.ResponseHeadersRead, _cancel.Token).ConfigureAwait(false);
            await answer.Content.LoadIntoBufferAsync(_largest, _cancel.Token).ConfigureAwait(false);
            byte[] bytes = await answer.Content.ReadAsByteArrayAsync(_cancel.Token).ConfigureAwait(false);
            Finish((int)answer.StatusCode, bytes, answer.IsSuccessStatusCode ? null : $"status {(int)answer.StatusCode}");
        }
        catch (Exception fault) when (fault is HttpRequestException or OperationCanceledException or IOException)
        {
            Finish(0, [], fault is OperationCanceledException ? "no answer in time" : fault.Message);
        }
        finally
        {
            message.Dispose();
        }
    }

    /// <summary>Hands the answer over to the world that asked; one that has ended meanwhile never looks at it.</summary>
    internal void Finish(int status, byte[] bytes, string? fault) => _world.Post(() =>
    {
        (Status, Bytes, Fault, IsDone) = (status, bytes, fault, true);
        Http.Waiting.Value--;
        _done?.Invoke(this);
    });
}
