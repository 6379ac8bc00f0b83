namespace LarderLane.Bots;

/// <summary>What lies on pieces of track, as far as it matters to somebody who runs there.</summary>
public sealed class Road
{
    public const float LaneWidth = Track.LaneWidth, BehindRamp = 13;

    /// <summary>A ramp rises from the ground to its own height; some things only make stumble.</summary>
    public readonly record struct Thing(BoxCollider Box, Bounds Bounds, bool IsRamp, bool IsDeadly)
    {
        public string Name => Box.Name;

        /// <summary>How much higher than his feet a runner gets onto it. Behind a ramp the step is no step.</summary>
        public float Climb { get; init; } = IsRamp ? 6.5f : 0.9f;

        /// <summary>Water carries nobody.</summary>
        public bool IsWater => Name == "water";

        /// <summary>A ramp leads up to the tram right behind it.</summary>
        public bool LeadsTo(in Thing next) =>
            IsRamp && MathF.Abs(Bounds.Max.Z - next.Bounds.Min.Z) < 3 && MathF.Abs(Bounds.Center.X - next.Bounds.Center.X) < 1;

        public float TopAt(float z) => IsRamp ? Bounds.Max.Y * Math.Clamp((z - Bounds.Min.Z) / Bounds.Size.Z, 0, 1) : Bounds.Max.Y;
    }

    public readonly List<Thing> Things = [];

    /// <summary>Lines of coins, after boxes of food: the lane, and from where to where.</summary>
    public readonly List<(int Lane, float From, float To)> Coins = [];

    /// <summary>Springs and pads: who touches one comes down again so much further on.</summary>
    public readonly List<(Bounds Bounds, float Way)> Leaps = [];

    /// <summary>Stairs lead below the street, and back up.</summary>
    public readonly List<(Vector3 Start, Vector3 End)> Stairs = [];

    /// <summary>Zones in which a gesture does nothing: the one in which nobody jumps, and the one in which nobody changes lanes.</summary>
    public readonly List<Bounds> Underpasses = [], OneWays = [];

    readonly List<BoxCollider> _boxes = [];
    readonly List<CoinLine> _lines = [];
    readonly List<BoxPickUp> _finds = [];

    public void Read(TrackPiece piece)
    {
        _boxes.Clear();
        foreach (var box in piece.Object.GetAllInChildren(_boxes))
        {
            var bounds = box.Bounds;
            if (!box.Object.IsActiveInHierarchy || bounds.Min.Y < -1000) continue;
            if (box.Name == "blocker_jump" && box.GetInParents<TriggerOAnimation>() is { } crossing)          // it may be in any lane by then
                bounds = new(new(-1.5f * LaneWidth, 0, crossing.Transform.Position.Z - 6), new(1.5f * LaneWidth, 10, crossing.Transform.Position.Z + 6));
            if (box.Get<BoundJumpPickup>() is { } pad) Leaps.Add((bounds, pad.totalDistance));
            if (box.Get<SpringJumpPickup>() != null) Leaps.Add((bounds, SpringJump.Instance.jumpDistance));
            if (box.Get<SwingPickup>() is { } rope) Leaps.Add((bounds, rope.SwingDistance));
            if (box.Tag == Tags.Underpass) Underpasses.Add(bounds);
            if (box.Tag == Tags.OneWay) OneWays.Add(bounds);
            if (box.Get<Tunnel>() is { type: TunnelType.Downstair or TunnelType.Upstair } stairs)
                Stairs.Add((stairs.start!.Position, stairs.end!.Position));
            bool isRamp = box.Name == "Slope";
            if (isRamp) bounds = new(bounds.Min with { Y = 0 }, bounds.Max);
            if (box.Get<TimeLineTrigger>() is { lineType: TimeLineType.UpRoof })                        // he is carried up
            {
                isRamp = true;
                bounds = new(new(-1.5f * LaneWidth, 0, bounds.Min.Z), new(1.5f * LaneWidth, 29, bounds.Min.Z + 44));
            }
            if (isRamp || box.Name != "side" && box.Tag.StartsWith("Hit", StringComparison.Ordinal) || box.Name is "bush" or "water" or "Roofs")
                Things.Add(new(box, bounds, isRamp, !isRamp && box.Name is not ("bush" or "blocker_standard")));
        }
        _lines.Clear();
        foreach (var line in piece.Object.GetAllInChildren(_lines))
            if (line.Object.IsActiveInHierarchy)
                Coins.Add((LaneAt(line.Transform.Position.X), line.Transform.Position.Z, line.Transform.Position.Z + line.length));
        _finds.Clear();
        foreach (var find in piece.Object.GetAllInChildren(_finds))
            if (find.Object.IsActiveInHierarchy && find.Transform.Position is var at) Coins.Insert(0, (LaneAt(at.X), at.Z, at.Z + LaneWidth));
    }

    static int LaneAt(float x) => (int)MathF.Round(x / LaneWidth) + 1;

    /// <summary>How high the ground is, without what stands on it.</summary>
    public float FloorAt(float z)
    {
        float floor = 0;
        foreach (var (start, end) in Stairs)
            if (z > start.Z) floor = Maths.Lerp(start.Y, end.Y, Math.Clamp((z - start.Z) / (end.Z - start.Z), 0, 1));
        return floor;
    }

    public static bool IsIn(List<Bounds> zones, float z)
    {
        foreach (var zone in zones)
            if (z >= zone.Min.Z && z <= zone.Max.Z) return true;
        return false;
    }

    /// <summary>Takes over everything but the things that lie there.</summary>
    public void LearnWay(Road other)
    {
        Coins.AddRange(other.Coins);
        Leaps.AddRange(other.Leaps);
        Stairs.AddRange(other.Stairs);
        Underpasses.AddRange(other.Underpasses);
        OneWays.AddRange(other.OneWays);
    }

    public void Clear()
    {
        Things.Clear();
        Coins.Clear();
        Leaps.Clear();
        Stairs.Clear();
        Underpasses.Clear();
        OneWays.Clear();
    }

    public void Sort()
    {
        Stairs.Sort(static (a, b) => a.Start.Z.CompareTo(b.Start.Z));
        Things.Sort(static (a, b) => a.Bounds.Min.Z.CompareTo(b.Bounds.Min.Z));
        for (int i = 0; i < Things.Count; i++)
        {
            var thing = Things[i];
            if (Things.Exists(ramp => ramp.LeadsTo(thing))) Things[i] = thing with { Climb = BehindRamp };
        }
    }
}
