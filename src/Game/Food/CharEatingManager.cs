namespace LarderLane;

/// <summary>The dining room behind the table's screen: the guests, of whom the player's own character sits at the table, and the plates.</summary>
public sealed class CharEatingManager : Component, ISole<CharEatingManager>
{
    public static CharEatingManager? instance => ISole<CharEatingManager>.Instance;

    /// <summary>By the numbers of the characters.</summary>
    public List<CharEatingCtl> charList = [];
    public SceneObject CharRoot = null!;
    public CharEatingCtl? curEatCtrl;
    public ClipPlayer? mainAnimator;
    public Camera camera = null!;

    /// <summary>Lies on the mouth of whoever sits at the table, and goes along with it.</summary>
    public RectTransform? mouthRTrans;
    public int oldCharID = -1, oldThemeId = -1;

    protected override void Awake()
    {
        foreach (var guest in charList) guest.Object.Active = false;
        camera.Enabled = false;
    }

    public void ShowEatCharRoot()
    {
        CharRoot.Active = camera.Enabled = true;
        ResetModel();
    }

    public void CloseEatCharRoot() => CharRoot.Active = camera.Enabled = false;

    public void ResetModel()
    {
        int character = PlayerInfo.Instance.currentCharacter, skin = PlayerInfo.Instance.currentThemeIndex;
        if (character != oldCharID)
        {
            ChangeRole(character);
            ChangeTheme(skin);
        }
        else if (skin != oldThemeId) ChangeTheme(skin);
        CheckEarMask((CharacterType)character, skin);
    }

    /// <summary>Two hoods have ears that listen around on their own.</summary>
    public void CheckEarMask(CharacterType character, int skin)
    {
        if (mainAnimator?["ears"] is { } ears) ears.Enabled = (character, skin) is (CharacterType.Tamsy, 6) or (CharacterType.Quillo, 4);
    }

    protected override void LateUpdate()
    {
        if (!CharRoot.Active || curEatCtrl is not { interTrans: { } mouth } guest || mouthRTrans == null) return;
        guest.inter = Seen(mouth.Position);
        mouthRTrans.Position = OnCanvas(guest.inter);
    }

    public void ChangeRole(int character)
    {
        for (int i = 0; i < charList.Count; i++) charList[i].Object.Active = i == character;
        curEatCtrl = charList[character];
        mainAnimator = curEatCtrl.ani;
        oldCharID = character;
    }

    public void ChangeTheme(int skin)
    {
        curEatCtrl?.Skins.ChangeSkinPro(skin);
        oldThemeId = skin;
    }

    // ---- between the picture and the interface's world

    /// <summary>Canvas units from the lower left corner.</summary>
    public static Vector3 OnCanvas(Vector2 place) =>
        new((place.X - Canvas.Width / 2) * Canvas.RootScale, (place.Y - Canvas.Height / 2) * Canvas.RootScale, 0);

    public static Vector2 FromCanvas(Vector3 world) =>
        new(world.X / Canvas.RootScale + Canvas.Width / 2, world.Y / Canvas.RootScale + Canvas.Height / 2);

    /// <summary>Where a point of the room is seen.</summary>
    public Vector2 Seen(Vector3 point)
    {
        var share = camera.WorldToViewport(point);
        return new(share.X * Canvas.Width, share.Y * Canvas.Height);
    }

    /// <summary>The way from the eye through a place of the picture.</summary>
    public Vector3 WayTo(Vector2 place) =>
        Vector3.Normalize(camera.ViewportToWorld(new(place.X / Canvas.Width, place.Y / Canvas.Height, 1)) - camera.Transform.Position);
}
