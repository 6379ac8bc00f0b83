/*
 * Uploads a street's meshes once and draws them straight through raylib, as a yardstick for the
 * engine's own drawing of the same scene. The constructor picks the pieces within the camera's
 * depth range and keeps each with its mesh and place; Show then draws that fixed list. A window
 * must be open first, since material, texture and meshes go to the graphics card. Matrices are
 * transposed on the way to raylib, for pieces and camera alike.
 */
using Raylib_cs;
using Camera = LarderLane.Engine.Camera;

namespace LarderLane.Bench;

/// <summary>The same meshes from the same camera, drawn one after the other with nothing but the window library.</summary>
sealed unsafe class BareStreet
{
    readonly Dictionary<MeshData, Mesh> _meshes = [];
    readonly List<(Mesh Mesh, Matrix4x4 Place)> _pieces = [];
    readonly Raylib_cs.Material _material = Raylib.LoadMaterialDefault();

    public BareStreet(SceneObject street, Camera camera)
    {
        var palette = Raylib.LoadTexture(Path.Combine(Resources.AssetsFolder, "Models", "palette.png"));
        _material.Maps[(int)MaterialMapIndex.Albedo].Texture = palette;
        foreach (var piece in street.GetAllInChildren<MeshRenderer>()) Add(piece.Mesh, piece.Transform.Matrix, piece.Bounds);
        foreach (var runner in street.GetAllInChildren<SkinnedRenderer>()) Add(runner.Model?.Mesh(), runner.Transform.Matrix, runner.Bounds);

        // Only depth is compared, so the camera has to look along Z: standing at 20 with a reach
        // of 700, it keeps what overlaps 20 to 720.
        void Add(MeshData? mesh, Matrix4x4 place, Bounds bounds)
        {
            // a bare loop would leave out what lies behind the camera, too
            if (mesh != null && bounds.Max.Z > camera.Transform.Position.Z && bounds.Min.Z < camera.Transform.Position.Z + camera.Far)
                _pieces.Add((Upload(mesh), Matrix4x4.Transpose(place)));
        }
    }

    Mesh Upload(MeshData data)
    {
        if (_meshes.TryGetValue(data, out var known)) return known;
        var mesh = new Mesh(data.Vertices.Length, data.Indices.Length / 3);
        mesh.AllocVertices();
        mesh.AllocNormals();
        mesh.AllocTexCoords();
        mesh.AllocIndices();
        for (int i = 0; i < data.Vertices.Length; i++)
        {
            var vertex = data.Vertices[i];
            ((Vector3*)mesh.Vertices)[i] = vertex.Position;
            ((Vector3*)mesh.Normals)[i] = vertex.Normal;
            ((Vector2*)mesh.TexCoords)[i] = new Vector2(vertex.U, vertex.V) / 65535;
        }
        data.Indices.CopyTo(new Span<ushort>(mesh.Indices, data.Indices.Length));
        Raylib.UploadMesh(ref mesh, false);
        return _meshes[data] = mesh;
    }

    public void Show(Camera camera)
    {
        Raylib.BeginDrawing();
        Raylib.ClearBackground(Raylib_cs.Color.SkyBlue);
        // The empty camera only opens the 3D mode with its depth test; the matrices it sets are
        // replaced just below, so this must come first.
        Raylib.BeginMode3D(default);
        Rlgl.SetMatrixProjection(Matrix4x4.Transpose(camera.Projection));
        Rlgl.SetMatrixModelView(Matrix4x4.Transpose(camera.View));
        Rlgl.DisableBackfaceCulling();          // the library turns the other way round
        foreach (var (mesh, place) in _pieces) Raylib.DrawMesh(mesh, _material, place);
        Raylib.EndMode3D();
        Raylib.EndDrawing();
    }
}
