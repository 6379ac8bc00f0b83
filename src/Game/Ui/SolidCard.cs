namespace LarderLane;

/// <summary>
/// A trading card with weight. It is where its rectangle is in size, place and turn, so that all that moves rectangles moves cards. It
/// shows its back until it is turned over.
/// </summary>
public sealed class SolidCard : Component
{
    const float Wide = 7, High = 10;

    static readonly string[] stars = ["star_1", "star_2", "star_3", "star_4", "star_5"];

    SceneObject? _body;
    SkinnedRenderer? _shape;
    float _turned = -1;

    /// <summary>The view in whose scene it lies.</summary>
    public PropView View = null!;

    /// <summary>From 0 for its back to 1 for its front.</summary>
    public float Turned;

    public void Print(Sprite? thing, Tone tone, SymbolQuality quality)
    {
        if (_body == null) Make();
        var (model, first, last) = quality switch
        {
            SymbolQuality.orange => ("card_gold", 0, 4),
            SymbolQuality.purple => ("card_violet", 1, 3),
            _ => ("card_blue", 2, 2),
        };
        _shape!.Model = Resources.Load<Model>("Models/Props/" + model);
        _shape.SetMaterial("picture", CardFaces.Get(thing, tone));
        for (int i = 0; i < stars.Length; i++) _shape.Show(stars[i], i >= first && i <= last);
        _turned = -1;
    }

    void Make()
    {
        _body = PropView.Prop("card_blue");
        _body.Active = Object.IsActiveInHierarchy;
        _body.SetParent(View.Stand, false);
        _shape = _body.Get<SkinnedRenderer>();
        _body.Get<ClipPlayer>()!.Play("flip");
        _body.Get<ClipPlayer>()!["flip"]!.Speed = 0;
    }

    protected override void OnEnable()
    {
        if (_body == null) return;
        _body.Active = true;
        Follow();
    }

    protected override void OnDisable()
    {
        if (_body == null) return;
        if (View.IsActiveAndEnabled) _body.Active = false;
        else PropView.Leave(this, _body);               // the whole screen goes, and the card with it
    }

    protected override void OnDestroy() => _body?.Destroy();
    protected override void LateUpdate() => Follow();

    void Follow()
    {
        if (_body == null) return;
        var (place, unit) = View.Locate(Transform.Position);
        float size = ((RectTransform)Transform).Rect.Width / Wide * unit * Transform.Scale.X / View.Transform.Scale.X;
        _body.LocalScale = new(MathF.Max(size, 0.0001f));
        var eye = View.Eye.Transform.Rotation;
        _body.Transform.Rotation = eye * Transform.Rotation * Maths.Euler(new(0, 180, 0));
        _body.Position = place - _body.Transform.Up * (High / 2 * size);
        if (_turned == Turned) return;
        _turned = Turned;
        var flip = _body.Get<ClipPlayer>()!["flip"]!;
        flip.NormalizedTime = MathF.Min(Turned, 0.9999f);
    }
}
