namespace LarderLane;

/// <summary>The key-value store as the game uses it. Only the tutorial's step is cached: many screens ask for it in every frame.</summary>
public static class PlayerPrefsSelfSelf
{
    const string TutorialStepKey = "TutorialStep";

    static bool TutorialStepDirty = true;
    static int TutorialStep;

    public static int GetInt(string key, int fallback = 0)
    {
        if (key != TutorialStepKey) return Storage.GetInt(key, fallback);
        if (TutorialStepDirty)
        {
            TutorialStep = Storage.GetInt(key);
            TutorialStepDirty = false;
        }
        return TutorialStep;
    }

    public static void SetInt(string key, int value)
    {
        if (key == TutorialStepKey) TutorialStepDirty = true;
        Storage.SetInt(key, value);
    }

    public static float GetFloat(string key, float fallback = 0) => Storage.GetFloat(key, fallback);
    public static void SetFloat(string key, float value) => Storage.SetFloat(key, value);
    public static string GetString(string key, string fallback = "") => Storage.GetText(key, fallback);
    public static void SetString(string key, string? value) => Storage.SetText(key, value ?? "");
    public static bool HasKey(string key) => Storage.Has(key);

    public static void DeleteKey(string key)
    {
        TutorialStepDirty = true;
        Storage.Delete(key);
    }

    public static void DeleteAll()
    {
        TutorialStepDirty = true;
        Storage.DeleteAll();
    }

    public static bool Save() => Storage.Commit();
}
