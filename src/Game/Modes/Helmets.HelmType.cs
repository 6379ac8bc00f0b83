namespace LarderLane;

public partial class Helmets
{
    /// <summary>The helmets. The names are stored in the profile.</summary>
    public enum HelmType
    {
        notset, normal, bouncer, snowhelm, miami, monster, rome,
    }
}
