namespace LarderLane.Service;

/// <summary>How a service answers. All but the first are troubles that games have to live with, for those who try them.</summary>
public enum Manner
{
    Well,
    Slow,
    Silent,

    /// <summary>Every answer says that the service is out of order.</summary>
    Crashed,

    /// <summary>Somebody else answers, such as the login page of a foreign network.</summary>
    Wrong,

    /// <summary>It does what it is told, but nobody hears its answer.</summary>
    Mute,
}
