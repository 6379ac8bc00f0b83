/*
 * Runs the reward show as one routine. InitGetIngredientInfo has to be called for each ingredient
 * before ShowBasketCountUp, which books the amounts in LocalDB and hands a copy to CountUpFoods.
 * That routine opens the basket, waits for Throw to bring each kind to its frame, sends icons from
 * the frames to the food bag and ends with OnBack.
 */
namespace LarderLane;

/// <summary>
/// A basket gives its ingredients one after the other, and all of them fly into the larder. Who opens it registers the ingredients and
/// starts the show.
/// </summary>
public sealed class BasketCoutUpPopUp : UIBaseScreen, ISole<BasketCoutUpPopUp>
{
    /// <summary>The basket's clips.</summary>
    public const string Opens = "Open", Throws = "Throw";

    const float Turns = 720, SecondsInside = 0.2f, SecondsBetween = 0.2f, SecondsToAdmire = 0.6f, SecondsOfFlight = 0.67f, SecondsToEnd = 0.5f,
        SecondsBetweenTicks = 0.08f, FlightRate = 0.03f;
    const int IconsOfKind = 8;

    public static BasketCoutUpPopUp? instance => ISole<BasketCoutUpPopUp>.Instance;

    /// <summary>Each stands in a frame, which is seen from the beginning.</summary>
    public List<RunCollectIngredientItem> collectIngredientItems = [];
    public Image flyingIcon = null!;
    public SceneObject basketObj = null!, basketFoodBag = null!;

    /// <summary>The basket's mouth.</summary>
    public Transform collectIconsPos = null!;
    public ClipPlayer basketAni = null!;
    public InterfaceParticles basketParticle = null!;
    public float basketFoodAniSpeed = 1.1f;

    /// <summary>What the next show begins with.</summary>
    public Dictionary<IngredientType, int> rewardIngredientDic = [];

    /// <summary>
    /// Add throws on a kind that is already registered, so an ingredient may come only once for
    /// each show.
    /// </summary>
    public void InitGetIngredientInfo(IngredientType ingredient, int amount) => rewardIngredientDic.Add(ingredient, amount);

    /// <summary>All of it is the player's at once, so whoever closes the basket early loses nothing.</summary>
    public void ShowBasketCountUp()
    {
        foreach (var (ingredient, amount) in rewardIngredientDic) LocalDB.UpdateIngredientCount(ingredient, amount);
        // The routine works on its own copy, so the Clear below cannot empty a show that is still
        // running. Sorting puts the kinds in the order of their enum values.
        StartRoutine(CountUpFoods(new(rewardIngredientDic)));
        rewardIngredientDic.Clear();
    }

    IEnumerator CountUpFoods(SortedDictionary<IngredientType, int> amounts)
    {
        IngredientType[] kinds = [.. amounts.Keys];
        // Each item's parent is its frame. Frames appear for as many kinds as there are, while the
        // items stay hidden until their throw has landed. The loops below index the items by kind,
        // so there must be at least as many items as kinds.
        for (int i = 0; i < collectIngredientItems.Count; i++)
        {
            collectIngredientItems[i].Object.Active = false;
            collectIngredientItems[i].Object.Parent!.Active = i < kinds.Length;
        }
        flyingIcon.Object.Active = false;
        basketObj.Active = true;
        basketAni.Play(Opens);
        yield return Wait.Seconds(basketAni[Opens]!.Length);
        for (int i = 0; i < kinds.Length; i++)
        {
            yield return StartRoutine(Throw(kinds[i], collectIngredientItems[i].Object.Parent!.Position));
            collectIngredientItems[i].Object.Active = true;
            collectIngredientItems[i].ShowFoodInfo(kinds[i], amounts[kinds[i]]);
            yield return Wait.Seconds(SecondsBetween);
        }
        yield return Wait.Seconds(SecondsToAdmire);
        basketObj.Show(false);
        // Nothing is awaited in this loop, so the icons of all frames set off together.
        for (int i = 0; i < kinds.Length; i++)
        {
            var frame = collectIngredientItems[i].Object.Parent!;
            frame.Show(false);
            CoinsAnimation.Play_f(GlobalData.Instance.ConvertIngredientTypeToFlyType(kinds[i]), frame.Position, basketFoodBag.Position, IconsOfKind,
                FlightRate, null, true, PlayGetFoodEffect);
        }
        // Ticks at 0, 0.08 and so on up to 0.64 seconds, nine in all, to accompany the flight.
        for (float time = 0; time < SecondsOfFlight; time += SecondsBetweenTicks)
        {
            XAudioPlayer.Instance.playSound(nameof(XGlobal.GameSound.sfx_ui_expfly_get), 1);
            yield return Wait.Seconds(SecondsBetweenTicks);
        }
        yield return Wait.Seconds(SecondsToEnd);
        OnBack();
    }

    /// <summary>An ingredient spins out of the basket to its frame.</summary>
    IEnumerator Throw(IngredientType ingredient, Vector3 frame)
    {
        var clip = basketAni[Throws]!;
        clip.Speed = basketFoodAniSpeed;
        basketAni.Play(Throws);
        basketParticle.Play();
        XAudioPlayer.Instance.playSound("sfx_ui_cardflip", 1);
        flyingIcon.Sprite = GlobalData.Instance.GetIngredientSprite(ingredient);
        flyingIcon.Object.Active = true;
        // Time is counted at the clip's own speed, so the loop ends together with the clip: one of
        // 1.1 seconds at speed 1.1 takes one second.
        for (float time = 0; time < clip.Length; time += Time.Delta * basketFoodAniSpeed)
        {
            // The icon waits at the basket's mouth for the first 0.2 seconds of the clip, then
            // covers the way in what remains. In a clip of 1 second, 0.6 gives 0.5: halfway there
            // and one full turn of 360 degrees done.
            float way = Maths.Clamp01((time - SecondsInside) / (clip.Length - SecondsInside));
            flyingIcon.Object.LocalAngles = new(0, 0, way * Turns);
            flyingIcon.Object.Position = Maths.Lerp(collectIconsPos.Position, frame, way);
            yield return null;
        }
        flyingIcon.Object.Active = false;
    }

    void PlayGetFoodEffect()
    {
        if (UIEffectsManage.Instance?.GetCoin_Get(fly_type.Exp) is not { } sparks) return;
        sparks.Object.Position = basketFoodBag.Position;
        sparks.Play();
    }
}
