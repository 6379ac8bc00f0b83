namespace LarderLane;

/// <summary>Tabs side by side; the bright field slides to the one that is chosen.</summary>
public sealed class TabStrip : Component
{
    const float Seconds = 0.28f;
    internal static readonly Color ChosenText = Color.White, OtherText = "C9BFE8";

    public SceneObject Marker = null!;
    public List<SceneObject> Tabs = [];
    public Action<int>? Changed;

    public int Chosen { get; private set; } = -1;

    protected override void Start()
    {
        if (Chosen < 0) Choose(0, false);
    }

    public void Choose(int tab, bool tell = true)
    {
        if (tab == Chosen || tab < 0 || tab >= Tabs.Count) return;
        bool isFirst = Chosen < 0;
        Chosen = tab;
        Tween.StopAll(Marker);
        if (isFirst) Marker.LocalPosition = Tabs[tab].LocalPosition;
        else Tween.Move(Marker, Tabs[tab].LocalPosition, Seconds, Easing.OutBack, true);
        for (int i = 0; i < Tabs.Count; i++)
            if (Tabs[i].GetInChildren<Text>() is { } label) label.Color = i == tab ? ChosenText : OtherText;
        if (tell) Changed?.Invoke(tab);
    }
}
