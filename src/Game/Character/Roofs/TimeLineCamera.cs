namespace LarderLane;

/// <summary>The cameras of the cut-scenes on the roofs. Two of them follow the run camera, so that the view can be handed back unseen.</summary>
public sealed class TimeLineCamera : Component, ISole<TimeLineCamera>
{
    public static TimeLineCamera? instance => ISole<TimeLineCamera>.Instance;

    public VirtualCamera CM_V1 = null!, CM_V0 = null!, CM_V2 = null!, CM_DownRooofToNormal = null!, CM_UpRooofToNormal_Bexel = null!;

    /// <summary>What draws, and the scenes whose pictures it draws.</summary>
    public Camera lens = null!;
    public TimeLinePlayer[] scenes = [];

    /// <summary>The first view goes on as the run's did, and comes to rest.</summary>
    const float SecondsToStop = 0.15f;
    float _speed;

    static Camera runCamera => CharacterCamera.Instance.Camera;

    /// <summary>Begins where the run camera is.</summary>
    public void SetCM_V0Value()
    {
        CM_V0.TakePlaceOf(runCamera.Transform);
        _speed = Game.Instance.currentSpeed;
        foreach (var camera in (ReadOnlySpan<VirtualCamera>)[CM_V1, CM_V0, CM_V2, CM_DownRooofToNormal, CM_UpRooofToNormal_Bexel])
            camera.FieldOfView = runCamera.FieldOfView;
    }

    public void SetCM_V1LookAt(Transform target) => CM_V1.LookAt = CM_V2.LookAt = target;
    public void SetCM_V2Value(Transform place) => CM_V2.TakePlaceOf(place);
    public VirtualCamera CM_V1_Instance() => CM_V1;

    public void SetCharacterCamerToCM_V1(Transform target)
    {
        runCamera.Transform.Position = CM_V1.Transform.Position;
        runCamera.Transform.LookAt(target.Position);
    }

    /// <summary>Both cameras on the ground stand where the street is widest.</summary>
    public void StandBeside(Vector3 lane)
    {
        float side = lane.X > 0 ? -1 : 1;
        CM_V1.Transform.Position = lane + new Vector3(side * 25, 11, 15);
        CM_V2.Transform.Position = lane + new Vector3(side * 28, 26, 36);
    }

    protected override void LateUpdate()
    {
        CM_V0.Transform.Position += new Vector3(0, 0, _speed * Time.Delta);
        _speed *= MathF.Exp(-Time.Delta / SecondsToStop);
        CM_DownRooofToNormal.TakePlaceOf(runCamera.Transform);
        CM_UpRooofToNormal_Bexel.TakePlaceOf(runCamera.Transform);
        foreach (var scene in scenes)
            if (scene.IsPlaying) scene.Show(lens);
    }
}
