namespace LarderLane;

/// <summary>One character: a skeleton with a mesh for each skin, and perhaps a pose to stand in.</summary>
public sealed class CustomizeControl : Component
{
    public SkinnedRenderer? body;
    public List<SkinnedRenderer> Skins = [];

    /// <summary>A pose as numbers, or as a frame of a clip.</summary>
    public AnimationClipData? clipdata;
    public bool adjustAnimation;
    public Clip? animClip;
    public int frame, totalFrame;
    public ClipPlayer? anim;

    protected override void Awake() => anim = GetInParents<ClipPlayer>();

    protected override void OnEnable()
    {
        if (!adjustAnimation)
        {
            ResetTransform();
            return;
        }
        if (anim == null || animClip == null) return;
        var state = anim.AddClip(animClip);
        anim.DefaultClip = animClip;
        anim.Play(state.Name);
        (state.Time, state.Speed) = (totalFrame <= 0 ? 0 : (float)frame / totalFrame, 0);
    }

    protected override void OnDisable()
    {
        if (adjustAnimation && animClip != null) anim?.RemoveClip(animClip.Name);
    }

    /// <summary>For figures whose skins' objects come and go.</summary>
    public void ChangeSkin(int index)
    {
        foreach (var skin in Skins) skin.Object.SetActive(false);
        if (index >= Skins.Count) return;
        Skins[index].Object.SetActive(true);
        Skins[index].Enabled = true;
    }

    /// <summary>For figures whose skins' objects all stay active.</summary>
    public void ChangeSkinPro(int index)
    {
        foreach (var skin in Skins) skin.Enabled = false;
        if (index >= Skins.Count) return;
        Skins[index].Get<Skin>()?.Wear();
        Skins[index].Enabled = true;
    }

    public void ResetTransform()
    {
        if (clipdata == null || anim == null) return;
        foreach (var data in clipdata.datas)
            if (anim.Object.Find(data.path) is { } bone) data.ApplyTo(bone.Transform);
    }
}
