namespace LarderLane;

/// <summary>A wheel of birth years for the age gate. It only accompanies the keys: the age that counts is the typed one.</summary>
public sealed class AgeScrollView : Component
{
    public const string scrollTriggerHash = "Scroll";

    public int maxAge = 100, curItemIdx = -1;
    public SnapList scrollPosController = null!;
    public AgeScreen? ageScreen;

    List<AgeData> _years = [];

    protected override void Start()
    {
        int now = Time.Date.Year;
        _years = [.. Enumerable.Range(now - maxAge, maxAge).Select(Entry), new("--"), Entry(now)];
        scrollPosController.Fill = (cell, index) => cell.Get<AgeItem>()!.UpdateContent(_years[index]);
        scrollPosController.Place = static (cell, place) => cell.Get<AgeItem>()!.UpdatePosition(place);
        scrollPosController.Count = _years.Count;
        scrollPosController.Selected = OnItemSelected;
        scrollPosController.JumpTo(curItemIdx = maxAge);
        Enabled = false;

        static AgeData Entry(int year) => new(year.ToString());
    }

    /// <summary>The wheel goes round: before the first year comes the last.</summary>
    public void OnItemSelected(int itemIdx)
    {
        curItemIdx = (itemIdx % _years.Count + _years.Count) % _years.Count;
        ageScreen?.UpdateSelectedItem(_years[curItemIdx]);
    }

    public void OnUpAgeBtn() => Turn(-1);
    public void OnDownAgeBtn() => Turn(1);

    void Turn(int way)
    {
        OnItemSelected(curItemIdx + way);
        scrollPosController.JumpTo(curItemIdx);
    }
}
