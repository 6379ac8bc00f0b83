namespace LarderLane;

// The two plates on which dishes cook.
public sealed partial class XGlobal
{
    public void StartCooking() { }                      // [Later] starts the countdown of the dish on the plate
    public void StartCooking_glod() { }                 // [Later] the same on the gold plate
}
