using System.Numerics;

namespace LarderLane.Engine;

/// <summary>
/// Makes coarser copies of meshes for things far away: corners that fall into one cell of a grid become one, and triangles that
/// thereby shrink to nothing are left out.
/// </summary>
static class MeshDetail
{
    /// <summary>Size of the grid's cells, and the distance from which nobody sees the difference.</summary>
    static readonly (float Cell, float Distance)[] levels = [(0.3f, 160), (0.6f, 300), (1, 480)];

    public static int Levels => levels.Length;

    /// <summary>0 for the full mesh. Coarseness above 1 begins earlier.</summary>
    public static int LevelAt(float distance, float coarseness)
    {
        int level = 0;
        while (level < levels.Length && distance * coarseness > levels[level].Distance) level++;
        return level;
    }

    /// <summary>The mesh itself when there is little to save.</summary>
    public static MeshData Simplify(MeshData mesh, int level)
    {
        float size = levels[level - 1].Cell;
        var cells = new Dictionary<(int, int, int), int>();
        var places = new List<(Vector3 Sum, int Count)>();
        var corners = new Dictionary<(int Cell, int Swatch, uint Normal), int>();
        var vertices = new List<Vertex>();
        var (cellOf, cornerOf) = (new int[mesh.Vertices.Length], new int[mesh.Vertices.Length]);
        for (int i = 0; i < mesh.Vertices.Length; i++)
        {
            ref readonly var vertex = ref mesh.Vertices[i];
            var at = vertex.Position / size;
            var key = ((int)MathF.Round(at.X), (int)MathF.Round(at.Y), (int)MathF.Round(at.Z));
            if (!cells.TryGetValue(key, out int cell))
            {
                cells[key] = cell = places.Count;
                places.Add(default);
            }
            places[cell] = (places[cell].Sum + vertex.Position, places[cell].Count + 1);
            // corners stay apart where the colour or the direction of the surface changes
            var corner = (cell, vertex.U >> 12 | vertex.V >> 11 << 4, vertex.Normal >> 8 & 3 | (vertex.Normal >> 18 & 3) << 2 | (vertex.Normal >> 28 & 3) << 4);
            if (!corners.TryGetValue(corner, out int index))
            {
                corners[corner] = index = vertices.Count;
                vertices.Add(vertex);
            }
            (cellOf[i], cornerOf[i]) = (cell, index);
        }
        var indices = new List<int>();
        for (int i = 0; i < mesh.Indices.Length; i += 3)
        {
            int a = mesh.Indices[i], b = mesh.Indices[i + 1], c = mesh.Indices[i + 2];
            if (cellOf[a] == cellOf[b] || cellOf[b] == cellOf[c] || cellOf[a] == cellOf[c]) continue;
            indices.AddRange([cornerOf[a], cornerOf[b], cornerOf[c]]);
        }
        if (indices.Count > mesh.Indices.Length * 0.8f) return mesh;
        for (int i = 0; i < cellOf.Length; i++)
        {
            var (sum, count) = places[cellOf[i]];
            vertices[cornerOf[i]] = vertices[cornerOf[i]] with { Position = sum / count };
        }
        return new MeshData([.. vertices], [.. indices]) { Shading = mesh.Shading };
    }
}
