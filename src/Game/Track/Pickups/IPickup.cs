namespace LarderLane;

/// <summary>Something to pick up. It is shown with its piece of track, and hidden when it is taken or left behind.</summary>
public abstract partial class IPickup : BaseO
{
    public Collider? pickupCollider;
    public Renderer? meshRenderer, skinmeshRender;
    public Glow? glow;

    /// <summary>Effects shown with the pickup; those in the second list are only stopped, not hidden, with it.</summary>
    public List<ParticleSystem> particles = [], noHideParticles = [];
    public ParticleSystem? particle;
    public Action? setVisibleAct;
    public bool canPickup;

    /// <summary>The place on the track that has fetched this from the pool.</summary>
    public GetPoolEntity? tempPoolEntity;

    public override void OnActivate() => Show(true);
    public override void OnDeactivate() => Show(false);

    public virtual void Activate()
    {
        Object.SetActive(true);
        Show(true);
    }

    public virtual void Deactivate()
    {
        Show(false);
        Object.SetActive(false);
    }

    /// <summary>The runner has touched it.</summary>
    public virtual void NotifyPickup(PickupParticles particles)
    {
        CacheSelf();
        Show(false);
    }

    protected void Show(bool visible)
    {
        SetVisible(visible);
        canPickup = visible;
    }

    public void SetVisible(bool visible)
    {
        if (meshRenderer != null) meshRenderer.Enabled = visible;
        if (skinmeshRender != null) skinmeshRender.Enabled = visible;
        glow?.SetVisible(visible);
        if (visible) setVisibleAct?.Invoke();
        if (pickupCollider != null) pickupCollider.Enabled = visible;
        UpdateParticleState(visible);
    }

    public void UpdateParticleState(bool on)
    {
        foreach (var effect in particles) Switch(effect, on, noHideParticles.Contains(effect));
        if (particle != null) Switch(particle, on, false);

        static void Switch(ParticleSystem effect, bool on, bool staysShown)
        {
            if (on)
            {
                effect.Object.SetActive(true);
                effect.Play();
                return;
            }
            effect.Stop();
            effect.Object.SetActive(staysShown);
        }
    }

    public void SetTempPoolEntity(GetPoolEntity slot) => tempPoolEntity = slot;

    /// <summary>Back to the pool, if it came from there. Its place forgets it: another may show it next.</summary>
    protected void CacheSelf()
    {
        if (tempPoolEntity == null) return;
        tempPoolEntity.Forget();
        tempPoolEntity = null;
        PickupCache();
    }

    public void PickupCache() => GameLogic.EffectCache(Object);
}
