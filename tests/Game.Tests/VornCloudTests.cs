using LarderLane.Service;

namespace LarderLane.Tests;

public sealed class VornCloudTests
{
    [Fact]
    public void Requests_are_framed_signed_and_sealed()
    {
        using var game = GameWorld.Empty();
        var asked = ServiceStandIn.Current.Asked;
        var cloud = VornCloud.Instance;
        LumoSdk.Instance.Init();
        string device = cloud.GetDeviceUid(), token = LumoSdk.CalculateMD5Hash("42ladleslarder-lane" + device + "7");
        string head = $"user_id=42&uuid={device}&stamp=7&token={token}";

        cloud.RequestRankList(null, 7, "42", device, new("1"), RankOrder.Desc, 5000);
        cloud.UploadJsonDataAES(null, 7, "42", device, "Tag", "{\"a\":\"é\n\"}", -1, 1);
        cloud.UserLoginAES(null, PlatFormType.facebook, "", 2);
        cloud.RequestServerSecTime(null);
        game.Step(3);
        Assert.Equal(("/Appdata/getRankList", $"app_id=larder-lane&{head}&rank_key=1&order=1&num=1000&version=1&debug=test"), asked[0]);
        Assert.Equal("/Gameappdata/hcommit", asked[1].Path);
        Assert.Matches("^app_id=larder-lane&version=1&user_id=42&ciphertext=[A-Za-z0-9_-]+&debug=1$", asked[1].Form);
        Assert.Equal(
            $$"""{"user_id":"42","uuid":"{{device}}","stamp":"7","token":"{{token}}","rk":"Tag","json":"{\"a\":\"\u00e9\n\"}","version":"1"}""",
            Inner(asked[1].Form));
        Assert.Equal($$"""{"uuid":"{{device}}","version":"1","v_api":"2"}""", Inner(asked[2].Form));
        Assert.Equal(("/api/index/gettime", ""), asked[3]);

        static string Inner(string form) =>
            Envelope.Open(GameSettings.Current.envelopeSecret, form.Split("ciphertext=")[1].Split('&')[0])!.Value.Text;
    }

    [Fact]
    public void After_a_crash_only_the_clock_is_asked_for()
    {
        using var game = GameWorld.Empty();
        XGlobal.serverCrashed = true;
        string? list = null, clock = null;
        VornCloud.Instance.RequestMultiLangMail("42", 4, answer => list = answer);
        VornCloud.Instance.RequestServerSecTime(answer => clock = answer);
        Assert.Equal("", list);                 // before the call has returned
        game.Step(3);
        Assert.Equal($"{LocalDB.GetCurTimeSeconds()}", clock);
    }

    [Fact]
    public void The_game_brings_a_service_along()
    {
        using var game = GameWorld.Empty(prepare: static () => Http.Handler.Value = null);
        GameSettings.Current.accountServer = "";
        LumoSdk.Instance.Init();
        string? answer = null;
        VornCloud.Instance.UserLoginAES(text => answer = text, PlatFormType.none, "", 1);
        for (int i = 0; i < 1000 && answer == null; i++)
        {
            Thread.Sleep(5);                    // it works in its own time
            game.Step();
        }
        Assert.Contains("\"status\":1", answer);
        game.World.Quit();
        Assert.True(DataFiles.Exists("accounts.db"));
    }
}
