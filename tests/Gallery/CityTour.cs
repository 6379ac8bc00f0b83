/*
 * Loads a city, takes the normal pieces of its sub-scenes and, for each wanted one, lays it on the
 * track among its neighbours and saves a picture from three places. The same piece objects are
 * moved again for each round and hidden after it. A round sets the look, places the pieces, then
 * steps the world and shows the window once for each picture.
 */
namespace LarderLane.Gallery;

/// <summary>Photographs every normal piece of a city's track from the run camera: Gallery FOLDER city:MainCity [part of a piece's name …].</summary>
static class CityTour
{
    static readonly float[] places = [10, 170, 330];

    public static void Take(string city, List<string> names, Window window, string folder)
    {
        using var world = new World(new() { HasWindow = true, Content = typeof(LarderLane.Program).Assembly });
        Log.Silent.Value = true;
        Drawing.Quality = Quality.High;
        world.Add(new SceneObject("Track Controller") { Components = [new TrackController(), new InitAssets()] });
        var load = world.Scenes.Load(city);
        load.AllowActivation = true;
        world.RunUntil(() => load.IsDone);
        TrackController.Instance.CompleteCities();
        var pieces = TrackController.Instance.trackDict[city].City.subScenes.SelectMany(static scene => scene.trackPieces[TrackPieceType.Normal])
            .ToList();
        var camera = Sets.Camera(default, new(0, -20, 63), 60);
        for (int i = 0; i < pieces.Count; i++)
        {
            if (names.Count > 0 && !names.Exists(name => pieces[i].Name.Contains(name, StringComparison.OrdinalIgnoreCase))) continue;
            var profile = Array.Find(Atlas.All, profile => profile.Scene == city)!;
            // Sub-scene 1 gets the sky below when the profile has one, otherwise the usual sky.
            Drawing.Look = (pieces[i].subscene == 1 ? profile.SkyBelow ?? profile.Sky : profile.Sky).look;
            var neighbours = pieces.FindAll(other => other.subscene == pieces[i].subscene);
            int at = neighbours.IndexOf(pieces[i]);
            // Starts one piece length before zero, so that the photographed piece itself begins at
            // 0: with 240 for the one before, the first goes to -240. The index wraps, so the
            // first piece has the last one before it.
            float z = -neighbours[(at - 1 + neighbours.Count) % neighbours.Count].zSize;
            for (int next = -1; next < 3; next++)
            {
                var piece = neighbours[(at + next + neighbours.Count) % neighbours.Count];
                piece.Object.Position = new(0, 0, z);
                if (piece.Object.GetInChildren<LaneOrder>() is { } order) order.Always = 0;             // with all that can stand there
                Randomizer.Decide(piece.Object);
                z += piece.zSize;
            }
            var track = TrackController.Instance.trackDict[city];
            InitAssets.Instance.ShowCity(track.Profile!, track.Profile!.SkyBelow != null && pieces[i].subscene == 1);
            for (int place = 0; place < places.Length; place++)
            {
                camera.Position = new(0, 30, places[place] - 38);
                world.Step(1 / 60f);
                // Asked for before Show, which brings the picture to be saved. The running number
                // i keeps names apart when pieces share one.
                window.SaveNext(Path.Combine(folder, $"{pieces[i].subscene}-{i:00}-{pieces[i].Name.Replace(' ', '-')}-{place}.png"));
                window.Show();
            }
            Console.WriteLine($"{pieces[i].Name}: {Drawing.Counts.Calls} calls, {Drawing.Counts.Pieces} pieces, {Drawing.Counts.Triangles} triangles");
            foreach (var piece in neighbours) piece.Hide();
        }
    }
}
