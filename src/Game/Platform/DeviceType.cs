namespace LarderLane;

/// <summary>The platform that the hub believes to run on.</summary>
public enum DeviceType
{
    Android, iPhone, iPad, iPhoneX,
}
