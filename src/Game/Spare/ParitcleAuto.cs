/*
 * Play borrows an effect from GameLogic, hangs it below this object and hands it back after
 * backTime, while Stop hands it back at once. A non-null ps means that an effect is on loan.
 */
namespace LarderLane;

/// <summary>Borrows a puff of smoke or a burst of sparkles for a short while.</summary>
public sealed class ParitcleAuto : Component
{
    public ParticleSystem? ps;
    public bool IsYanWu;
    public float backTime = 2;

    public void Play()
    {
        GetPs();
        if (ps == null) return;
        ps.Play();
        DelayInvoke.delayDo(GiveBack, backTime);
    }

    public void GetPs()
    {
        if (GameLogic.EffectGet(IsYanWu ? GameNode.FX_Tovin_yanwu : GameNode.FX_Tovin_lizi) is not { } effect) return;
        effect.SetParent(Object, false);
        effect.LocalPosition = Vector3.Zero;
        effect.LocalScale = Vector3.One;
        effect.Transform.LocalRotation = Quaternion.Identity;
        ps = effect.GetInChildren<ParticleSystem>();
    }

    public void Stop()
    {
        ps?.Stop();
        GiveBack();
    }

    void GiveBack()
    {
        if (ps != null) GameLogic.EffectCache(ps.Object);
        // Forgetting the effect makes a further GiveBack harmless, as when the delayed one comes
        // after Stop.
        ps = null;
    }
}
