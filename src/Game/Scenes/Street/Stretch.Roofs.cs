namespace LarderLane;

/// <summary>Long halls across all lanes: the way leads over their roofs.</summary>
partial class Stretch
{
    const float Hall = 60, AheadOfClimb = 44, AheadOfLeap = 22, JustBefore = 14;

    /// <summary>
    /// From z on the runner climbs up, and after so many halls he leaps down; that takes 150 units. What lies on top is in his way.
    /// </summary>
    public Stretch Roofs(float z, int halls, Func<Stretch, Stretch> onTop)
    {
        float start = z + AheadOfClimb, end = start + Hall * halls;
        Add(StreetKit.Forest.Show("roof_front", new(0, 0, start))).Add(StreetKit.Forest.Show("roof_front", new(0, 0, end), 180));
        for (int i = 0; i < halls; i++) Add(StreetKit.Forest.Show(i % 2 == 0 ? "roof_run" : "roof_run_b", new(0, 0, start + Hall * i)));
        Add(new("Roofs")
        {
            Tag = Tags.Ground, LocalPosition = new(0, Roof / 2, (start + end) / 2),
            Components = [new BoxCollider { Size = new(3 * LaneWidth, Roof, end - start) }],
        });
        Carries(z).Add(Across(z - JustBefore, new TriggerBeforTimerLine())).Add(Across(z, new TimeLineTrigger { lineType = TimeLineType.UpRoof }));
        Add(Across(end - AheadOfLeap, new TimeLineTrigger { lineType = TimeLineType.DownRoof }));
        _floor = Roof;
        onTop(this);
        _floor = 0;
        return this;
    }

    SceneObject Across(float z, Component trigger) => new(trigger.GetType().Name)
    {
        LocalPosition = new(0, 0, z),
        Components =
        [
            trigger,
            Switched(new BoxCollider { Center = new(0, 35, 5), Size = new(3 * LaneWidth, 70, 10), IsTrigger = true }),
        ],
    };
}
