namespace LarderLane;

/// <summary>One character as the screens show it. It is lent out of a pool, put onto an anchor and dressed.</summary>
public sealed class NewCharacterModel : MenuFigure
{
    static readonly Vector3 parkingPlace = new(0, 1000, 0);

    public CharacterCustomization characterCustomization = null!;
    public ClipPlayer? characterAnimation;
    public CharacterType charactertype;
    public Transform? helmetRoot;
    public bool IsUse;

    /// <summary>One for each skin.</summary>
    public List<AvatarAnimations> avatar = [];
    public int curThemeIdx;

    protected override bool IsOnScreen => true;

    protected override void Awake() => characterCustomization = Get<CharacterCustomization>()!;

    public void OnActive(SceneObject parent)
    {
        IsUse = true;
        Object.SetParent(parent);
        Transform.LocalRotation = Quaternion.Identity;
    }

    /// <summary>Away from all screens, where he would still be heard.</summary>
    public void OnDisActive()
    {
        StopIdleAnimations();
        IsUse = false;
        Object.Position = parkingPlace;
        Object.SetParent(CoinPool.Instance?.Object);
    }

    public void ChangeCharacterModel(string modelName, int skin)
    {
        characterCustomization.CustomOnly(skin);
        Object.Active = true;
        ShowCape(modelName, skin);
    }

    // ---- the skin that is worn does the acting

    AvatarAnimations? Actor
    {
        get
        {
            foreach (var each in avatar) each.StopAllLoopAnimations();
            return avatar.ElementAtOrDefault(curThemeIdx);
        }
    }

    public void StopIdleAnimations()
    {
        foreach (var each in avatar) each.StopAllLoopAnimations();
        foreach (var each in avatar) each.StopIdleAnimations();
    }

    public void StartIdleAnimations(UIModelController.ModelScreen screen, bool IsShowTime, bool speedZero) =>
        Actor?.StartIdleAnimations(IsShowTime, speedZero);
    public void CharacterScreenBreathAnimation(bool speedZero) => Actor?.StartCharacterScreenBreathAnimation(speedZero);
    public void CharacterScreenUpgradeAnimation() => Actor?.StartUpgradeCharAnimation();
    public void CharacterScreenChooseAnimation() => Actor?.StartChooseCharAnimation();
    public void StartGameOverAnimations() => Actor?.StartGameOverAnimations();
    public void HideAllPowerups() { }
}
