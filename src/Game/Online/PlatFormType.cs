namespace LarderLane;

/// <summary>Social networks; the name is sent.</summary>
public enum PlatFormType
{
    none, facebook, twitter, google,
}
