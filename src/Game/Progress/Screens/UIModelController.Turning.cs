/*
 * Turns the carousel by one place. Turn and TurnBack hang two models under new anchors, shift the
 * three fields at once and start three routines: two glide local positions to zero, the third
 * slides the leaver out and a newcomer in. Replace is given the newcomer's name and skin only once
 * the leaver is out, so ShowMenuCharacterModel has to set the neighbours before then. ClearModels
 * calls ResetTurn first, so that no routine lends a model afterwards.
 */
namespace LarderLane;

/// <summary>
/// The carousel turns: all three glide one place on, the one who leaves slides out and comes back on the other side as somebody else.
/// The caller names the new middle in the same frame, so that it is known who that is.
/// </summary>
partial class UIModelController
{
    const float WayOut = 20;

    readonly List<Routine> _glides = [];

    public bool TurnOn, Turnoff;

    /// <summary>Share of the way in a second, and how near is there.</summary>
    public float MoveSpeedchar = 18, charMoveDis = 0.1f;

    public bool IsInTurning() => TurnOn || Turnoff;

    /// <summary>Nobody glides on: who is needed elsewhere would be moved there too.</summary>
    public void ResetTurn()
    {
        foreach (var glide in _glides) glide.Stop();
        _glides.Clear();
        // Stopped routines no longer reach the lines that drop these flags.
        TurnOn = Turnoff = false;
    }

    /// <summary>
    /// After Turn the Next anchor stays empty until the newcomer is brought, so this refuses a
    /// further turn in either direction; after TurnBack the Previous anchor does the same.
    /// </summary>
    public bool RetChoose() =>
        CharacterAnchor.Find(Previous) is { Children.Count: > 0 } && CharacterAnchor.Find(Current) is { Children.Count: > 0 }
            && CharacterAnchor.Find(Next) is { Children.Count: > 0 };

    public bool Turn()
    {
        if (TurnOn && Turnoff || !RetChoose()) return false;
        TurnOn = true;
        Move(nextCharacter, Current);
        Move(curCharacter, Previous);
        (preCharacter, curCharacter, nextCharacter) = (curCharacter, nextCharacter, preCharacter);
        // The fields are shifted by now, so curCharacter is the former next one. The old middle
        // watches it and stops when it has arrived.
        Begin(Glide(curCharacter!, curCharacter!), Glide(preCharacter!, curCharacter!), PreToNextPos());
        return true;
    }

    public bool TurnBack()
    {
        if (TurnOn && Turnoff || !RetChoose()) return false;
        Turnoff = true;
        Move(preCharacter, Current);
        Move(curCharacter, Next);
        (preCharacter, curCharacter, nextCharacter) = (nextCharacter, preCharacter, curCharacter);
        Begin(Glide(curCharacter!, curCharacter!), Glide(nextCharacter!, nextCharacter!), NextToPrePos_back());
        return true;
    }

    void Begin(params ReadOnlySpan<IEnumerator> glides)
    {
        // Finished ones go, while those of a turn still under way stay for ResetTurn to stop.
        _glides.RemoveAll(static glide => glide.IsFinished);
        foreach (var glide in glides) _glides.Add(StartRoutine(glide));
    }

    void Move(NewCharacterModel? model, string anchor) => model?.Object.SetParent(CharacterAnchor.Find(anchor));

    /// <summary>Ends when the watched one has arrived; both move in step.</summary>
    IEnumerator Glide(NewCharacterModel model, NewCharacterModel watched)
    {
        // Only the depth is measured; Arrive then sets position and scale exactly.
        while (MathF.Abs(watched.Object.LocalPosition.Z) > charMoveDis)
        {
            Approach(model, Vector3.Zero);
            yield return null;
        }
        Arrive(model);
    }

    IEnumerator PreToNextPos()
    {
        // Already shifted: after Turn this is the former previous model, still under the Previous
        // anchor.
        var leaving = nextCharacter!;
        while (SlidesOut(leaving, WayOut)) yield return null;
        nextCharacter = Replace(leaving, nidcharName, nid, Next, -WayOut);
        while (SlidesIn(nextCharacter)) yield return null;
        // Also reached when no model could be lent, since SlidesIn ends at once on null.
        TurnOn = false;
    }

    IEnumerator NextToPrePos_back()
    {
        var leaving = preCharacter!;
        while (SlidesOut(leaving, -WayOut)) yield return null;
        preCharacter = Replace(leaving, pidcharName, pid, Previous, WayOut);
        while (SlidesIn(preCharacter)) yield return null;
        Turnoff = false;
    }

    bool SlidesOut(NewCharacterModel model, float x)
    {
        if (MathF.Abs(model.Object.LocalPosition.X - x) <= charMoveDis) return false;
        model.Object.LocalPosition = Vector3.Lerp(model.Object.LocalPosition, new(x, 0, 0), GlideShare);
        return true;
    }

    bool SlidesIn(NewCharacterModel? model)
    {
        if (model == null) return false;
        if (MathF.Abs(model.Object.LocalPosition.X) <= charMoveDis)
        {
            Arrive(model);
            return false;
        }
        Approach(model, Vector3.Zero);
        return true;
    }

    NewCharacterModel? Replace(NewCharacterModel leaving, CharacterType character, int skin, string anchorName, float from)
    {
        // Handed back first, so that its place in the pool is free for the newcomer.
        leaving.OnDisActive();
        var model = Bring(character, skin, anchorName);
        model?.Object.LocalPosition = new(from, 0, 0);
        return model;
    }

    /// <summary>
    /// At 60 frames a second the share is 18 / 60 = 0.3. The cap of 1 keeps a frame longer than
    /// 1/18 second from overshooting.
    /// </summary>
    float GlideShare => MathF.Min(1, Time.SmoothDelta * MoveSpeedchar);

    void Approach(NewCharacterModel model, Vector3 place)
    {
        model.Object.LocalPosition = Vector3.Lerp(model.Object.LocalPosition, place, GlideShare);
        model.Object.LocalScale = Vector3.Lerp(model.Object.LocalScale, Vector3.One, GlideShare);
    }

    static void Arrive(NewCharacterModel model)
    {
        model.Object.LocalPosition = Vector3.Zero;
        model.Object.LocalScale = Vector3.One;
    }
}
