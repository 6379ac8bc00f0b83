namespace LarderLane;

/// <summary>An object for screens with a notch only, or for all others.</summary>
public sealed class iPhoneXShowObj : Component
{
    public bool iPhoneXShow;

    protected override void OnEnable() => UpdateState();

    public void UpdateState() => Object.Active = XGlobal.curDeviceType == DeviceType.iPhoneX == iPhoneXShow;
}
