namespace LarderLane;

public sealed partial class XGlobal
{
    /// <summary>A value of any of the simple kinds.</summary>
    public sealed class XVariant
    {
        public bool boolValue;
        public int intValue;
        public float floatValue;
        public string? stringValue;
    }
}
