/*
 * Start looks up the clip player and builds a column of debug buttons, each tied to one action on
 * that player. They queue the first clip, stop, enable "run2", log the states, and play the first
 * clip back and forth.
 */
namespace LarderLane;

/// <summary>Five buttons that try out the clips of the figure beside it.</summary>
public sealed class TestAnimation : Component
{
    const float Row = 50;

    public Clip[] Animations = [];
    public ClipPlayer? _Animation;

    protected override void Start()
    {
        _Animation = Get<ClipPlayer>();
        // Without a player or a first clip there is nothing to try, and no buttons appear.
        if (_Animation is not { } player || Animations is not [var first, ..]) return;
        Action[] tries =
        [
            () => player.CrossFadeQueued(first.Name), () => player.Stop(), () => player["run2"]?.Enabled = true, () =>
            {
                foreach (var state in player.States) GlobalInit.Log($"{state.Clip.Name} {state.Name}");
            },
            () =>
            {
                player[first.Name]?.WrapMode = WrapMode.PingPong;
                player.Play(first.Name);
            },
        ];
        var column = Ui.Box("Tries", 0, 0, Row, Row * tries.Length).With(new Canvas());
        // Labels count from 1 while offsets count from 0, so button 3 stands at -100.
        for (int i = 0; i < tries.Length; i++) column.Holding(DebugButtons.Make($"{i + 1}", 0, -i * Row, Row, tries[i]));
        World.Current.Add(column);
    }
}
