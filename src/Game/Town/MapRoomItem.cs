namespace LarderLane;

/// <summary>The button at a room: what its next step costs, and how much of it stands.</summary>
public sealed class MapRoomItem : Component
{
    public Gauge room_progress = null!;
    public PriceTag room_Price = null!;
    public SceneObject redPoint = null!;
    public CityTransitionType curTransitionType;

    /// <summary>Counted from 1.</summary>
    public int curRoomIndex;

    bool IsLesson => curRoomIndex == 1 && MapPopUI.IsLesson;

    public void SetRoomInfo(CityTransitionType city, int room)
    {
        (curTransitionType, curRoomIndex) = (city, room);
        int steps = GlobalData.Instance.GetBuildRoomInfo(city)[room - 1].prices.Count, level = LocalDB.GetCityMapRoomInfo(city, room);
        ShowBtn(level < steps);
        if (level >= steps) return;
        room_progress.Show(level / (float)steps);
        var (kind, price) = (GlobalData.Instance.GetRoomUpdatePriceType(city, room), GlobalData.Instance.GetRoomUpdatePrice(city, room));
        int held = MapPopUI.Held(kind);
        room_Price.Show(kind, IsLesson ? Math.Min(held, price) : price, IsLesson || held >= price);
        redPoint.Active = IsLesson || held >= price && Opens.Building;
    }

    public void CheckCurItemRedPointShow(CityTransitionType city, int room)
    {
        if (Object.Active) SetRoomInfo(city, room);
    }

    public void ShowBtn(bool shown) => Object.Show(shown);
}
