namespace LarderLane;

/// <summary>Forward over a gap at the end of a rope, which flies back when the runner has let go.</summary>
public sealed class Swing : Ride<Swing>
{
    const float LetsGoAfter = 50, ExtraSpeed = 100, RopeBack = 900, Slack = 5, CameraBelow = 18, FallSpeed = -100;

    // ---- this swing

    public float SwingHeight = 100, SwingDistance = 350, SwingSpeed = 180, endZ = -1;
    public Curve curve = Curve.Constant(0), speedcurve = Curve.Constant(0);
    public Clip? SwingAni;
    public Transform? sling;

    /// <summary>The rope has let go: the runner can choose a lane.</summary>
    public bool ctl;

    public void SetSwingData(float height, float distance, Curve heightCurve, Clip clip, float speed, Curve speedCurve, Transform sling)
    {
        (SwingHeight, SwingDistance, curve, SwingAni, SwingSpeed, speedcurve, this.sling) = (height, distance, heightCurve, clip, speed, speedCurve, sling);
        if (!Player.HasClip(clip.Name)) Player.AddClip(clip);
    }

    static ClipPlayer Player => CharacterRendering.Instance.characterAnimation;

    public override IEnumerator Begin()
    {
        float height = Grab(), way = 0, angle = 0;
        while (character.z < endZ)
        {
            float speed = SwingSpeed + speedcurve.Evaluate(way / SwingDistance) * ExtraSpeed;
            way += speed * Time.Delta;
            var place = MoveAhead(speed);
            place.Y += curve.Evaluate(way / SwingDistance) * SwingHeight + height;
            if (sling != null && sling.Position.Z <= character.z)
            {
                ctl |= way > LetsGoAfter;
                angle = way > LetsGoAfter ? angle - RopeBack * Time.Delta : -Slack - AngleToHand(sling);
                sling.Rotation = Maths.Euler(angle, 0, 0);
            }
            Place(place, place - new Vector3(0, CameraBelow, 0));
            characterCamera.SetCameraTransition(CameraFollowMode.SpeedDown, 1);
            yield return null;
        }
        character.verticalSpeed = FallSpeed;
        character.isFalling = true;
        Abandon();
        BackToGround();
    }

    float Grab()
    {
        endZ = character.z + SwingDistance;
        character.inAirJump = character.IsGrounded.Value = ctl = false;
        AudioPlayer.Instance?.PlaySound("swing_rope", true);
        LeaveGround();
        characterCamera.BeginRide(character.Transform.Position.Y - CameraBelow);
        characterController.DetectCollisions = false;
        isActive = true;
        characterCamera.StartPostionY = characterCamera.Transform.Position.Y;
        characterCamera.SetCameraTransition(CameraFollowMode.Normal, 1);
        if (SwingAni is { } clip)
        {
            if (Player[clip.Name] is { } state) state.Time = 0;
            Player.Play(clip.Name);
            Player.CrossFadeQueued(CharacterRendering.Instance.animations.Hangtime, 0.2f);
        }
        return character.Transform.Position.Y;
    }

    static float AngleToHand(Transform rope)
    {
        if (character.characterModel.meshCoinMagnet is not { } hand) return 0;
        var way = Vector3.Normalize(hand.Transform.Position - rope.Position);
        return MathF.Acos(Math.Clamp(-way.Y, -1, 1)) * Maths.Degrees;
    }

    public override void Abandon()
    {
        base.Abandon();
        ctl = false;
        endZ = -1;
    }

    public override void HandleSwipe(SwipeDir swipeDir, bool withoutCtl)
    {
        if (ctl) Steer(swipeDir);
    }
}
