/*
 * Moves a run from one city to another and blends the look of the world on the way home.
 * ChangeToNextCity finds the track for the current transition, and ChangeCity swaps it in, sets
 * the marks from which lengths are counted and hands the new pieces to the drawer. For city 0 it
 * also raises IsLerpDistort, after which Update calls lerpDistort each frame until the blend has
 * ended.
 */
namespace LarderLane;

/// <summary>From one city into the next.</summary>
partial class TrackController
{
    const float Overlap = 180, Gap = 180, BendWay = 360, FadeWay = 180, BendSpeed = 160;

    Renderer? curChangeCityRender;
    public float LerpDistortStartZ = float.PositiveInfinity;
    Vector4 preDistort;
    public bool IsLerpDistort;

    public bool CheckSubsceneRevivePoint() => GetCurrentSubScene()?.reviveBackPoint ?? false;

    public void ChangeToNextCity(bool isContinue)
    {
        int order = (int)Game.Instance.curTransType;
        RememberVisit(order);
        if (TrackOfOrder(order) is { } track) ChangeCity(track, isContinue);
        else GlobalInit.LogError($"{order} has not exit!!!");
    }

    public void ChangeCity(Track track, bool isContinue)
    {
        // The pieces must exist before the drawer gets them, so whatever the menu had no time to
        // build is built here at once.
        track.Complete();
        RandomizerHold.Initialize();
        currentTrack?.Restart(true);
        // Taken before currentTrack is replaced: it is the cover of the city being left that
        // lerpDistort fades out.
        curChangeCityRender = currentTrack?.changeCity;
        currentTrack = track;
        int order = track.City.order;
        if (order != 0)
        {
            Drawing.SetGlobal("_Distort", track.City.distort);
            track.changeCity?.Material.SetColor("_BlendColor", Color.White);
        }
        else
        {
            preDistort = Drawing.GetGlobal("_Distort");
            IsLerpDistort = true;
            LerpDistortStartZ = Character.Instance.z;
        }

        if (isContinue)
        {
            if (order == 0 && lastpiece != null)
            {
                // A last piece that is no gate is taken back, and the new track overlaps the old
                // by 180: with the end at 5000 and a last piece of 360, laying goes on at 4460.
                if (lastpiece.trackPieceType != TrackPieceType.CityTransition)
                {
                    lastpiece.Hide();
                    trackPieceZ -= lastpiece.zSize;
                    if (lastpiece.trackPieceType == TrackPieceType.Bonus) ChangeCityResetBonus();
                }
                trackPieceZ -= Overlap;
            }
            // The marks are set before the gap is added, so the gap counts towards the length of
            // the new city.
            lastCityZ = lastSubsceneZ = lastPortalZ = trackPieceZ;
            if (order >= 2) trackPieceZ += Gap;
        }
        else
        {
            lastCityZ = lastSubsceneZ = lastPortalZ = trackPieceZ = order == 0 ? 0 : Gap;
            track.SetTrackPosition();
        }
        // Stops pieces that are still being switched on bit by bit, before the drawer turns to the
        // new city.
        StopAllRoutines();
        trackPieces.SetTrackPieces(PreTrackOrder == 1 ? track.GetSubSceneByName(Game.Instance.BossTransSubSceneOrder) : track.DefaultSubscene);
        trackPieces.Initialize(0);
        willChangeMainMusic = true;
        CityModels.PutAwaySoon();
    }

    public void SetCharacterPosition(Character character)
    {
        bool further = Game.Instance.preTransType == CityTransitionType.FallingCity_Enter || currentTrack!.City.order != 0;
        character.z = trackPieceZ + (further ? Gap / 2 : 0);
        character.Object.Position = GetPosition(character.x, character.z);
    }

    /// <summary>Back in the main city the world bends slowly to its old form, and then what hid the change fades.</summary>
    void lerpDistort()
    {
        float z = Character.Instance.z, start = LerpDistortStartZ;
        var distort = currentTrack!.City.distort;
        if (z <= start + BendWay)
        {
            // Each step covers a share of what is left, so the blend comes near its goal without
            // surely reaching it; the exact value is set once the 360 are run.
            preDistort = Vector4.Lerp(preDistort, distort, Maths.Clamp01(Time.Delta * Game.Instance.currentSpeed / BendSpeed));
            Drawing.SetGlobal("_Distort", preDistort);
            return;
        }
        bool ended = z > start + BendWay + FadeWay;
        // Opacity falls evenly over 180: from a start at 0 it is 1 at z 360, 0.5 at 450 and 0 past
        // 540.
        curChangeCityRender?.Material.SetColor("_BlendColor", new(1, 1, 1, ended ? 0 : (start + BendWay + FadeWay - z) / FadeWay));
        Drawing.SetGlobal("_Distort", distort);
        if (!ended) return;
        IsLerpDistort = false;
        LerpDistortStartZ = float.PositiveInfinity;
    }
}
