namespace LarderLane;

// Who is on the street, and what the player's character says.
public sealed partial class FoodMapController
{
    const float Size = 0.9f, SizeInBoat = 0.7f;

    public MapCharacter mapCharacter = null!;

    /// <summary>The others, who come as soon as there is a table for them.</summary>
    public MapCharacter[] Guests = [];

    static readonly string[] buildingLines = ["MapSay_1", "MapSay_2", "MapSay_3", "MapSay_4"], completeLines = ["MapSay_5", "MapSay_6", "MapSay_7"];

    int _line;

    /// <param name="goesOn">He sets out where he stands, not at the end of the street.</param>
    void ShowCharacter(bool shown, bool goesOn = false)
    {
        StopCharacterMove();
        mapCharacter.Object.Active = shown;
        if (!shown) return;
        mapCharacter.InitMapCharacterSkin();
        mapCharacter.Object.LocalScale = new(curCityType == CityTransitionType.WaterCity_Enter ? SizeInBoat : Size);
        mapCharacter.StartWalk(curCityMap!.Ways, LocalDB.CityReward[curCityType], goesOn);
    }

    public void StopCharacterMove() => mapCharacter.StopWalk();

    /// <summary>One for every two houses that stand, but nobody else rows.</summary>
    void ShowGuests()
    {
        int open = curCityMap is { Ways.IsWater: false } map && textShow ? (map.cityRooms.Count(static room => room.IsComplete) + 1) / 2 : 0;
        Hero[] others = [.. Hero.All.Where(static hero => (int)hero.Type != PlayerInfo.Instance.currentCharacter)];
        for (int i = 0; i < Guests.Length; i++)
        {
            bool comes = i < Math.Min(open, others.Length);
            if (Guests[i].Object.Active == comes) continue;
            Guests[i].Object.Active = comes;
            if (!comes) continue;
            Guests[i].Dress(others[i], 0);
            Guests[i].Object.LocalScale = new(Size);
            Guests[i].StartAnywhere(curCityMap!.Ways);
        }
    }

    /// <summary>Shows a line in a bubble over his head while he stands still.</summary>
    void Say(bool talks)
    {
        if (MapPopUI.instance?.speech is not { } bubble) return;
        bubble.Show(talks && textShow);
        if (!talks || mapCamera == null) return;
        const float aboveHead = 27.5f;
        var place = mapCamera.WorldToScreen(mapCharacter.Object.Position + new Vector3(0, aboveHead, 0));
        bubble.Position = InterfaceSystem.FromScreen(new(place.X, place.Y));
        string[] lines = LocalDB.CityReward[curCityType] ? completeLines : buildingLines;
        var words = bubble.GetInChildren<LanguageLocal>()!;
        words.ReplaceText(words.languageKey = lines[_line++ % lines.Length], "");
    }
}
