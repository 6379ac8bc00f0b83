using static LarderLane.CityTransitionType;

namespace LarderLane;

// How much of a city stands, and the prize for all of it.
public sealed partial class MapPopUI
{
    /// <summary>The character or skin that a city gives; none where there are only cards.</summary>
    static (CharacterType Who, int Skin)? PrizeOf(CityTransitionType city) => city switch
    {
        MainCity_Enter => (CharacterType.Bexel, 0),
        WestCity_Enter => (CharacterType.Tamsy, 0),
        WaterCity_Enter => (CharacterType.Quillo, 2),
        FallingCity_Enter => (CharacterType.Bexel, 2),
        WallCity_Enter => (CharacterType.Tamsy, 3),
        _ => null,
    };

    /// <summary>Whoever is here already can't join: the cards are the prize then.</summary>
    static bool GivesCards(CityTransitionType city) =>
        PrizeOf(city) is not var (who, skin) || !LocalDB.CityReward[city] && PlayerInfo.Instance.IsThemeUnlockedForCharacter(who, skin);

    public void CheckBuildProgress(CityTransitionType city)
    {
        needShowGetSymbol = false;
        if (city == None_Enter) return;
        var data = GlobalData.Instance;
        int built = 0, all = curMapRoomItems.Length * StepsOf(city, 1);
        for (int room = 1; room <= curMapRoomItems.Length; room++) built += LocalDB.GetCityMapRoomInfo(city, room);
        buildProgress.Show(built, all);
        buildCompleteCharImg.Sprite = data.GetRoomCompletRewardSprite(city);
        string? prize = GivesCards(city) ? data.GetBuildCompleteReward(city).cardsLanguageKey : data.GetRoomCompletRewardKey(city);
        unlockCharLocal.ReplaceText(unlockCharLocal.languageKey = prize ?? "", "");
        cityNameLocal.ReplaceText(cityNameLocal.languageKey = data.GetRoomNameKey(city) ?? "", "");
        if (built >= all && !LocalDB.CityReward[city]) Complete(city);
    }

    void Complete(CityTransitionType city)
    {
        var data = GlobalData.Instance;
        confetti.Play();
        XAudioPlayer.Instance.playSound("sfx_ui_gift");
        var joins = GivesCards(city) ? null : PrizeOf(city);
        LocalDB.CityReward[city].Value = true;
        for (int room = 1; room <= curMapRoomItems.Length; room++) LocalDB.SetCityRoomRewardTime(city, room, data.GetBuildRoomRewardTime(city));
        var reward = data.GetBuildCompleteReward(city);
        LocalDB.UpdateSymbolCount(reward.rewardSymbolType, reward.rewardSymbolNum);
        needShowGetSymbol = isInUpdate = true;                 // nobody leaves before he has met his prize
        if (MainButtomButtonCtrl.instance is { } tabs) tabs.isInCreateMapRoom = true;
        if (joins is { } one) Unlocking.Grant(one.Who, one.Skin);
        DelayInvoke.delayDo(() =>
        {
            isInUpdate = false;
            if (MainButtomButtonCtrl.instance is { } bar) bar.isInCreateMapRoom = false;
            if (joins is { } one) Unlocking.Celebrate(one.Who, one.Skin);
            else Unlocking.Celebrate(reward);
        }, tipDelayTime, true);
    }
}
