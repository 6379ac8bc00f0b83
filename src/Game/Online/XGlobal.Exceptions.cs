namespace LarderLane;

// Faults in the field are reported to the account service.
public sealed partial class XGlobal
{
    public const string UserExceptionTable = "ErrorReports";
    const long ReportLifetime = 15552000;           // seconds: half a year

    /// <summary>What was reported already: a component that fails in every frame is one fault.</summary>
    readonly HashSet<string> reportedFaults = [];

    void CatchUnHandledException(Exception fault)
    {
        string stack = fault.StackTrace ?? "";
        if (reportedFaults.Add(fault.Message + stack)) UploadCatchedException(ExceptionID.UnHandled, fault.Message, stack);
    }

    public void UploadCatchedException(ExceptionID id, string message, string stackTrace)
    {
        GlobalInit.LogError($"Ready:::UploadCatchedException:::ID:::{id}\n:::msg:::{message}\n:::StackTrace:::{stackTrace}");
        try
        {
            string record = Json.Write(new JsonObject { ["id"] = id.ToString(), ["msg"] = message, ["stackTrace"] = stackTrace });
            VornCloud.Instance.UploadJsonDataAES(static answer => GlobalInit.Log(":::Call Back:::UploadCatchedException:::data:::" + answer),
                LocalDB.serverTime, LocalDB.uniqueCloudUid, VornCloud.Instance.GetDeviceUid(), UserExceptionTable, record, ReportLifetime, 1);
        }
        catch (Exception fault) { GlobalInit.LogCaught("UploadCatchedException", fault); }
    }
}
