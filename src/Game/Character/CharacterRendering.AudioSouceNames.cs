/*
 * Keeps a list of clip names for each voice event and gives out one name per request. The
 * properties pass their list to GetRandomAudioSourceName on every read, so two reads of the same
 * property may give different names, and a caller that needs one name twice must keep it. Null
 * means there is nothing to say, and callers have to expect it.
 */
namespace LarderLane;

partial class CharacterRendering
{
    /// <summary>The names of a character's voices.</summary>
    public sealed class AudioSouceNames
    {
        public List<string>
            STUMBLE = [""], FALL = [""], FLY = [""], HITOVER = [""], HAPPYPICK = [""], CHANGETRACK = [""], ROLL = [""],
            JUMP = [""], SPRINTNORMAL = [""],
            SPRINTLOOPBACK = [""], SPRINTSPIRAL = [""], SPRINTTOWER = [""], MINECHANGETRACK = [""], MINEFALL = [""], HITBOOM = [""];

        public string? Stumble => GetRandomAudioSourceName(STUMBLE);
        public string? Fall => GetRandomAudioSourceName(FALL);
        public string? Fly => GetRandomAudioSourceName(FLY);
        public string? HitOver => GetRandomAudioSourceName(HITOVER);
        public string? HappyPick => GetRandomAudioSourceName(HAPPYPICK);
        public string? ChangeTrack => GetRandomAudioSourceName(CHANGETRACK);
        public string? Roll => GetRandomAudioSourceName(ROLL);
        public string? Jump => GetRandomAudioSourceName(JUMP);
        public string? SprintNormal => GetRandomAudioSourceName(SPRINTNORMAL);
        public string? SprintLoop => GetRandomAudioSourceName(SPRINTLOOPBACK);
        public string? SprintSpiral => GetRandomAudioSourceName(SPRINTSPIRAL);
        public string? SprintTower => GetRandomAudioSourceName(SPRINTTOWER);
        public string? MineChangeTrack => GetRandomAudioSourceName(MINECHANGETRACK);
        public string? MineFall => GetRandomAudioSourceName(MINEFALL);
        public string? HitBoom => GetRandomAudioSourceName(HITBOOM);

        /// <summary>
        /// A sprint type outside the four listed gives null, the same answer as an empty list,
        /// instead of throwing.
        /// </summary>
        public string? SprintOf(SprintAudioType type) => type switch
        {
            SprintAudioType.Normal => SprintNormal,
            SprintAudioType.LoopBack => SprintLoop,
            SprintAudioType.Sprial => SprintSpiral,
            SprintAudioType.Tower => SprintTower,
            _ => null,
        };

        /// <summary>
        /// Null and empty lists end here, so AnyOf gets at least one name to choose from.
        /// </summary>
        public static string? GetRandomAudioSourceName(List<string>? names) => names is null or [] ? null : ClipNames.AnyOf(names);
    }
}
