namespace LarderLane;

/// <summary>One language of the list.</summary>
[CopiedWithOwner]
public sealed class SettingLanguageToggleItem
{
    public string languageKey = "";
    public Toggle? languageToggle;
}
