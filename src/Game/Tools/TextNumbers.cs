namespace LarderLane;

/// <summary>Whole numbers out of texts that others have written: the store, the settings, a service.</summary>
static class TextNumbers
{
    /// <summary>None when the text is anything else.</summary>
    public static int? AsNumber(this string? text) => int.TryParse(text, out int number) ? number : null;
}
