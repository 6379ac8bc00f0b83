namespace LarderLane;

/// <summary>Where a tow begins, or ends.</summary>
public sealed class SharkPickUp : BaseO, ISole<SharkPickUp>
{
    public static SharkPickUp? Instance => ISole<SharkPickUp>.Find();

    public bool IsEnter;

    /// <summary>Something on the quay that moves as the runner sets off.</summary>
    public ClipPlayer? qiaoAni;
    public Clip[] qiaoClips = [];

    /// <summary>Where the runner comes ashore.</summary>
    public Transform? EndTrans;

    public override void OnActivate() => Enabled = IsEnter;
    public override void OnDeactivate() => Enabled = false;

    protected override void OnTriggerEnter(Collider other)
    {
        if (!Character.IsBody(other)) return;
        if (IsEnter) Begin();
        else if (SharkRun.Instance is { isActive: true } tow)
        {
            tow.isInEnd = true;
            if (EndTrans != null) tow.SetEndSharkZ(EndTrans.Position.Z);
        }
    }

    /// <summary>Who is just taking off touches nothing.</summary>
    protected override void Update()
    {
        var game = Game.Instance;
        if (game.IsInFlypackMode && !game.character.characterCollider.Enabled && game.character.z > Transform.Position.Z) Begin();
    }

    void Begin()
    {
        Enabled = false;
        var game = Game.Instance;
        if (game.IsInFlypackMode) game.flypack.EndFly();                // nobody flies over the lagoon, where only the shark can carry him
        game.PickUpShark();
        if (qiaoClips is [var first, ..]) qiaoAni?.CrossFade(first.Name);
        SharkRun.Instance.isActive = true;
    }
}
