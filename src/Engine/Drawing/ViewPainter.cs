using System.Numerics;
using Raylib_cs;

namespace LarderLane.Engine;

/// <summary>
/// Draws what one camera sees: the sun's view first when shadows are on, then solid things from near to far, the sky behind them,
/// see-through things from far to near, and effects. Pieces with the same mesh and surface are one call.
/// </summary>
sealed class ViewPainter(Gpu gpu)
{
    const int MaxPieces = 8192, CullFront = 0, CullBack = 1;

    /// <summary>
    /// Far along a road a float no longer keeps apart what lies close together. So meshes are drawn as seen from a place near the camera,
    /// which moves on in steps of this length.
    /// </summary>
    const float Leg = 1024;

    /// <summary>Smaller things, as a share of their distance, can't be made out any more where the haze is thick.</summary>
    const float VisibleInHaze = 0.06f;

    static readonly string[] samplers = ["uTexture", "uShadow"];
    static readonly Surface[] rehearsed = [.. Enum.GetValues<Shading>().Select(static s => new Surface(s, null))];

    readonly Texture _palette = Texture.FromFile(Path.Combine(Resources.AssetsFolder, "Models", "palette.png"))
        ?? throw new FileNotFoundException("Models/palette.png");
    readonly GpuProgram?[] _programs = new GpuProgram?[64];
    readonly GpuProgram _sky = new(gpu, "sky", []);
    readonly Fill _fill = new(gpu);
    readonly Effects _effects = new(gpu);
    readonly InstanceBuffer<PieceInstance> _buffer = new(gpu, MaxPieces * 2);
    readonly PieceInstance[] _instances = new PieceInstance[MaxPieces];
    readonly int[] _seen = new int[MaxPieces], _casting = new int[MaxPieces], _sorted = new int[MaxPieces];
    readonly Batch[] _batches = new Batch[MaxPieces];
    readonly float[] _distances = new float[MaxPieces];
    readonly List<Batch> _solid = [], _light = [], _casters = [];
    readonly List<SkinnedRenderer> _skins = [], _castingSkins = [];
    readonly List<(MeshData Mesh, Surface Surface, PieceInstance Instance)> _parts = [];
    readonly Vector4[] _joints = new Vector4[ModelReader.MaxJoints * 3];
    readonly float[] _reach = new float[32];
    readonly MeshData[] _specks = [new(new Vertex[3], [0, 1, 2]), new(new Vertex[3], [0, 1, 2], new Pull[3])];

    ShadowMap? _shadows;
    FrameValues _frame, _nearFrame;         // in the world, and as seen from the start of the leg
    float _start;
    Frustum _frustum, _sunBox;
    float _visible;
    bool _isFlat;                   // nothing grows smaller with its distance
    int _seenCount, _castingCount, _sortedCount;
    GpuProgram? _program;
    Surface? _surface;

    public int DrawCalls { get; private set; }
    public int Seen { get; private set; }
    public int Triangles { get; private set; }

    public void BeginCount() => DrawCalls = Seen = Triangles = 0;

    /// <param name="cut">The part of the picture that may be drawn to; all of it when there is none.</param>
    public void Draw(Camera camera, in PictureArea area, ClipArea? cut = null)
    {
        var view = camera.Viewport;
        int x = area.X + (int)MathF.Round(view.X * area.Width), y = area.Y + (int)MathF.Round(view.Y * area.Height);
        int width = (int)MathF.Round(view.Z * area.Width), height = (int)MathF.Round(view.W * area.Height);
        if (width <= 0 || height <= 0) return;

        bool shadowed = Drawing.Shadows && camera.ShadowLength > 0 && (_shadows ??= new ShadowMap(gpu)).IsUsable;
        _visible = Drawing.FinestPixels * 2 / (height * camera.Projection.M22);
        _isFlat = camera.Orthographic;
        var stretch = Vector2.One;                     // how much more than the picture is seen
        if (camera.FillsWindow)
        {
            stretch = new((float)area.TargetWidth / area.Width, (float)area.TargetHeight / area.Height);
            (x, y, width, height) = (0, 0, area.TargetWidth, area.TargetHeight);
        }
        Prepare(camera, stretch, shadowed);
        Collect(camera, shadowed);

        Rlgl.DisableColorBlend();
        Rlgl.EnableDepthTest();
        Rlgl.EnableDepthMask();
        Rlgl.EnableBackfaceCulling();
        if (shadowed) DrawShadows();

        Rlgl.EnableFramebuffer(area.Target);
        Rlgl.Viewport(x, y, width, height);
        Clear(camera, x, y, width, height);
        if (cut is { } part)
        {
            Rlgl.EnableScissorTest();
            Rlgl.Scissor(area.X + part.Left, area.Y + area.Height - part.Bottom, part.Right - part.Left, part.Bottom - part.Top);
        }
        Bind(1, shadowed ? _shadows!.Texture : 0);
        DrawSkins(shadowed, true);
        DrawBatches(_solid, shadowed);
        Rehearse(true, shadowed);
        if (camera.ClearMode == ClearMode.Sky) DrawSky();

        Rlgl.EnableColorBlend();
        Rlgl.SetBlendMode(BlendMode.AlphaPremultiply);
        Rlgl.DisableDepthMask();
        Rlgl.DisableBackfaceCulling();
        DrawSorted();
        DrawSkins(shadowed, false);
        DrawBatches(_light, false);
        Rehearse(false, false);
        DrawCalls += _effects.Draw(_frame);
        if (Drawing.ScreenTint.A > 0 && camera == Camera.Main) _fill.Draw(Drawing.ScreenTint);
        if (cut != null) Rlgl.DisableScissorTest();
    }

    static void Bind(int slot, uint texture)
    {
        Rlgl.ActiveTextureSlot(slot);
        if (texture == 0) Rlgl.DisableTexture();
        else Rlgl.EnableTexture(texture);
        Rlgl.ActiveTextureSlot(0);
    }

    static void Clear(Camera camera, int x, int y, int width, int height)
    {
        if (camera.ClearMode == ClearMode.Nothing) return;
        bool colorToo = camera.ClearMode == ClearMode.Color;
        if (!colorToo) Rlgl.ColorMask(false, false, false, false);
        uint color = camera.BackgroundColor.Packed;
        Rlgl.ClearColor((byte)color, (byte)(color >> 8), (byte)(color >> 16), (byte)(color >> 24));
        Rlgl.EnableScissorTest();
        Rlgl.Scissor(x, y, width, height);
        Rlgl.ClearScreenBuffers();
        Rlgl.DisableScissorTest();
        if (!colorToo) Rlgl.ColorMask(true, true, true, true);
    }

    // ---- what this view knows

    void Prepare(Camera camera, Vector2 stretch, bool shadowed)
    {
        var look = camera.Look ?? Drawing.Look;
        bool own = camera.Look != null;
        var view = camera.View;
        var projection = camera.Projection * Matrix4x4.CreateScale(1 / stretch.X, 1 / stretch.Y, 1);
        var sun = Vector3.Normalize(camera.Sun ?? look.Sun);
        var clip = Drawing.GetGlobal("clipRange");
        float clearAir = Drawing.Shadows ? 1 : 0.75f;          // nearer haze hides what would cost too much
        var eye = camera.Transform.Position;
        _start = MathF.Truncate(eye.Z / Leg) * Leg;
        var nearEye = eye with { Z = eye.Z - _start };
        var shadow = shadowed ? ShadowMap.Matrix(camera, nearEye, sun, camera.ShadowLength) : Matrix4x4.Identity;
        _frame = new FrameValues
        {
            ViewProjection = view * projection, Eye = eye, Time = Time.UnscaledNow,
            Distort = own ? default : Drawing.GetGlobal("_Distort"),
            Sun = sun, Grey = own ? 0 : 1 - Maths.Clamp01(Drawing.GetGlobal("GlobalcolorType").X), SunColor = look.SunColor, Rim = look.Rim,
            SkyMiddle = Sky("_FogSilhouetteColor", look.SkyMiddle), SkyTop = Sky("_SkyGradientTopColor", look.SkyTop),
            Haze = Sky("_SkyGradientBottomColor", look.Haze),
            SkyOffset = own ? 0 : Drawing.GetGlobal("_SkyGradientOffset").X, SkyLight = look.SkyLight, GroundLight = look.GroundLight,
            HazeNear = look.HazeNear * clearAir, HazeFar = look.HazeFar * clearAir, Shine = look.Shine, Clouds = look.Clouds,
            ShadowStrength = 0.85f, ShadowTexel = ShadowMap.Texel,
            Shadow = Matrix4x4.CreateTranslation(0, 0, -_start) * shadow,
            Right = new Vector3(view.M11, view.M21, view.M31) / projection.M11, Up = new Vector3(view.M12, view.M22, view.M32) / projection.M22,
            Forward = new Vector3(view.M13, view.M23, view.M33), ClipNear = own ? -1e6f : clip.X, ClipFar = own ? 1e6f : clip.Y,
            Factor = own ? 1 : Drawing.GetGlobal("_Factor").X,
        };
        _nearFrame = _frame with
        {
            ViewProjection = view with { Translation = -Vector3.TransformNormal(nearEye, view) } * projection,
            Eye = nearEye,
            Shadow = shadow,
            Distort = _frame.Distort with { W = _start },
        };
        _frustum = new Frustum(_frame.ViewProjection);
        if (shadowed) _sunBox = new Frustum(_frame.Shadow);
        _effects.Begin(camera.Transform, shadowed ? 0.7f : 1.3f);

        Vector3 Sky(string name, Color looks)
        {
            Vector4 color = own ? looks : Drawing.GetGlobal(name);
            return new(color.X, color.Y, color.Z);
        }
    }

    // ---- choosing what is seen

    void Collect(Camera camera, bool shadowed)
    {
        _seenCount = _castingCount = _sortedCount = 0;
        _parts.Clear();
        _skins.Clear();
        _castingSkins.Clear();
        for (int i = 0; i < 32; i++) _reach[i] = camera.LayerCullDistances[i] is > 0 and var far ? far : float.MaxValue;
        CollectPieces(camera.LayerMask, shadowed);
        foreach (var skin in Drawing.Skins)
            if ((1 << skin.Object.Layer & camera.LayerMask) != 0 && skin.Model != null) CollectSkin(skin, shadowed);
        foreach (var effect in Drawing.EffectRenderers)
            if ((1 << effect.Object.Layer & camera.LayerMask) != 0) effect.Collect(_effects);
        Seen += _seenCount + _sortedCount;
    }

    void CollectPieces(int layers, bool shadowed)
    {
        var pieces = Drawing.Pieces;
        var spots = pieces.Spots;
        Vector3 eye = _frame.Eye;
        for (int i = 0; i < spots.Length; i++)
        {
            ref readonly var spot = ref spots[i];
            bool seen = Sees(spot.Center, spot.Radius, spot.Half), casts = shadowed && _sunBox.Sees(spot.Center, spot.Radius);
            if (!seen && !casts || spot.Radius <= 0) continue;
            var owner = pieces.Owner(i);
            int layer = owner.Object.Layer;
            if ((1 << layer & layers) == 0) continue;
            if (seen && Vector3.Distance(spot.Center, eye) - spot.Radius < _reach[layer])
            {
                if (owner.Surface.IsSorted)
                {
                    if (_sortedCount < MaxPieces)
                        (_distances[_sortedCount], _sorted[_sortedCount++]) = (-Vector3.DistanceSquared(spot.Center, eye), i);
                }
                else if (_seenCount < MaxPieces) _seen[_seenCount++] = i;
            }
            if (casts && owner.CastsShadow && owner.Surface.CastsShadow && _castingCount < MaxPieces) _casting[_castingCount++] = i;
        }
    }

    /// <summary>Culls where the bend of the world puts things; the far end of a long piece sinks more than its middle.</summary>
    bool Sees(Vector3 center, float radius, Vector3? half = null)
    {
        float ahead = center.Z - _frame.Eye.Z;
        if (ahead - radius > _frame.ClipFar || ahead + radius < _frame.ClipNear && _frame.ClipNear > 0) return false;
        if (ahead > _frame.HazeFar && radius < ahead * VisibleInHaze) return false;
        var bend = _frame.Distort;
        float d = MathF.Max(0, ahead - bend.Z), e = d + radius;
        float slack = MathF.Max(MathF.Abs(bend.X), MathF.Abs(bend.Y)) * (e * e - d * d);
        center += new Vector3(bend.X, bend.Y, 0) * d * d;
        return _frustum.Sees(center, radius + slack) && (half == null || _frustum.Sees(center, half.Value, slack));
    }

    void CollectSkin(SkinnedRenderer skin, bool shadowed)
    {
        var matrix = skin.Transform.Matrix;
        var bounds = skin.Model!.Bounds;
        // clips reach further than the rest pose
        float radius = bounds.Size.Length() * 0.8f * Pieces.Size(matrix);
        var center = Vector3.Transform(bounds.Center, matrix);
        bool seen = radius > 0 && Sees(center, radius);
        if (!skin.Model.IsSkinned)
        {
            if (seen) CollectParts(skin);
            return;
        }
        if (seen) _skins.Add(skin);
        if (shadowed && skin.CastsShadow && _sunBox.Sees(center, radius)) _castingSkins.Add(skin);
    }

    /// <summary>The moving parts of a model without skin are pieces for this one frame.</summary>
    void CollectParts(SkinnedRenderer skin)
    {
        var nodes = skin.Model!.Nodes;
        for (int i = 0; i < nodes.Length; i++)
        {
            if (!skin.Draws(i) || skin.MaterialOf(nodes[i]) is not { } material) continue;
            var instance = new PieceInstance { Tint = TintOf(skin, material, skin.KeepsColor) };
            instance.Place(skin.BoneAt(i).Matrix, _start);
            _parts.Add((nodes[i].Mesh!, material.On(nodes[i].Mesh!), instance));
        }
    }

    static Vector4 TintOf(Renderer renderer, Material material, bool keepsColor)
    {
        var tint = (Vector4)renderer.Tint * material.Tint;
        tint.W = Math.Clamp(tint.W, 0, 1) + (keepsColor ? 2 : 0);
        return tint;
    }

    // ---- drawing

    void DrawShadows()
    {
        Group(_casting.AsSpan(0, _castingCount), _casters, null);
        _shadows!.Begin();
        _program = Program(Shading.Toy, false, false, true);
        _program.Use(_nearFrame);
        foreach (var batch in _casters) DrawInstances(batch);
        if (_castingSkins.Count == 0) return;
        _program = Program(Shading.Toy, true, false, true);
        _program.Use(_nearFrame);
        foreach (var skin in _castingSkins)
        {
            GpuProgram.Set(_program.Find("uJoints"), _joints.AsSpan(0, skin.ReadJoints(_joints, _start)));
            for (int i = 0; i < skin.Model!.Nodes.Length; i++)
                if (skin.Draws(i)) Draw(skin.Model.Nodes[i].Mesh!);
        }
    }

    void DrawSkins(bool shadowed, bool opaque)
    {
        _program = null;
        foreach (var skin in _skins)
        {
            GpuProgram? ready = null;
            for (int i = 0; i < skin.Model!.Nodes.Length; i++)
            {
                if (!skin.Draws(i) || skin.MaterialOf(skin.Model.Nodes[i]) is not { } material) continue;
                var surface = material.On(skin.Model.Nodes[i].Mesh!);
                if (surface.IsOpaque != opaque) continue;
                Use(surface, true, shadowed);
                if (_program != ready) GpuProgram.Set(_program!.Find("uJoints"), _joints.AsSpan(0, skin.ReadJoints(_joints, _start)));
                ready = _program;
                GpuProgram.Set(_program!.Find("uTint"), TintOf(skin, material, skin.KeepsColor));
                GpuProgram.Set(_program.Find("uCut"), skin.Cut);
                Draw(skin.Model.Nodes[i].Mesh!);
            }
        }
    }

    void Draw(MeshData mesh)
    {
        mesh.Gpu(gpu).Draw();
        Triangles += mesh.Corners[0] / 3;
        DrawCalls++;
    }

    /// <summary>
    /// A counting sort by batch: the places of each mesh end up side by side, nearest batches first, so that the depth test saves
    /// painting what they hide.
    /// </summary>
    void Group(ReadOnlySpan<int> chosen, List<Batch> solid, List<Batch>? light)
    {
        var pieces = Drawing.Pieces;
        var spots = pieces.Spots;
        var places = pieces.Instances;
        solid.Clear();
        light?.Clear();
        for (int n = 0; n < chosen.Length; n++)
        {
            ref readonly var spot = ref spots[chosen[n]];
            float middle = Vector3.Distance(spot.Center, _frame.Eye), distance = MathF.Max(0, middle - spot.Radius);
            var batch = pieces.Owner(chosen[n]).BatchIn(pieces).At(Detail.LevelAt(_isFlat ? 1 : distance, _visible));
            if (spot.IsMirrored) batch = batch.Mirrored;
            _batches[n] = batch;
            Count(batch, middle);
        }
        foreach (var part in _parts)
            if (light != null || part.Surface.CastsShadow) Count(pieces.BatchOf(part.Mesh, part.Surface), 0);

        int at = 0;
        SortByDistance(solid);
        foreach (var batch in solid) (batch.Next, at) = (at, at + batch.Count);
        if (light != null)
            foreach (var batch in light) (batch.Next, at) = (at, at + batch.Count);

        for (int n = 0; n < chosen.Length; n++)
        {
            var owner = pieces.Owner(chosen[n]);
            ref var instance = ref _instances[_batches[n].Next++];
            instance = places[chosen[n]];
            instance.Row2.W -= _start;
            instance.Tint = TintOf(owner, owner.Material, owner.KeepsColor);
        }
        foreach (var part in _parts)
            if (light != null || part.Surface.CastsShadow) _instances[pieces.BatchOf(part.Mesh, part.Surface).Next++] = part.Instance;

        int first = _buffer.Write(_instances.AsSpan(0, at), out _);
        foreach (var batch in solid) batch.Next += first - batch.Count;
        if (light != null)
            foreach (var batch in light) batch.Next += first - batch.Count;

        void Count(Batch batch, float distance)
        {
            if (batch.Count++ == 0)
            {
                batch.Nearest = distance;
                (light == null || batch.Surface.IsOpaque ? solid : light).Add(batch);
            }
            else batch.Nearest = MathF.Min(batch.Nearest, distance);
        }
    }

    static void SortByDistance(List<Batch> batches)
    {
        for (int i = 1; i < batches.Count; i++)
        {
            var batch = batches[i];
            int at = i;
            for (; at > 0 && batches[at - 1].Nearest > batch.Nearest; at--) batches[at] = batches[at - 1];
            batches[at] = batch;
        }
    }

    void DrawBatches(List<Batch> batches, bool shadowed)
    {
        if (batches == _solid) Group(_seen.AsSpan(0, _seenCount), _solid, _light);
        _program = null;
        foreach (var batch in batches)
        {
            Use(batch.Surface, false, shadowed);
            DrawInstances(batch);
        }
    }

    void DrawInstances(Batch batch)
    {
        if (batch.IsMirrored) Rlgl.SetCullFace(CullFront);
        batch.Mesh.Gpu(gpu).Draw(_buffer, batch.Next, batch.Count, batch.Level);
        if (batch.IsMirrored) Rlgl.SetCullFace(CullBack);
        Triangles += batch.Mesh.Corners[batch.Level] / 3 * batch.Count;
        batch.Count = 0;
        DrawCalls++;
    }

    /// <summary>Glass and the like, from far to near; neighbours of one kind still share a call.</summary>
    void DrawSorted()
    {
        if (_sortedCount == 0) return;
        var pieces = Drawing.Pieces;
        Array.Sort(_distances, _sorted, 0, _sortedCount);
        for (int n = 0; n < _sortedCount; n++)
        {
            var owner = pieces.Owner(_sorted[n]);
            _instances[n] = pieces.Instances[_sorted[n]];
            _instances[n].Row2.W -= _start;
            _instances[n].Tint = TintOf(owner, owner.Material, owner.KeepsColor);
        }
        int first = _buffer.Write(_instances.AsSpan(0, _sortedCount), out int written);
        _program = null;
        for (int n = 0; n < written;)
        {
            var batch = BatchAt(n);
            int end = n + 1;
            while (end < written && BatchAt(end) == batch) end++;
            Use(batch.Surface, false, false);
            batch.Mesh.Gpu(gpu).Draw(_buffer, first + n, end - n, batch.Level);
            Triangles += batch.Mesh.Corners[batch.Level] / 3 * (end - n);
            DrawCalls++;
            n = end;
        }

        Batch BatchAt(int n)
        {
            float distance = MathF.Sqrt(-_distances[n]) - pieces.Spots[_sorted[n]].Radius;
            return pieces.Owner(_sorted[n]).BatchIn(pieces).At(Detail.LevelAt(_isFlat ? 1 : distance, _visible));
        }
    }

    void DrawSky()
    {
        _sky.Use(_frame);
        Rlgl.EnableVertexArray(gpu.NoVertices);
        Rlgl.DrawVertexArray(0, 3);
        DrawCalls++;
    }

    // ---- programs and surfaces

    /// <summary>
    /// Drivers take several frames' time for a program and for the first thing it draws. So the first pictures, which show the game
    /// loading, each draw a speck too small to see with one that nobody has needed yet.
    /// </summary>
    void Rehearse(bool opaque, bool shadowed)
    {
        foreach (var surface in rehearsed)
            foreach (var speck in _specks)
            {
                if (surface.IsOpaque != opaque || _programs[Slot(surface.Shading, speck.Skinned, shadowed, false)] != null) continue;
                _program = null;
                Use(surface, speck.Skinned, shadowed);
                if (speck.Skinned) speck.Gpu(gpu).Draw();
                else speck.Gpu(gpu).Draw(_buffer, _buffer.Write([default], out _), 1);
                return;
            }
    }

    void Use(Surface surface, bool skinned, bool shadowed)
    {
        var program = Program(surface.Shading, skinned, shadowed, false);
        if (program != _program)
        {
            program.Use(_nearFrame);
            _program = program;
            _surface = null;
        }
        if (surface == _surface) return;
        _surface = surface;
        Rlgl.EnableTexture((surface.Texture ?? _palette).Id(gpu));
        GpuProgram.Set(program.Find("uPlace"), surface.Place);
        GpuProgram.Set(program.Find("uFalloff"), new Vector4(surface.Falloff, surface.ClearAir, 0, 0));
    }

    static int Slot(Shading shading, bool skinned, bool shadowed, bool casting) =>
        (int)shading * 8 + (skinned ? 1 : 0) + (shadowed ? 2 : 0) + (casting ? 4 : 0);

    GpuProgram Program(Shading shading, bool skinned, bool shadowed, bool casting)
    {
        ref var program = ref _programs[Slot(shading, skinned, shadowed, casting)];
        return program ??= new(gpu, "world", samplers,
            [shading.ToString().ToUpperInvariant(), .. skinned ? new[] { "SKINNED" } : [], .. shadowed ? new[] { "SHADOWED" } : [],
                .. casting ? new[] { "CASTING" } : []]);
    }
}
