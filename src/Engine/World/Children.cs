using System.Runtime.CompilerServices;

namespace LarderLane.Engine;

/// <summary>What hangs below an object, in its order. Going through it allocates nothing, so that it may be done in every frame.</summary>
[CollectionBuilder(typeof(Children), nameof(Of))]
public readonly struct Children : IReadOnlyList<SceneObject>
{
    readonly List<SceneObject> _list;

    internal Children(List<SceneObject> list) => _list = list;

    public static Children Of(ReadOnlySpan<SceneObject> objects) => new([.. objects]);

    public int Count => _list.Count;
    public SceneObject this[int index] => _list[index];

    public List<SceneObject>.Enumerator GetEnumerator() => _list.GetEnumerator();
    IEnumerator<SceneObject> IEnumerable<SceneObject>.GetEnumerator() => _list.GetEnumerator();
    IEnumerator IEnumerable.GetEnumerator() => _list.GetEnumerator();
}
