namespace LarderLane;

/// <summary>The helmets that the runner puts on.</summary>
static class HelmetModels
{
    /// <summary>Opened this far, the visor leaves the face free; ski goggles move less.</summary>
    const float Open = -75, GogglesOpen = -36;

    public static SceneObject Make(string model, CharacterModel runner)
    {
        float open = model == "helmet_snow" ? GogglesOpen : Open;
        // it drops onto the head, the hands press it down, and the visor flies open
        var player = new ClipPlayer
        {
            DefaultClip = new Clip("helmet_rest", 1.2f, WrapMode.Loop).Turn("visor", (0, new(open, 0, 0)), (0.6f, new(open + 4, 0, 0)), (1.2f, new(open, 0, 0))),
            Clips =
            [
                new Clip("helmet_on", 0.8f)
                    .Move("shell", Easing.InCubic, (0, new(0, 4, 0)), (0.16f, default), (0.8f, default))
                    .Scale("shell", (0, 0.6f), (0.16f, 1), (0.24f, 1.12f), (0.34f, 1), (0.8f, 1))
                    .Turn("visor", (0, default), (0.46f, default), (0.6f, new(open - 14, 0, 0)), (0.8f, new(open, 0, 0))),
            ],
        };
        var helmet = new SceneObject("Helmet")
        {
            Components =
            [
                player, new HelmetRendering { own = ClipLists.OfHelmet(runner.characterAnimation!, player) },
                new Doffing { look = runner.currentRender },
            ],
            Children = [new("shell")
            {
                Components = [new SkinnedRenderer { Model = Resources.Load<Model>("Models/Props/" + model) }],
                Children = [new("visor") { LocalPosition = new(0, 0.35f, 0), LocalAngles = new(open, 0, 0) }],
            }],
        };
        helmet.SetLayer(Layers.Character);
        return helmet;
    }
}
