/*
 * Maps each button type to a scheme of four colours, built once from the constants above the
 * table. Callers go through GetButtonColorScheme, which answers an unknown type with the Custom
 * scheme and an error in the log.
 */
namespace LarderLane;

/// <summary>The colour schemes of buttons.</summary>
public static class GlobalColors
{
    /// <summary>
    /// These must stay above buttonColorData: static fields are initialised in the order they are
    /// written, and the table would otherwise copy colours that are not set yet.
    /// </summary>
    public static readonly Color
        PRIMARY_ACTION_COLOR = "469D2B", PRIMARY_ACTION_COLOR_LIGHT = "8BC23E", PRIMARY_ACTION_COLOR_SELECTED = "3689BE",
        PRIMARY_ACTION_COLOR_UNAVAILABLE = "767676",
        TERTIARY_ACTION_COLOR = "3689BE", TERTIARY_ACTION_COLOR_LIGHT = "B7E3F570", TERTIARY_ACTION_COLOR_SELECTED = "3689BE",
        TERTIARY_ACTION_COLOR_UNAVAILABLE = "767676",
        FOOTER_ACTION_COLOR = "EFEFEF", FOOTER_ACTION_COLOR_LIGHT = "FFFFFF", FOOTER_ACTION_COLOR_SELECTED = "FFAE00",
        FOOTER_ACTION_COLOR_UNAVAILABLE = "767676";

    /// <summary>
    /// Each scheme takes its colours in the order light, selected, unavailable, base. Custom has
    /// four nulls and so names no colour of its own.
    /// </summary>
    public static readonly IReadOnlyDictionary<UIButtonOverlayOff.ButtonType, ButtonColorScheme> buttonColorData =
        new Dictionary<UIButtonOverlayOff.ButtonType, ButtonColorScheme>
        {
            [UIButtonOverlayOff.ButtonType.Custom] = new(null, null, null, null),
            [UIButtonOverlayOff.ButtonType.Primary] = new(PRIMARY_ACTION_COLOR_LIGHT, PRIMARY_ACTION_COLOR_SELECTED, PRIMARY_ACTION_COLOR_UNAVAILABLE,
                PRIMARY_ACTION_COLOR),
            [UIButtonOverlayOff.ButtonType.Tertiary] = new(TERTIARY_ACTION_COLOR_LIGHT, TERTIARY_ACTION_COLOR_SELECTED,
                TERTIARY_ACTION_COLOR_UNAVAILABLE, TERTIARY_ACTION_COLOR),
            [UIButtonOverlayOff.ButtonType.Footer_shop] = new(FOOTER_ACTION_COLOR_LIGHT, FOOTER_ACTION_COLOR_SELECTED, FOOTER_ACTION_COLOR_UNAVAILABLE,
                FOOTER_ACTION_COLOR),
        };

    /// <summary>
    /// The button only lends its name to the log message and may be null.
    /// </summary>
    public static ButtonColorScheme GetButtonColorScheme(UIButtonOverlayOff.ButtonType type, SceneObject? button)
    {
        if (buttonColorData.TryGetValue(type, out var scheme)) return scheme;
        GlobalInit.LogError($"No color scheme for button type: {type}. GameObject: {button?.Name}");
        // Custom must stay in the table, or this lookup would throw.
        return buttonColorData[UIButtonOverlayOff.ButtonType.Custom];
    }
}
