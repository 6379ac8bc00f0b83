namespace LarderLane;

/// <summary>
/// The words in which screens are written. Places are seen from the parent's middle, in canvas units, y upwards; names are those by
/// which tests and tours tap.
/// </summary>
public static partial class Widgets
{
    /// <summary>Puts components on an object and hands it on.</summary>
    public static SceneObject With(this SceneObject thing, params ReadOnlySpan<Component> components)
    {
        foreach (var component in components) thing.Add(component);
        return thing;
    }

    /// <summary>Hangs objects below another, the first one lowest, and hands that on.</summary>
    public static SceneObject Holding(this SceneObject thing, params ReadOnlySpan<SceneObject> children)
    {
        foreach (var child in children) child.SetParent(thing, false);
        return thing;
    }

    /// <summary>Not there until somebody shows it.</summary>
    public static SceneObject Hidden(SceneObject thing)
    {
        thing.Active = false;
        return thing;
    }

    public static SceneObject Picture(string name, float x, float y, float width, float height, Sprite? sprite, Color? tint = null) =>
        Ui.Box(name, x, y, width, height).With(new Image { Sprite = sprite, Color = tint ?? Color.White, TakesTaps = false });

    /// <summary>A text that is the same in all languages or is set by code.</summary>
    public static SceneObject Label(string name, float x, float y, float width, float height, TextStyle style, string text = "") =>
        Ui.Box(name, x, y, width, height).With(new Text { Style = style, Value = text });

    /// <summary>A text in the player's language.</summary>
    public static SceneObject Saying(string name, float x, float y, float width, float height, TextStyle style, string key) =>
        Label(name, x, y, width, height, style).With(new LanguageLocal { languageKey = key });

    /// <summary>A button with a text in the player's language and, before it, an icon.</summary>
    public static SceneObject Button(string name, float x, float y, float width, float height, Sprite skin, Action clicked, string key = "",
        Sprite? icon = null, TextStyle? style = null)
    {
        var button = Ui.Box(name, x, y, width, height).With(new Image { Sprite = skin }, new Button { Clicked = clicked });
        var (margin, rim) = skin == Skins.HeroButton ? (30f, 46f) : (16f, 20f);
        float iconWidth = icon == null ? 0 : height * 0.62f, textWidth = width - margin * 2 - iconWidth;
        if (icon != null) button.Holding(Picture("Icon", key == "" ? 0 : -width / 2 + margin + iconWidth / 2, 3, iconWidth, iconWidth, icon));
        if (key != "") button.Holding(
            Saying("Text", iconWidth / 2, 4, textWidth - (icon == null ? 0 : 8), height - rim, style ?? Lettering.Button, key));
        return button;
    }

    /// <summary>A round button with only an icon.</summary>
    public static SceneObject RoundButton(string name, float x, float y, float size, Tone tone, Sprite? icon, Action clicked) =>
        Ui.Box(name, x, y, size, size).With(new Image { Sprite = Skins.Rounds[tone] }, new Button { Clicked = clicked })
            .Holding(Picture("Icon", 0, 2, size * 0.56f, size * 0.56f, icon));

    /// <summary>A cream panel with a ribbon across its top. It pops up whenever it is shown.</summary>
    public static SceneObject Panel(string name, float x, float y, float width, float height, string titleKey = "")
    {
        var panel = Ui.Box(name, x, y, width, height)
            .With(new Image { Sprite = Skins.Panel }, new CanvasGroup(), new Appears(),
                new UIActiveSound { activeSoundNames = ["sfx_ui_popup_open"] })
            .Holding(Ui.Stretched("Inside", 18, 26, 18, 18).With(new Image { Sprite = Skins.Paper, TakesTaps = false }));
        return titleKey == "" ? panel : panel.Holding(Heading(width, height, titleKey));
    }

    /// <summary>The ribbon across the top of a panel. Without a key it says the same in all languages.</summary>
    public static SceneObject Heading(float width, float height, string key, string text = "")
    {
        var ribbon = Ribbon("Title", 0, height / 2 - 8, width - 20, 92, key);
        if (key == "") ribbon.GetInChildren<Text>()!.Value = text;
        return ribbon;
    }

    public static SceneObject Ribbon(string name, float x, float y, float width, float height, string key) =>
        Picture(name, x, y, width, height, Skins.Ribbon).Holding(Saying("Text", 0, 4, width - 150, height - 16, Lettering.Title, key));

    /// <summary>The round cross on the upper right corner of a panel of the given size.</summary>
    public static SceneObject CloseButton(float width, float height, Action clicked)
    {
        var cross = RoundButton("Close", width / 2 - 26, height / 2 - 26, 76, Tones.Coral, Icons.Get("close"), clicked);
        cross.Get<Button>()!.Sound = "sfx_ui_popup_close";
        return cross;
    }

    /// <summary>Darkens everything behind it and keeps taps from it.</summary>
    public static SceneObject Shade(string name = "Shade", float alpha = Dims.Usual) =>
        Ui.Stretched(name, -Beside, -Beside, -Beside, -Beside).With(
            new Image { Sprite = Backdrops.Plain, Color = new Color(0.11f, 0.08f, 0.2f, 0), KeepsShape = false, FillsWindow = true },
            new Dims { Depth = alpha });

    /// <summary>Keeps taps from everything behind it, in the whole window.</summary>
    public static SceneObject Guard(string name) => Ui.Stretched(name, -Beside, -Beside, -Beside, -Beside).With(new TapBlocker { FillsWindow = true });

    /// <summary>More than the widest window has room for beside the picture.</summary>
    public const float Beside = 2000;
}
