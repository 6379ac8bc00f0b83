namespace LarderLane;

static partial class Scenes
{
    [Scene("Showroom")]
    static IEnumerable<SceneObject> MakeShowroom()
    {
        yield return new SceneObject("Music") { Components = [new AudioSource { Clip = Resources.Load<AudioClip>("Music/Start_station_bg"), Loop = true, Volume = 0.5f, PlayOnAwake = true }] };
    }
}
