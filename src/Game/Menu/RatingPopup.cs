namespace LarderLane;

/// <summary>Asks for a rating, and leads to the store.</summary>
public class RatingPopup : UIBaseScreen
{
    public void OkClicked()
    {
        LumoSdk.Instance.Rate();
        UIScreenController.Instance?.ClosePopup();
    }
}
