using static LarderLane.Widgets;

namespace LarderLane;

partial class CharacterBufferPopup
{
    /// <summary>It covers what lies below the stage, so that the player sees whom he trains.</summary>
    [Template("UIPrefab/Popups/CharacterBufferPopup")]
    static SceneObject Make()
    {
        const float width = 690, height = 588, y = -640 + height / 2 + 6;
        var popup = new CharacterBufferPopup();
        var card = popup.characterUpgradeCardInfo = new CharacterUpgradeCardInfo();
        card.tutorialMask = Hidden(Guard("TutorialMask"));

        card.qualityBg_image = new Image { TakesTaps = false };
        card.sliderHeadIcon = new Image { TakesTaps = false };
        SceneObject level = Label("Level", 0, 1, 44, 40, Lettering.Count), name = Label("Name", 66, 206, 470, 60, Lettering.Head with { Size = 40 });
        (card.curUpgradeLevel, card.characterNameTitle) = (level.Get<Text>()!, name.Get<Text>()!);
        card.qualityLevelBg_image = Picture("Badge", -54, 54, 58, 58, Skins.Badge).Holding(level);
        card.curLevelLocked = Picture("Lock", -54, 54, 52, 52, Icons.Get("lock"));
        var head = Card("Head", -250, 168, 150, 156).Holding(Ui.Stretched("Field", 9, 15, 9, 9).With(card.qualityBg_image),
            Ui.Box("Face", 0, 8, 124, 124).With(card.sliderHeadIcon), card.qualityLevelBg_image, card.curLevelLocked);

        var cards = ProgressBar("Cards", 66, 146, 450, 46, "4DB8FF");
        card.characterSymbolSlider = cards.Get<Gauge>()!;

        var trait = Trait("Now", 26, "F7E3C0", out card.languageLocalCurrent, out card.curLevelTimeText, out card.traitLevel, out card.attributeIcon);
        card.nextLevelBlock = Trait("Next", -70, "CDEFAF", out card.languageLocalNext, out card.nextUpgradeLevelAdd, out card.nextUpgradeLevel,
            out card.nextAttributeIcon);
        card.toUnLockTip = Saying("Hint", 0, -66, 600, 76, Lettering.Body with { Size = 24 }, "ShardInfo");
        card.toNextArrowObj = Picture("Arrow", -268, -22, 40, 40, Icons.Get("arrow"));
        card.toNextArrowObj.LocalAngles = new(0, 0, 180);

        card.upgradeBtn = Priced("Upgrade", "Look_Train", card.OnClickUpgradeBtn, out card.priceCoinText);
        card.UnlockBtn = Priced("Unlock", "Look_Unlock", card.OnClikUnLockCharacter, out card.priceCoinTextUnlock);
        card.getCardBtn = Button("GetCards", 0, 0, 300, 100, Skins.BlueButton, card.OnClickGetCard, "Look_GetCards", Icons.Get("cards"));
        card.selectBtn = Button("Choose", 0, 0, 290, 100, Skins.GreenButton, card.OnClickSelect, "Look_Choose");
        card.LockedBtn = Picture("Chosen", 0, 0, 290, 84, Skins.Plate).Holding(Picture("Icon", -104, 2, 56, 56, Icons.Get("check")),
            Saying("Text", 30, 2, 196, 60, Lettering.Button, "Look_Chosen"));

        var greeting = Saying("Trait", 0, -6, 560, 84, Lettering.Head with { Size = 32 }, "");
        var title = Saying("Title", 0, 150, 560, 84, Lettering.Title, "");
        card.welcome = title.Get<LanguageLocal>()!;
        card.languageLocalNext_2 = greeting.Get<LanguageLocal>()!;
        card.Tip_2_Panel = Ui.Stretched("Welcome", 14, 22, 14, 14).With(new Image { Sprite = Skins.Paper }, new CanvasGroup(), new Appears()).Holding(
            Ui.Box("Confetti", 0, 260, 420, 20).With(Confetti(speed: 900, burst: 90, emission: 0, gravity: 420)),
            Splendour("Splendour", 0, 40, 560), title, greeting,
            MainButton("Ok", 0, -150, 300, card.OnClickPanelTwoClose, "Tip_Ok"));
        var panel = Ui.Box("Card", 0, y, width, height)
            .With(new Image { Sprite = Skins.Panel }, new Appears { From = 1, Shift = new(0, -height), Seconds = 0.4f },
                new UIActiveSound { activeSoundNames = ["sfx_ui_popup_open"] }, card)
            .Holding(Ui.Stretched("Inside", 18, 26, 18, 18).With(new Image { Sprite = Skins.Paper, TakesTaps = false }), head, name, cards,
                trait, card.nextLevelBlock, card.toUnLockTip, card.toNextArrowObj,
                Ui.Box("Buttons", 0, -186, 620, 104).With(new RowLayout { Spacing = 14 })
                    .Holding(card.upgradeBtn, card.UnlockBtn, card.getCardBtn, card.selectBtn, card.LockedBtn),
                card.Tip_2_Panel, card.tutorialMask, CloseButton(width, height, card.OnClickClose).With(new AnswersKeys()));
        return Ui.Stretched("CharacterBufferPopup").With(popup).Holding(
            Guard("Behind").With(new Button { Clicked = card.OnClickClose }), panel);
    }

    /// <summary>A level: what he does better then, and which power-up lasts how many seconds longer.</summary>
    static SceneObject Trait(string name, float y, Color field, out LanguageLocal words, out Text seconds, out Text level, out Image powerUp)
    {
        SceneObject text = Saying("Text", -4, 0, 436, 66, Lettering.Head with { Size = 25 }, ""),
            time = Ui.Box("Seconds", 269, -19, 72, 36).With(new Text { Style = Lettering.Count, AlignX = Align.Start, KeepsSide = true }),
            number = Label("Level", 0, 1, 40, 36, Lettering.Count);
        (words, seconds, level) = (text.Get<LanguageLocal>()!, time.Get<Text>()!, number.Get<Text>()!);
        powerUp = new Image { TakesTaps = false };
        return Picture(name, 0, y, 632, 84, Skins.Soft, field).Holding(Picture("Badge", -268, 2, 54, 54, Skins.Badge).Holding(number), text,
            time.Holding(Ui.Box("PowerUp", -14, 35, 44, 44).With(powerUp), Label("Longer", -48, 0, 26, 36, Lettering.Count, "+")));
    }

    static SceneObject Priced(string name, string key, Action clicked, out Text price)
    {
        var tag = Price("Price", 0, -20, 240, 44, Lettering.Button, PriceType.coins, 0);
        price = tag.Get<PriceTag>()!.Amount;
        return Ui.Box(name, 0, 0, 300, 104).With(new Image { Sprite = Skins.YellowButton }, new Button { Clicked = clicked })
            .Holding(Saying("Text", 0, 24, 260, 40, Lettering.Button, key), tag);
    }
}
