namespace LarderLane;

/// <summary>A small box with the player's money, as wide as what it shows.</summary>
public sealed class CoinBoxSizer : Component
{
    public SceneObject? funds, coins, gems;

    public void Init(bool showFunds, bool showCoins, bool showGems, float offsetX, float offsetY, float offsetZ)
    {
        funds?.SetActive(showFunds);
        coins?.SetActive(showCoins);
        gems?.SetActive(showGems);
        Object.LocalPosition += new Vector3(offsetX, offsetY, offsetZ);
        CountingLabel.Show(coins?.GetInChildren<Text>(), Purse.Coins);
        CountingLabel.Show(gems?.GetInChildren<Text>(), Purse.Gems);
    }
}
