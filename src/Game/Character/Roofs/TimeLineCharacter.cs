namespace LarderLane;

/// <summary>The doubles who act in the cut-scenes on the roofs, dressed like the runner.</summary>
public sealed class TimeLineCharacter : Component, ISole<TimeLineCharacter>
{
    public static TimeLineCharacter? instance => ISole<TimeLineCharacter>.Instance;

    public CustomizeControl quilloCustomize = null!, bexelCustomize = null!, tamsyCustomize = null!;
    public Transform CM_V1LookAt_Quillo = null!, CM_V1LookAt_Bexel = null!, CM_V1LookAt_Tamsy = null!;

    /// <summary>The roots; each has a child "speedEffect".</summary>
    public SceneObject quilloObj = null!, bexelObj = null!, tamsyObj = null!;
    public SceneObject? Cape;

    /// <summary>The speed effect of who acts now, with all its parts and their colours.</summary>
    public ParticleSystem? speedEffect;
    public readonly List<ParticleSystem> speedUpEndlessParticles = [];
    public readonly List<Color> speedUpEndlessParticleOriColors = [];

    public SceneObject? Of(int character) => character switch { 0 => quilloObj, 1 => bexelObj, 2 => tamsyObj, _ => null };

    public void Dress(int character, int skin)
    {
        foreach (var set in (ReadOnlySpan<CustomizeControl>)[quilloCustomize, bexelCustomize, tamsyCustomize]) set.Object.SetActive(false);
        for (int who = 0; who < 3; who++) Of(who)?.SetActive(who == character);
        if (Of(character) is not { } actor) return;
        var (shown, face) = character switch
        {
            0 => (quilloCustomize, CM_V1LookAt_Quillo),
            1 => (bexelCustomize, CM_V1LookAt_Bexel),
            _ => (tamsyCustomize, CM_V1LookAt_Tamsy),
        };
        shown.Object.SetActive(true);
        shown.ChangeSkin(skin);
        TimeLineCamera.instance!.SetCM_V1LookAt(face);
        if (character == 0) Cape?.SetActive(skin == MenuFigure.CapeSkin);
        TakeSpeedEffectOf(actor);
    }

    void TakeSpeedEffectOf(SceneObject actor)
    {
        for (int i = 0; i < speedUpEndlessParticles.Count; i++) speedUpEndlessParticles[i].StartColor = speedUpEndlessParticleOriColors[i];
        speedEffect = actor.Find("speedEffect")!.Get<ParticleSystem>()!;
        speedUpEndlessParticles.Clear();
        speedUpEndlessParticleOriColors.Clear();
        speedEffect.Object.GetAllInChildren(speedUpEndlessParticles);
        foreach (var part in speedUpEndlessParticles) speedUpEndlessParticleOriColors.Add(part.StartColor);
        ShowSpeed(0);
    }

    /// <summary>How much there is to see of the sprint, from 0 to 1. The root itself is never seen.</summary>
    public void ShowSpeed(float share)
    {
        for (int i = 0; i < speedUpEndlessParticles.Count; i++)
        {
            var colour = speedUpEndlessParticleOriColors[i];
            speedUpEndlessParticles[i].StartColor = colour with { A = i == 0 ? 0 : colour.A * share };
        }
    }
}
