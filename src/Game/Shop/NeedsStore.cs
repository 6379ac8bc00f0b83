namespace LarderLane;

/// <summary>Hides its object where nothing is sold for real money.</summary>
sealed class NeedsStore : Component
{
    protected override void OnEnable()
    {
        if (!XGlobal.HasStore) Object.Active = false;
    }
}
