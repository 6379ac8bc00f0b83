namespace LarderLane.Tour;

/// <summary>Cuts a step into its words. Quotes hold a text together, brackets the arguments of a member.</summary>
static class Words
{
    public static List<string> Split(string line) => [.. Split(line, ' ').Where(static w => w.Length > 0).Select(Unquote)];

    /// <summary>Cuts at a character where it stands outside of quotes and brackets.</summary>
    public static List<string> Split(string text, char at)
    {
        var parts = new List<string>();
        int depth = 0, start = 0;
        bool quoted = false;
        for (int i = 0; i < text.Length; i++)
        {
            if (text[i] == '"') quoted = !quoted;
            else if (quoted) continue;
            else if (text[i] is '(' or '[') depth++;
            else if (text[i] is ')' or ']') depth--;
            else if (text[i] == at && depth == 0)
            {
                parts.Add(text[start..i]);
                start = i + 1;
            }
        }
        if (quoted || depth != 0) throw new TourException($"a quote or bracket is left open in: {text}");
        parts.Add(text[start..]);
        return parts;
    }

    public static string Unquote(string word) => word is ['"', .. var inner, '"'] && !inner.Contains('"') ? inner : word;
}
