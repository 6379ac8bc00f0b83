namespace LarderLane;

/// <summary>A social login of our own: whoever says so is logged in, under the name that he has in the game.</summary>
sealed class TestLogin : Overlay
{
    static readonly Stored<bool> loggedIn = new("TestLogin");

    Action<bool> _done = null!;

    public static bool IsLoggedIn { get => loggedIn; set => loggedIn.Value = value; }

    /// <summary>Who logs in. Written into the store of another installation, it is the same person there.</summary>
    static readonly Stored<string> person = new("TestLoginPerson");

    /// <summary>Known to this person alone; the id that all can see is made of it.</summary>
    public static string Proof => IsLoggedIn ? "login " + (person != "" ? person : Device.Id) : "";

    public static string Profile => !IsLoggedIn ? "" :
        Json.Write(new JsonObject { ["id"] = Service.Envelope.IdOf(Proof), ["name"] = LocalDB.playerChangedName });

    public static void Show(Action<bool> done)
    {
        var login = new TestLogin { _done = done };
        login.Open(
            Widgets.Shade(),
            Widgets.Panel("Panel", 0, 0, 580, 480, "Login_Title").Holding(
                Widgets.Picture("Face", 0, 82, 130, 130, Icons.Get("character")),
                Widgets.Label("Name", 0, -6, 480, 44, Lettering.Head, LocalDB.playerChangedName),
                Widgets.Saying("Note", 0, -52, 500, 44, Lettering.Body, "Login_Note"),
                Widgets.Button("LoginCancel", -126, -142, 240, 88, Skins.BlueButton, () => login.End(false), "Store_Cancel"),
                Widgets.Button("LoginEnter", 126, -142, 240, 88, Skins.GreenButton, () => login.End(true), "Set_Login").With(new AnswersKeys())));
    }

    public override void OnBack() => End(false);

    void End(bool entered)
    {
        IsLoggedIn = entered;
        Object.Destroy();
        _done(entered);
    }
}
