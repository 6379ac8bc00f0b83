namespace LarderLane;

/// <summary>The menu's button to someone who can be tried: his head, and how long he stays.</summary>
public sealed class TryBtnInMain : Component
{
    public Image CharacterHead = null!;
    public CampaignClock activityTimeTxt = null!;

    CollectionManage.Pack? _shown;

    protected override void Update()
    {
        if (Campaigns.Guest is not { } pack || pack == _shown) return;
        _shown = pack;
        var who = UIModelController.GetCharByIdx(pack.GetTryRoleId());
        CharacterHead.Sprite = GlobalData.Instance.GetCharacterSymbolHeadIconSprite(Hero.Of((CharacterType)who.X).Outfits[(int)who.Y].Shard);
        activityTimeTxt.Follow(pack, static () => MainScreen.instance?.RefreshTryBtn());
    }
}
