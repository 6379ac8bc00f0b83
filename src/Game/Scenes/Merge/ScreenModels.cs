/*
 * Builds the models shown on screens and the cameras that see them, all under one object far below
 * the world. Make fills a UIModelController with prefabs, anchors and cameras, then hangs those
 * same anchors and cameras into the tree. Layers tie them together: a camera sees only the layers
 * in its mask, so an anchor has to be on the layer of the camera meant to show it.
 */
namespace LarderLane;

/// <summary>
/// Where characters stand on screens: in front of cameras of their own, far below the world.
/// </summary>
static class ScreenModels
{
    public static SceneObject Make()
    {
        const float away = 40;
        var result = ResultSquare.Stand("GameOverAnchor");
        // The three roots stand on the same spot of the podium and differ only by name, made from
        // the enum's name: Quillo_Root and so on. Renaming a CharacterType renames its root.
        foreach (var who in (ReadOnlySpan<CharacterType>)[CharacterType.Quillo, CharacterType.Bexel, CharacterType.Tamsy])
            result.Holding(Place(who + "_Root", 0, ResultSquare.PodiumHeight, 0));
        // The stage comes back as an object for the tree, and through the out parameters as the
        // two references the controller needs.
        var wardrobe = HeroStage.Make(out var carousel, out var stage);
        var models = new UIModelController
        {
            ModelPrefab_Q = Resources.Load<SceneObject>("Characters/MenuQuillo")!,
            ModelPrefab_B = Resources.Load<SceneObject>("Characters/MenuBexel")!,
            ModelPrefab_T = Resources.Load<SceneObject>("Characters/MenuTamsy")!,
            ModelPrefab = Resources.Load<SceneObject>("Characters/Runner")!,
            CharacterAnchor = carousel, wardrobe = stage,
            GameOverAnchor = result,
            TryAnchor = new("TryAnchor") { Children = [Place("cur", 0, -2.05f, 48)] },
            UnlockCharAnchor = new("UnlockCharAnchor") { Children = [Place("cur", 0, -5, away)] },
            SubscribeAnchor = new("SubscribeAnchor") { Children = [Place("cur", 0, -4.4f, 31)] },
            CelebrationPopupAnchor = new("CelebrationPopupAnchor"), PauseScreenAnchor = new("PauseScreenAnchor"),
            TutorialPopupAnchor = new("TutorialPopupAnchor"),
            screenModels = Eye(CanvasOrder.ScreenModels, Layers.Hud3D), popupModels = Eye(CanvasOrder.PopupModels, Layers.PopupModels),
            square = new()
            {
                Enabled = false, Order = CanvasOrder.Square, LayerMask = Layers.Mask(Layers.Celebration), FieldOfView = 40, ShadowLength = 150,
                Look = new Look
                {
                    Sun = new(-0.5f, 0.9f, -0.7f), HazeNear = 70, HazeFar = 420, SkyTop = "2E94EB", SkyMiddle = "8FD4FA", Haze = "FFF0CF"
                },
            },
        };
        // Hud3D is the layer in the mask of screenModels, PopupModels the one in the mask of
        // popupModels. Both calls come after the places were added to the anchors.
        result.SetLayer(Layers.Hud3D);
        foreach (var anchor in (SceneObject[])[models.TryAnchor, models.UnlockCharAnchor, models.SubscribeAnchor, models.CelebrationPopupAnchor,
            models.PauseScreenAnchor, models.TutorialPopupAnchor]) anchor.SetLayer(Layers.PopupModels);
        // Places and cameras are all relative to this object, so it can be moved as a whole
        // without changing a picture. The cameras stand at its origin.
        return new("Screen Models")
        {
            LocalPosition = new(0, -2000, 0), Components = [models],
            Children =
            [
                wardrobe, models.GameOverAnchor, models.TryAnchor, models.UnlockCharAnchor, models.SubscribeAnchor,
                models.CelebrationPopupAnchor, models.PauseScreenAnchor, models.TutorialPopupAnchor, ResultSquare.Make(),
                new("Square Camera") { Components = [models.square] }, new("Screen Models Camera") { Components = [models.screenModels] },
                new("Popup Models Camera") { Components = [models.popupModels] },
            ],
        };

        // Turned by 180 degrees to face the camera, which stands at the origin and looks towards
        // larger z.
        static SceneObject Place(string name, float x, float y, float z) => new(name) { LocalPosition = new(x, y, z), LocalAngles = new(0, 180, 0) };
        // Starts disabled. It clears only depth, so its models are drawn over the picture that is
        // already there, and its order decides what lies beneath.
        static Camera Eye(int order, int layer) =>
            new()
            {
                Enabled = false, Order = order, ClearMode = ClearMode.Depth, LayerMask = Layers.Mask(layer), FieldOfView = 40, ShadowLength = 0,
                Look = new Look { Sun = new(-0.5f, 0.9f, -1) }
            };
    }
}
