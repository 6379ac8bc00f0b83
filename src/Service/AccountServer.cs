using System.Diagnostics;
using System.Net;
using System.Net.Sockets;
using System.Text;

namespace LarderLane.Service;

/// <summary>
/// Lets games of this machine reach an <see cref="AccountService"/> over HTTP. Its address is known at once; who asks before the data
/// is open waits in the line.
/// </summary>
public sealed class AccountServer : IDisposable
{
    const int LongestHead = 16 << 10, LongestBody = 1 << 20, MostAtOnce = 512, FewestAtOnce = 16;
    static readonly TimeSpan patience = TimeSpan.FromSeconds(10), delay = TimeSpan.FromSeconds(4), rest = TimeSpan.FromSeconds(0.1),
        courtesy = TimeSpan.FromSeconds(1);

    /// <summary>Somebody who has been let in and not yet said what he wants.</summary>
    sealed record Guest(TcpClient Line, CancellationTokenSource Limit)
    {
        public readonly long Since = Stopwatch.GetTimestamp();
    }

    readonly TcpListener _door;
    readonly SemaphoreSlim _seats = new(CountSeats()), _turn = new(1);
    readonly HashSet<Guest> _silent = [];
    readonly CancellationTokenSource _end = new();
    readonly Task _work;
    CancellationTokenSource _mood = new();
    volatile AccountService? _service;

    public string Address { get; }

    /// <summary>How it answers from now on. Whoever still waits for an answer of the former kind gets none.</summary>
    public Manner Manner
    {
        get;
        set
        {
            field = value;
            Interlocked.Exchange(ref _mood, new()).Cancel();
        }
    }

    /// <summary>What the games have reported, a line each.</summary>
    public IReadOnlyList<string> Reports => _service?.ReadReports() ?? [];

    /// <summary>Opens the data beside the caller's work. What keeps it from opening is told to "failed", on another thread.</summary>
    public AccountServer(ServiceOptions options, Action<string>? failed = null)
    {
        _door = new(IPAddress.Loopback, options.Port);
        _door.Start();
        Address = $"http://{_door.LocalEndpoint}";
        _work = Task.Run(() => Serve(options, failed));
    }

    /// <summary>Everybody who is let in takes a file handle. Some systems give few, and without any the program itself would end.</summary>
    static int CountSeats()
    {
        const string limits = "/proc/self/limits", files = "Max open files";
        const int ownFiles = 200;
        string? line = File.Exists(limits) ? File.ReadLines(limits).FirstOrDefault(static line => line.StartsWith(files, StringComparison.Ordinal)) : null;
        return int.TryParse(line?[files.Length..].Split(' ', StringSplitOptions.RemoveEmptyEntries)[0], out int all)
            ? Math.Clamp(all - ownFiles, FewestAtOnce, MostAtOnce) : MostAtOnce;
    }

    async Task Serve(ServiceOptions options, Action<string>? failed)
    {
        try
        {
            using var service = _service = new AccountService(options);
            while (true)
            {
                var guest = await Next().ConfigureAwait(false);
                while (!await _seats.WaitAsync(rest, _end.Token).ConfigureAwait(false)) MakeRoom();
                _ = Task.Run(() => Talk(service, guest));           // the next one shall not wait at the door
            }
        }
        catch (OperationCanceledException) { }
        catch (Exception fault) { failed?.Invoke(fault.Message); }
        finally { _door.Stop(); }
    }

    /// <summary>Somebody may leave while he is let in, or the system be out of handles for a while: that concerns nobody else.</summary>
    async Task<TcpClient> Next()
    {
        while (true)
            try { return await _door.AcceptTcpClientAsync(_end.Token).ConfigureAwait(false); }
            catch (SocketException) { await Task.Delay(rest, _end.Token).ConfigureAwait(false); }
    }

    /// <summary>When many ask at once, the others wait outside; but whoever sits here and says nothing has to make room.</summary>
    void MakeRoom()
    {
        lock (_silent)
            foreach (var guest in _silent)
                if (Stopwatch.GetElapsedTime(guest.Since) > courtesy && guest.Line.Available == 0) _ = guest.Limit.CancelAsync();
    }

    async Task Talk(AccountService service, TcpClient line)
    {
        using var limit = CancellationTokenSource.CreateLinkedTokenSource(_end.Token);
        try
        {
            using (line)
            {
                var stream = line.GetStream();
                var request = await Listen(line, stream, limit).ConfigureAwait(false);
                if (Manner is Manner.Silent or Manner.Slow)
                    await Task.Delay(Manner == Manner.Slow ? delay : Timeout.InfiniteTimeSpan, _mood.Token).ConfigureAwait(false);
                byte[]? content = request is not var (path, body) ? null
                    : path == "/ip" ? Encoding.ASCII.GetBytes($"{(line.Client.RemoteEndPoint as IPEndPoint)?.Address}")
                    : await AnswerInTurn(service, path, body).ConfigureAwait(false);
                if (Manner == Manner.Mute) return;
                string status = request == null ? "400 Bad Request" : content == null ? "404 Not Found" : "200 OK";
                string head = $"HTTP/1.1 {status}\r\nContent-Length: {content?.Length ?? 0}\r\nConnection: close\r\n\r\n";
                limit.CancelAfter(patience);
                await stream.WriteAsync((byte[])[.. Encoding.ASCII.GetBytes(head), .. content ?? []], limit.Token).ConfigureAwait(false);
            }
        }
        catch (Exception) { }           // whatever one guest does, or the disk to him: he gets no answer, and the others theirs
        finally { _seats.Release(); }
    }

    async Task<(string Path, string Body)?> Listen(TcpClient line, NetworkStream stream, CancellationTokenSource limit)
    {
        var guest = new Guest(line, limit);
        lock (_silent) _silent.Add(guest);
        limit.CancelAfter(patience);
        try { return await Read(stream, limit.Token).ConfigureAwait(false); }
        finally
        {
            lock (_silent) _silent.Remove(guest);
            limit.CancelAfter(Timeout.InfiniteTimeSpan);            // who has asked may have to wait for others
        }
    }

    /// <summary>The service answers one after the other; no thread waits for it meanwhile.</summary>
    async Task<byte[]?> AnswerInTurn(AccountService service, string path, string body)
    {
        await _turn.WaitAsync(_end.Token).ConfigureAwait(false);
        try { return Answer(service, path, body); }
        finally { _turn.Release(); }
    }

    byte[]? Answer(AccountService service, string path, string body) => Manner switch
    {
        Manner.Crashed => """{"status":-1}"""u8.ToArray(),
        Manner.Wrong => "<html><body>Welcome to the harbour's network. Please log in.</body></html>"u8.ToArray(),
        _ => service.Picture(path) ?? (service.Answer(path, Fields.OfForm(body)) is { } answer ? Encoding.UTF8.GetBytes(answer) : null),
    };

    /// <summary>The path and the form; none when it is no request, or too long.</summary>
    static async Task<(string Path, string Body)?> Read(NetworkStream stream, CancellationToken limit)
    {
        byte[] buffer = new byte[LongestHead];
        int filled = 0, end;
        while ((end = buffer.AsSpan(0, filled).IndexOf("\r\n\r\n"u8)) < 0)
        {
            int read = filled < buffer.Length ? await stream.ReadAsync(buffer.AsMemory(filled), limit).ConfigureAwait(false) : 0;
            if (read == 0) return null;
            filled += read;
        }
        string[] lines = Encoding.ASCII.GetString(buffer, 0, end).Split("\r\n");
        if (lines[0].Split(' ') is not ["GET" or "POST", ['/', ..] target, "HTTP/1.1" or "HTTP/1.0"]) return null;

        const string lengthField = "Content-Length:";
        string? stated = lines.FirstOrDefault(static l => l.StartsWith(lengthField, StringComparison.OrdinalIgnoreCase))?[lengthField.Length..];
        if (!int.TryParse(stated ?? "0", out int length) || length is < 0 or > LongestBody) return null;
        byte[] body = new byte[length];
        int early = Math.Min(length, filled - end - 4);
        buffer.AsSpan(end + 4, early).CopyTo(body);
        await stream.ReadExactlyAsync(body.AsMemory(early), limit).ConfigureAwait(false);
        return (target.Split('?')[0], Encoding.UTF8.GetString(body));
    }

    public void Dispose()
    {
        _end.Cancel();
        _mood.Cancel();
        _work.Wait(patience);
    }
}
