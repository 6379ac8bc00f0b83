namespace LarderLane;

/// <summary>What the clips of bags and boxes call at their marked moments.</summary>
public sealed class CardBagAnimEvent : Component
{
    public OpenCardPopup? cardPopup;
    public OpenSymbolCardPopUp? symbolCardPopup;
    public StateAnimator? cardBagAnim;
    public ParticleSystem? boxstar, boxopen, boxLoop, boxend;

    public void OnCardBagShowComplete()
    {
        cardPopup?.OnCardBagShowComplete();
        symbolCardPopup?.OnCardBagShowComplete();
    }

    public void OnReadyShowFirstCardStack()
    {
        cardPopup?.OnCardStackStartShow();
        symbolCardPopup?.OnCardStackStartShow();
    }

    public void OnReadyShowNextCardStack()
    {
        if (cardPopup != null) cardPopup.EndHurry();
        if (symbolCardPopup != null) OpenCardPopup.EndHurry(symbolCardPopup.canspeedupAnimatorlist);
        OnReadyShowFirstCardStack();
    }

    public void PlayEffect_boxstar() => boxstar?.Play();
    public void PlayEffect_boxend() => boxend?.Play();

    public void PlayEffect_boxopen()
    {
        boxopen?.Play();
        PlayOnce("sfx_ui_character_prop_levelmax");
    }

    public void OnLidMoves() => XAudioPlayer.Instance.playSound("chest_open");

    public void PlayEffect_boxLoop() => boxLoop?.Show(true);

    public void CloseBoxLoop()
    {
        PlayOnce("box_into");
        boxLoop?.Show(false);
    }

    static void PlayOnce(string sound)
    {
        if (!XAudioPlayer.Instance.isSoundPlaying(sound)) XAudioPlayer.Instance.playSound(sound);
    }
}
