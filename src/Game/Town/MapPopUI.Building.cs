namespace LarderLane;

// Paying for the next step of a room, and what follows from it.
public sealed partial class MapPopUI
{
    /// <summary>Until the other buttons come back.</summary>
    const float SecondsAfterEffect = 1.8f;

    /// <summary>Seconds of one build effect, and from there to the next build.</summary>
    public float effectTime = 2, tipDelayTime = 3;

    /// <summary>A build is under way: no other one begins, and the city stays.</summary>
    public bool isInUpdate;

    /// <summary>The city has just been completed.</summary>
    public bool needShowGetSymbol;

    /// <summary>The room of the latest request.</summary>
    public int videoRoomIndex;

    static PlayerInfo Player => PlayerInfo.Instance;

    /// <summary>What the player has of a currency that rooms can cost; -1 for all others, which pay for nothing here.</summary>
    public static int Held(PriceType kind) => kind switch
    {
        PriceType.buildIngredient => LocalDB.GetBuildIngredientCount(),
        PriceType.gems => Player.amountOfKeys,
        PriceType.coins => Player.amountOfCoins,
        _ => -1,
    };

    static int StepsOf(CityTransitionType city, int room) => GlobalData.Instance.GetBuildRoomInfo(city)[room - 1].prices.Count;
    static bool IsComplete(CityTransitionType city, int room) => LocalDB.GetCityMapRoomInfo(city, room) >= StepsOf(city, room);

    /// <summary>Builds the next step of a room, if the player can pay it.</summary>
    public void UpdateRoom(int room)
    {
        var city = City;
        if (isInUpdate || IsComplete(city, room)) return;
        videoRoomIndex = room;
        bool isLesson = IsLesson, isPaid = Pay(city, room, isLesson && room == 1);
        if (isPaid)
        {
            UIEffectsManage.Instance?.PayEffect(GlobalData.Instance.GetRoomUpdatePriceType(city, room), curMapRoomItems[room - 1].Object.Position);
            Build(city, room);
            if (isLesson) EndLesson();
            Player.Save();
        }
        UpdateNum();
        if (isPaid) return;
        foreach (var item in curMapRoomItems) item.CheckCurItemRedPointShow(city, item.curRoomIndex);
    }

    /// <summary>New players give what they have, however little.</summary>
    static bool Pay(CityTransitionType city, int room, bool isLesson)
    {
        var kind = GlobalData.Instance.GetRoomUpdatePriceType(city, room);
        int price = GlobalData.Instance.GetRoomUpdatePrice(city, room), held = Held(kind);
        if (held < 0) return false;
        if (held < price && !isLesson)
        {
            if (kind != PriceType.coins || Opens.Building) XGlobal.ShowNotEnough(kind, price - held);
            return false;
        }
        price = Math.Min(price, held);
        if (MainButtomButtonCtrl.instance is { } bar) bar.isInCreateMapRoom = true;
        switch (kind)
        {
            case PriceType.buildIngredient:
                LocalDB.UpdateBuildIngredientCount(-price);
                break;
            case PriceType.gems:
                XGlobal.SpendGems(price);
                break;
            case PriceType.coins:
                XGlobal.SpendCoins(price);
                NexoCloud.Instance.Report("CoinCost_Build", price);
                break;
        }
        MsgFacade.sendMsg(MsgType.UpdateNums);
        return true;
    }

    /// <summary>One step more, which is worth a whole player level.</summary>
    void Build(CityTransitionType city, int room)
    {
        LocalDB.SetCityMapRoomInfo(city, room);
        Map?.SetCityMapInfo(city);
        Map?.curCityMap?.cityRooms[room - 1].ShowEffect(city, room);
        LocalDB.UpdateCharacterExp(XGlobal.instance.CalcExpOneLevel(XGlobal.instance.GetPlayerCurLevel() + 1));
        levelHelper?.UpdateState(curMapRoomItems[room - 1].Object.Position, false, 0);
        if (Map is { } map) map.textShow = false;
        TasksManager.Instance.PlayerDidThis(MissionType.BuildingRoom);
        TasksManager.Instance.PlayerDidThis(MissionType.BuildingRoomTask);

        foreach (var item in curMapRoomItems) item.ShowBtn(false);
        DelayInvoke.delayDo(() =>
        {
            if (City == city && isActive) SetRoomInfo(city);
        }, effectTime + SecondsAfterEffect, true);
    }

    void EndLesson()
    {
        LocalDB.AdvanceFunnel(6, 12, 13);
        if (GuidedPath.Did(Deed.BuiltRoom)) MainButtomButtonCtrl.instance?.RefreshToturailStep();
        ToturialMask.Object.Active = false;
        GuidedPath.StopPointing();
    }

    /// <summary>The step that a watched video gives.</summary>
    public void OnVideoBackUpdateRoom()
    {
        if (videoRoomIndex > 0 && !IsComplete(City, videoRoomIndex)) Build(City, videoRoomIndex);
    }

    /// <summary>Builds and tabs are free again. The way to the menu comes last, since the bar ignores it while a room is built.</summary>
    public void EndBuilding()
    {
        isInUpdate = false;
        if (MainButtomButtonCtrl.instance is { } bar) bar.isInCreateMapRoom = false;
        if (isActive) Map?.CheckForceToMainScreen();
    }

    public void GetSymbolCallBack() => DelayInvoke.delayDo(EndBuilding, 0.5f, true);
}
