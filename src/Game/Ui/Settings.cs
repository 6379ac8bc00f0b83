/*
 * Holds both switches in one scoped state. Sound is read from storage once and written back at
 * each change, while the notification switch follows PlayerInfo until it is set here.
 */
namespace LarderLane;

/// <summary>The switch that silences the whole program, and the one for notifications.</summary>
public static class Settings
{
    sealed class State
    {
        public bool _optionSound, _optionsLoaded, _optionMessages, optionMessageDirty;
    }

    const string OPTION_SOUND_KEY = "OPTION_SOUND";
    const int OPTION_SOUND_DEFAULT = 1;

    static readonly Scoped<State> state = new(() => new State());

    public static bool optionMessageDirty { get => state.Value.optionMessageDirty; set => state.Value.optionMessageDirty = value; }

    public static bool optionSound
    {
        get
        {
            var now = state.Value;
            // Reads storage only the first time; without a stored value the default of 1 means on.
            // Reading does not touch the volume, which only the setter changes.
            if (!now._optionsLoaded) now._optionSound = Storage.GetInt(OPTION_SOUND_KEY, OPTION_SOUND_DEFAULT) != 0;
            now._optionsLoaded = true;
            return now._optionSound;
        }
        set
        {
            state.Value._optionSound = value;
            // Marks the value as loaded, or the next read would fetch it from storage again.
            state.Value._optionsLoaded = true;
            Audio.ListenerVolume = value ? 1 : 0;
            Storage.SetInt(OPTION_SOUND_KEY, value ? 1 : 0);
        }
    }

    public static bool optionMessages
    {
        get
        {
            // While nothing is dirty, each read copies the player's value afresh. Once dirty, the
            // value set here wins until optionMessageDirty is cleared.
            if (!optionMessageDirty) state.Value._optionMessages = PlayerInfo.Instance.remoteNotificationsEnabled;
            return state.Value._optionMessages;
        }
        set
        {
            // Without this mark the next read would overwrite the new value with the player's. The
            // setter itself does not pass it on to PlayerInfo.
            optionMessageDirty = true;
            state.Value._optionMessages = value;
        }
    }
}
