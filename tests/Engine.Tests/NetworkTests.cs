/*
 * Checks web requests, opening links and reading JSON. Requests are yielded from a routine in a
 * World, which goes on only while the test keeps stepping, and a small local server answers the
 * one that should succeed. The browser and JSON tests call their static classes directly.
 */
using System.Net;
using System.Text.Json;

namespace LarderLane.Tests;

public sealed class NetworkTests : IDisposable
{
    readonly World _world = new();

    public NetworkTests() => Log.Silent.Value = true;
    public void Dispose() => _world.Dispose();

    sealed class Asker : Component
    {
        public readonly List<HttpRequest> Answers = [];
        /// <summary>
        /// Asks one after another: the routine rests at the yield until a request is done, failed
        /// or not, so Answers keeps the order of asking.
        /// </summary>
        public IEnumerator Ask(params HttpRequest[] requests)
        {
            foreach (var request in requests)
            {
                yield return request;
                Answers.Add(request);
            }
        }
    }

    [Fact]
    public void Answers_and_failures_reach_the_routine_that_asked()
    {
        using var server = new HttpListener();
        int port = Random.Shared.Next(20000, 60000);
        string address = $"http://127.0.0.1:{port}/";
        server.Prefixes.Add(address);
        server.Start();
        // Answers a single request, which is enough because only the post is sent here. It echoes
        // method, path and form so the test can see what arrived.
        server.GetContextAsync().ContinueWith(static task =>
        {
            var (request, response) = (task.Result.Request, task.Result.Response);
            string form = new StreamReader(request.InputStream).ReadToEnd();
            response.Close(System.Text.Encoding.UTF8.GetBytes($"{request.HttpMethod} {request.Url!.AbsolutePath} {form}"), false);
        });
        var asker = _world.Add(new SceneObject { Components = [new Asker()] }).Get<Asker>()!;
        asker.StartRoutine(asker.Ask(Http.Post(address + "User", [new("name", "a&b")]), Http.Get("file:///etc/hostname"), Http.Get("http://127.0.0.1:1/")));
        // The answers come from outside the world's time, so real waiting and stepping alternate,
        // for about five seconds at least before giving up.
        for (int i = 0; i < 1000 && asker.Answers.Count < 3; i++)
        {
            Thread.Sleep(5);
            _world.Step(0.005f);
        }
        Assert.Equal([true, false, false], asker.Answers.Select(static a => a.Succeeded));
        Assert.Equal("POST /User name=a%26b", asker.Answers[0].Text);
        Assert.Equal(0, Http.Pending);
    }

    [Theory]
    [InlineData("https://example.org/a?b=c d", true)]
    [InlineData("file:///etc/passwd", false)]
    [InlineData("javascript:alert(1)", false)]
    [InlineData("--version", false)]
    [InlineData("", false)]
    public void Only_web_pages_open_in_the_browser(string address, bool opens)
    {
        var opened = new List<Uri>();
        // Replaces what would start a real browser, so the test sees which addresses get that far.
        Browser.Opener.Value = opened.Add;
        Assert.Equal(opens, Browser.Open(address));
        Assert.Equal(opens ? 1 : 0, opened.Count);
    }

    enum Kind { None, Coin, Gem }

    sealed class Price
    {
        public int Amount = 3;
        public Kind Kind = Kind.Coin;
        public List<string> Steps = ["old"];
        public string Name = "unnamed";
        public int Double => Amount * 2;
    }

    [Fact]
    public void Records_are_filled_by_field_name()
    {
        var price = new Price();
        // Fields that are missing keep their value, unknown ones are skipped, and a list is
        // replaced instead of extended. Double has no setter and is not written out.
        Assert.Same(price, Json.Fill(price, """{"Kind": 2, "Steps": ["a", "b"], "Stranger": {}}"""));
        Assert.Equal("""{"Amount":3,"Kind":2,"Steps":["a","b"],"Name":"unnamed"}""", Json.Write(price));
        // Name stands before the faulty Amount and still keeps its old value: a failed fill
        // changes nothing.
        Assert.Throws<JsonException>(() => Json.Fill(price, """{"Name": "changed", "Amount": "many"}"""));
        Assert.Equal("unnamed", price.Name);

        var generic = Json.Parse("""{"z": "1", "a": 1, "m": true}""")!.AsObject();
        Assert.Equal([("z", JsonValueKind.String), ("a", JsonValueKind.Number), ("m", JsonValueKind.True)],
            generic.Select(static m => (m.Key, m.Value!.GetValueKind())));
        Assert.Null(Json.Parse("{broken"));
        // Half a surrogate pair becomes U+FFFD, a whole pair one character, and an escaped
        // backslash stays plain text.
        Assert.Equal("half \uFFFD, whole 😀, none \\ud83d", Json.Parse("""["half \ud83d, whole \ud83d\ude00, none \\ud83d"]""")![0]!.ToString());
    }
}
