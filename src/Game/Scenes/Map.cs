/*
 * Builds the city map as one root object with a controller, a camera, three inactive character
 * slots, clouds and weather. The controller is created first and collects references to these
 * parts, and the same instances are then hung beneath the root. Weather is made from the clouds,
 * so it has to follow them.
 */
namespace LarderLane;

static class Map
{
    /// <summary>The map of the cities, far beside the streets.</summary>
    [Scene("Map")]
    static IEnumerable<SceneObject> Make()
    {
        const float away = 1000;
        var controller = new FoodMapController
        {
            mapCamera = new()
            {
                Enabled = false, Order = CanvasOrder.Map, Orthographic = true, OrthographicSize = MapView.Height / MapView.Unit / 2, Far = away * 2,
                ShadowLength = 0, IsSharp = true,
                Look = new() { Sun = new(-0.69f, 0.72f, 0.04f), HazeNear = away * 10, HazeFar = away * 20 },
            },
        };
        var eye = new SceneObject("Map Camera") { LocalAngles = MapView.Angles, Components = [controller.mapCamera] };
        // Backs off 1000 units against the view, which puts the root's origin midway to the far
        // plane at 2000. The angles must be set before Forward is read.
        eye.LocalPosition = controller.CameraPlace = -away * eye.Transform.Forward;
        controller.mapCharacter = new();
        controller.Guests = [new(), new()];
        controller.Clouds = MapClouds.Make();
        controller.Weather = MapWeather.Make(controller.Clouds);
        yield return new("Map")
        {
            LocalPosition = new(4000, 0, 0), Components = [controller],
            Children =
            [
                eye, controller.Clouds.Object, controller.Weather.Object,
                .. ((MapCharacter[])[controller.mapCharacter, .. controller.Guests]).Select(static somebody => new SceneObject("Map Character")
                {
                    Active = false, Components = [somebody]
                }),
            ],
        };
    }
}
