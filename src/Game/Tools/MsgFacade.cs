namespace LarderLane;

/// <summary>
/// The message bus. Every receiver gets a message before the sender goes on, the newest receiver first. Objects of the track have a
/// list of their own, so that messages of a run do not walk through all screens.
/// </summary>
public static class MsgFacade
{
    static List<MsgMediator> mediators => field ??= new(32);
    static List<MsgMediator> trackObjMediators => field ??= new(256);

    public static void sendMsg(MsgType type, object? body = null, Action? first = null, Action? second = null) =>
        Send(mediators, type, body, first, second);
    public static void registorMediator(MsgMediator receiver) => Add(mediators, receiver);
    public static void removeMediator(MsgMediator receiver) => mediators.Remove(receiver);

    public static void sendTrackObjMsg(MsgType type, object? body = null, Action? first = null, Action? second = null) =>
        Send(trackObjMediators, type, body, first, second);
    public static void registorTrackObjMediator(MsgMediator receiver) => Add(trackObjMediators, receiver);
    public static void removeTrackObjMediator(MsgMediator receiver) => trackObjMediators.Remove(receiver);

    static void Add(List<MsgMediator> receivers, MsgMediator receiver)
    {
        if (!receivers.Contains(receiver)) receivers.Add(receiver);
    }

    static void Send(List<MsgMediator> receivers, MsgType type, object? body, Action? first, Action? second)
    {
        for (int i = receivers.Count - 1; i >= 0; i--)
        {
            if (i >= receivers.Count) continue;         // some left while this message was on its way
            if (receivers[i] is Component { IsDestroyed: true }) receivers.RemoveAt(i);
            else receivers[i].handleMsg(type, body, first, second);
        }
    }
}
