namespace LarderLane;

/// <summary>The menu's button to someone who can be tried: his head, and how long he stays.</summary>
public sealed class TryBtnInMain : Component
{
    const float SecondsBetweenLooks = 30;

    public Image CharacterHead = null!;
    public Text activityTimeTxt = null!;

    double _nextLook;

    protected override void Update()
    {
        if (Time.RealNow < _nextLook || Campaigns.Guest is not { } pack || !pack.CheckTryRole()) return;
        _nextLook = Time.RealNow + SecondsBetweenLooks;
        var who = UIModelController.GetCharByIdx(pack.GetTryRoleId());
        CharacterHead.Sprite = GlobalData.Instance.GetCharacterSymbolHeadIconSprite(Hero.Of((CharacterType)who.X).Outfits[(int)who.Y].Shard);
        activityTimeTxt.Value = Measures.DaysAndHours((int)Campaigns.TimeLeft(pack).TotalHours);
    }
}
