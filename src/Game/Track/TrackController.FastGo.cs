/*
 * Runs the head start as one routine: it covers the picture, moves the runner to z 10050, lets
 * track be laid there and uncovers him again. Curtain finds and switches the effects, while fastgo
 * sets the timing. The order matters, since the jump must happen while the tunnel hides it, and
 * the tunnel may end only under full white. FoceToExitGoFast breaks off at any point and puts back
 * the collider, the screens and the effects.
 */
namespace LarderLane;

/// <summary>The head start that skips a good part of the track behind a curtain of speed.</summary>
partial class TrackController
{
    /// <summary>
    /// The division is between whole numbers, so SkipSeconds is 76.
    /// </summary>
    const int SkipDistance = 10000, SkipSeconds = SkipDistance / 130, ObstaclesCleared = 2000;
    const float fadeUpTime = 1, waitTime = 1.5f, StayTime = 1.7f;

    Routine? fastGoCoroutine;

    /// <summary>
    /// A second call stops the first routine, so two never move the runner at once.
    /// </summary>
    public void FastGo()
    {
        fastGoCoroutine?.Stop();
        fastGoCoroutine = StartRoutine(fastgo());
    }

    /// <summary>What covers the picture meanwhile: the curtain, and the speed effect with a camera of its own.</summary>
    sealed class Curtain
    {
        readonly ParticleSystem? _speed = CharacterCamera.Instance.fastgoEffect;
        readonly SceneObject? _rush, _cloth;

        /// <summary>
        /// Looks the parts up anew each time; a part that is not found stays null, and the methods
        /// below pass over it.
        /// </summary>
        public Curtain()
        {
            var place = _speed?.Object.Parent?.Parent;
            _rush = place?.Find("VFX_GoFast/zhu_fastgo");
            _cloth = place?.Find("VFX_GoFast/zhu_default");
        }

        public void Show(bool on) => _cloth?.SetActive(on);
        /// <summary>
        /// Light 0 is black and 1 is white. Alpha is clamped, so a caller's clock may run past 1.
        /// </summary>
        public void Blend(float light, float alpha) => _cloth?.Get<Cloth>()?.Color = new(light, light, light, Maths.Clamp01(alpha));

        public void Rush()
        {
            if (_speed?.Object.Parent is { } own)
            {
                own.SetActive(true);
                if (own.Get<Camera>() is { } camera) camera.Enabled = true;
                _speed.Play();
            }
            _rush?.SetActive(true);
            // The tunnel covers the picture from here on, so the cloth is hidden until fastgo
            // shows it again.
            Show(false);
        }

        public void EndRush()
        {
            _rush?.SetActive(false);
            _speed?.Stop();
            _speed?.Object.Parent?.SetActive(false);
        }
    }

    IEnumerator fastgo()
    {
        var (game, character, curtain) = (Game.Instance, Character.Instance, new Curtain());
        var screens = UIScreenController.Instance;
        if (screens?.GetCurrentPopupName() == "PausePopup")
        {
            game.isPauseOutctl = true;
            screens.ClosePopup();
            screens.PushScreen(nameof(UITypeName.IngameUI));
        }
        character.SwitchOffBody();                                  // nothing on the way that is skipped may carry him off
        XAudioPlayer.Instance.playSound("sfx_ui_cross");
        ShowScreens(false);
        TipManager.ShowTip(TipMode.HeadFly_SocreBg);
        RemovePieceObstacles(character.characterRoot.Position.Z + ObstaclesCleared, false);
        ScoreForSkipped();
        game.ChangeCurrentSpeed(SkipSeconds);
        curtain.Blend(0, 0);
        curtain.Show(true);

        bool rushing = false;
        for (float clock = 0; clock < fadeUpTime;)
        {
            // The clock runs at double speed, so the fade to black takes half a second and the
            // tunnel starts after about 0.45 s.
            clock += 2 * Time.Delta;
            curtain.Blend(0, clock);
            if (clock > 0.9f && !rushing)
            {
                rushing = true;
                curtain.Rush();
                RacePlayer.Instance?.StopRun(false);                // left behind, or he would be seen through the tunnel
            }
            yield return null;
        }
        for (float clock = 0; clock < StayTime; clock += Time.Delta) yield return null;

        // With the marks at 0 and the track at 10000, the skipped way counts as length run, so a
        // sub-scene or city may be due to end with the first pieces laid here.
        lastPortalZ = lastCityZ = lastSubsceneZ = 0;
        trackPieceZ = SkipDistance;
        character.z = SkipDistance + 50;
        character.Object.Position = GetPosition(character.x, character.z);
        Physics.Teleported(character.Object);
        CharacterCamera.Instance.Reset(character.Transform.Position, Quaternion.Identity, true);
        trackPieces.Initialize(0);
        yield return null;

        // Reaches only pieces already laid. The cleared way grows with speed: up to z 10600 at
        // half the top speed and 11200 at full.
        RemovePieceObstacles(game.currentSpeed * 1200 / game.speed.max + SkipDistance, false);
        character.characterCollider.Enabled = true;                 // behind the curtain he may come to a lagoon or a mine, whose gates need him
        curtain.Blend(0, 0);
        curtain.Show(true);
        yield return null;
        // Starts at one frame's time because the yield above has already waited for one.
        for (float clock = Time.Delta; clock < 0.5f; clock += Time.Delta) yield return null;      // the tunnel goes on until light covers it
        Lift(character, 2);
        curtain.Blend(1, 0);

        bool ended = false;
        for (float clock = 0; clock < waitTime - 0.1f;)
        {
            clock += Time.Delta;
            game.LayTrackChunks();
            if (clock > 0.5f && !ended)
            {
                ended = true;
                curtain.EndRush();
                TipManager.CloseTip(TipMode.HeadFly_SocreBg);
            }
            // White rises to full at 0.5 s and then falls to about 0.1 at 1.4 s, when the cloth is
            // hidden. The tunnel is switched off just after the peak, where the change cannot be
            // seen.
            curtain.Blend(1, clock < 0.5f ? 2 * clock : 1.5f - clock);
            yield return null;
        }
        Lift(character, 5);
        curtain.Show(false);
        ShowScreens(true);
        // Cleared before the last wait: the head start counts as over, and a new one does not stop
        // this final Lift.
        fastGoCoroutine = null;
        yield return Wait.Seconds(1);
        Lift(character, 10);
    }

    static void ShowScreens(bool on)
    {
        if (UIScreenController.Instance?.screenAnchor?.Get<Canvas>() is { } canvas) canvas.Enabled = on;
    }

    /// <summary>The ground may not have been there in time.</summary>
    static void Lift(Character character, float height)
    {
        var at = character.Object.Position;
        if (at.Y < 0) character.Object.Position = at with { Y = height };
    }

    /// <summary>
    /// Tops the score up by half the best score less 1250 for each point of the multiplier, never
    /// below 0. A best of 100000 with multiplier 10 gives 50000 - 12500 = 37500; a best of 20000
    /// gives nothing. The score missions are told the same number.
    /// </summary>
    static void ScoreForSkipped()
    {
        var player = PlayerInfo.Instance;
        int bonus = Math.Max(0, player.highestScore / 2 - player.scoreMultiplier * SkipDistance / 8);
        GameStats.Instance.score += bonus;
        foreach (var mission in (ReadOnlySpan<MissionType>)[MissionType.ScoreTask, MissionType.Score, MissionType.NoCoinsWithoutScore,
            MissionType.NoRollsWithoutScore, MissionType.NoJumpsWithoutScore])
            TasksManager.Instance.PlayerDidThis(mission, bonus);
    }

    public void FoceToExitGoFast()
    {
        // The collider is touched only while a head start runs, as fastgo may have been stopped
        // before it switched it on again. The rest is done in either case.
        if (fastGoCoroutine != null) Character.Instance.characterCollider.Enabled = true;
        fastGoCoroutine?.Stop();
        fastGoCoroutine = null;
        var curtain = new Curtain();
        curtain.EndRush();
        curtain.Show(false);
        TipManager.CloseTip(TipMode.HeadFly_SocreBg);
        ShowScreens(true);
    }
}
