/*
 * Holds two switches that get their values differently. Sound is read from storage once, then
 * served from memory, and each change is written through to the listener's volume and to storage.
 */
namespace LarderLane;

/// <summary>The switch that silences the whole program, and the one for notifications.</summary>
public static class Settings
{
    const string OPTION_SOUND_KEY = "OPTION_SOUND";
    const int OPTION_SOUND_DEFAULT = 1;

    static bool _optionSound;
    static bool _optionsLoaded;
    static bool _optionMessages;

    public static bool optionMessageDirty;

    public static bool optionSound
    {
        get
        {
            // A missing key counts as on, and so does any stored number but zero.
            if (!_optionsLoaded) _optionSound = Storage.GetInt(OPTION_SOUND_KEY, OPTION_SOUND_DEFAULT) != 0;
            _optionsLoaded = true;
            return _optionSound;
        }
        set
        {
            _optionSound = value;
            _optionsLoaded = true;
            Audio.ListenerVolume = value ? 1 : 0;
            Storage.SetInt(OPTION_SOUND_KEY, value ? 1 : 0);
        }
    }

    public static bool optionMessages
    {
        get
        {
            // Follows PlayerInfo until the setter has been used; from then on the value held here
            // counts for as long as the dirty flag stands.
            if (!optionMessageDirty) _optionMessages = PlayerInfo.Instance.remoteNotificationsEnabled;
            return _optionMessages;
        }
        set
        {
            optionMessageDirty = true;
            _optionMessages = value;
        }
    }
}
