namespace LarderLane;

/// <summary>Puts one piece in its place and switches on what stands on it, a little each frame.</summary>
partial class TrackController
{
    /// <summary>A run begins with time to read the road.</summary>
    const float FreeStart = 250;

    /// <summary>The tag of what is not shown with its piece, but by something that happens there.</summary>
    public const string KeepHide = "KeepHide";

    const int ObjectsPerFrame = 4, MostObjects = 350, UsualFrames = 60;

    /// <summary>A slow machine lays more at once, or the runner would be there first.</summary>
    static int Pace => Math.Max(1, (int)MathF.Round(Time.Delta * UsualFrames));

    readonly record struct PlacedObject(SceneObject Object, float Z);
    readonly record struct SpawnPoint(SceneObject Object, float Z, SpawnUpgrade Chooser);

    /// <summary>The lists of one walk, used again by the next.</summary>
    sealed class Walk
    {
        public readonly List<PlacedObject> Source = new(MostObjects);
        public readonly List<SpawnPoint> SpawnPoints = [];
        public readonly List<SceneObject> ToVisit = new(MostObjects);

        public void Clear()
        {
            Source.Clear();
            SpawnPoints.Clear();
            ToVisit.Clear();
        }
    }

    /// <summary>Before a flight so many pieces are laid at once.</summary>
    const int MostWalks = 8;

    readonly Stack<Walk> _spareWalks = new(Enumerable.Range(0, MostWalks).Select(static _ => new Walk()));

    IEnumerator LayTrackPieceAsync(TrackPiece piece)
    {
        piece.Object.Position = new(0, 0, trackPieceZ);
        Physics.Teleported(piece.Object);
        trackPieceZ += piece.zSize;
        GetCurrentSubScene()!.LastZ += piece.zSize;
        activeTrackPieces.Add(piece);
        if (piece.trackPieceType == TrackPieceType.SubsceneTransition) ChangeSubscene(currentTrack!.ChangeToNextSubScene(piece.subscene));
        if (piece.trackPieceType == TrackPieceType.CityTransition) lastPortalZ = trackPieceZ;
        piece.RestoreHiddenObstacles();
        if (piece.Transform.Position.Z < FreeStart && piece.trackPieceType != TrackPieceType.Tutorial) piece.DeactivateObstacles(FreeStart, false);

        yield return PerformRecursiveRandomizer(piece.Object, true);

        piece.UpdateTrackFuncState(true);
        int activated = 0;
        foreach (var item in piece.objects)
        {
            if (!item.Object.IsActiveInHierarchy) continue;
            item.Activate();
            if (++activated % Pace == 0) yield return null;
        }
        piece.OnActive();
    }

    /// <summary>Decides all variants below an object and shows what was chosen, fixed scenery first and then from near to far.</summary>
    IEnumerator PerformRecursiveRandomizer(SceneObject parent, bool sortSpawnUpgrades)
    {
        var walk = _spareWalks.TryPop(out var spare) ? spare : new Walk();
        walk.Clear();
        var (source, spawnPoints, objectsToVisit) = (walk.Source, walk.SpawnPoints, walk.ToVisit);
        objectsToVisit.Add(parent);
        while (objectsToVisit.Count > 0)
        {
            var at = objectsToVisit[^1];
            objectsToVisit.RemoveAt(objectsToVisit.Count - 1);
            if (sortSpawnUpgrades && at.Get<SpawnUpgrade>() is { } chooser)
            {
                spawnPoints.Add(new(at, at.Position.Z, chooser));
                continue;
            }
            at.Get<SelectorOffset>()?.ChooseRandomOffset();
            source.Add(new(at, at.Position.Z));
            if (at.Get<Randomizer>() is { } randomizer) randomizer.PerformRandomizer(objectsToVisit);
            else
                for (int i = at.Children.Count - 1; i >= 0; i--) objectsToVisit.Add(at.Children[i]);
        }

        source.Sort(static (a, b) => IsLowPriority(a.Object) == IsLowPriority(b.Object) ? a.Z.CompareTo(b.Z) : IsLowPriority(a.Object) ? 1 : -1);
        for (int i = 0; i < source.Count; i++)
        {
            if (!source[i].Object.IsDestroyed && source[i].Object.Tag != KeepHide) source[i].Object.SetActive(true);
            if ((i + 1) % (ObjectsPerFrame * Pace) == 0) yield return null;
        }

        spawnPoints.Sort(static (a, b) => a.Z.CompareTo(b.Z));
        objectsToVisit.Clear();
        foreach (var point in spawnPoints) point.Chooser.PerformRandomizer(objectsToVisit);
        foreach (var chosen in objectsToVisit) chosen.SetActive(true);
        _spareWalks.Push(walk);
    }

    public static bool IsLowPriority(SceneObject thing) => thing.Layer != Layers.Fixed;
}
