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

    protected override void OnTriggerEnter(Collider other)
    {
        if (!Character.IsBodyOrFlight(other)) return;
        var tow = SharkRun.Instance;
        if (IsEnter && !tow.isActive)
        {
            var game = Game.Instance;
            if (game.IsInFlypackMode) game.flypack.EndFly();            // nobody flies over the lagoon, where only the shark can carry him
            game.PickUpShark();
            if (qiaoClips is [var first, ..]) qiaoAni?.CrossFade(first.Name);
            tow.isActive = true;
        }
        else if (!IsEnter && tow.isActive)
        {
            tow.isInEnd = true;
            if (EndTrans != null) tow.SetEndSharkZ(EndTrans.Position.Z);
        }
    }
}
