namespace LarderLane.Engine;

/// <summary>What a mesh sends to the graphics card. The corners of its coarser levels follow those of the full one.</summary>
sealed record MeshContent(Vertex[] Vertices, ushort[] Indices, Pull[]? Pulls = null);
