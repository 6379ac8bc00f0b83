namespace LarderLane;

/// <summary>A ride on a raft, until something ends it.</summary>
public sealed class Raft : CharacterAttachment<Raft>
{
    const float JumpAtEnd = 10, ViewOnStart = 5, ViewOnEnd = -3;

    public bool IsActive, isAllowed = true;

    /// <summary>What the runner stands on.</summary>
    public SceneObject? raft;

    public event Action? _OnEndRaft;
    public event Action<SceneObject>? OnSwitchToRoft;

    static Character character => Character.Instance;
    static CharacterModel characterModel => character.characterModel;
    static SceneObject roftRoot => characterModel.raftRoot!.Object;

    public void OnEndRaft() => _OnEndRaft?.Invoke();

    public override bool ShouldPauseInFlypack => true;

    public override void Pause()
    {
        base.Pause();
        roftRoot.Active = false;
    }

    public override void Resume()
    {
        base.Resume();
        roftRoot.Active = true;
    }

    public override void Reset()
    {
        base.Reset();
        character.Protect();
        roftRoot.Active = true;
    }

    public override IEnumerator Begain()
    {
        if (!isAllowed) yield break;
        GetOn();
        while (Stop == StopFlag.DONT_STOP)
        {
            if (character.IsGrounded.Value) AudioPlayer.Instance?.PlaySound("water_board", false);
            yield return null;
        }
        GetOff();
    }

    void GetOn()
    {
        TasksManager.Instance.PlayerDidThis(MissionType.Raft, 1);
        (Paused, Stop) = (false, StopFlag.DONT_STOP);
        if (character.isStumbling) character.StopStumble();
        IsActive = character.immuneToCriticalHit = true;
        roftRoot.Active = true;
        raft ??= RaftModel.Make(characterModel.characterAnimation!);
        characterModel.SetRaft(raft);
        Show("water_splash", ViewOnStart);
        OnSwitchToRoft?.Invoke(raft);
    }

    void GetOff()
    {
        IsActive = character.immuneToCriticalHit = false;
        characterModel.RemoveRaft();
        raft?.Destroy();
        raft = null;
        Show("water_splash", ViewOnEnd);
        OnEndRaft();
        character.ThrowUp(JumpAtEnd);
    }

    static void Show(string sound, float view)
    {
        if (!Game.Instance.IsInGame.Value) return;
        AudioPlayer.Instance?.PlaySound(sound, true);
        Game.Instance.characterCamera.CameraBreath?.Push(view);
    }
}
