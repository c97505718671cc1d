using Raylib_cs;

namespace Tallowen.Engine.Desktop.Graphics;

/// <summary>Draws what one camera sees: moving shadows first, then figures, scenery, ground, sky and effects.</summary>
internal sealed class WorldPainter(TextureStore textures, ModelStore models)
{
    private const int CullOutside = 0;
    private const int CullInside = 1;

    // Triangles that processors begin to draw while they are told the next.
    private const int AtOnce = 12000;

    private readonly DrawList list = new(textures, models);
    private readonly EffectPainter effects = new(textures);
    private readonly SkyPainter sky = new(textures);
    private readonly PlaceBuffer places = new();
    private readonly Vector4[] bones = new Vector4[ShaderText.Bones * 3];
    private readonly ShaderProgram figure = new(ShaderText.FigureVertex(boned: false), ShaderText.FigureFragment);
    private readonly ShaderProgram figureBoned = new(ShaderText.FigureVertex(boned: true), ShaderText.FigureFragment);
    private readonly ShaderProgram scenery = new(ShaderText.SceneryVertex(boned: false), ShaderText.SceneryFragment);
    private readonly ShaderProgram sceneryBoned = new(ShaderText.SceneryVertex(boned: true), ShaderText.SceneryFragment);
    private readonly ShaderProgram ground = new(ShaderText.GroundVertex(), ShaderText.GroundFragment(plain: false));
    private readonly ShaderProgram groundPlain = new(ShaderText.GroundVertex(), ShaderText.GroundFragment(plain: true));
    private readonly ShaderProgram unlit = new(ShaderText.UnlitVertex(), ShaderText.EffectFragment);
    private readonly ShaderProgram shadow = new(ShaderText.ShadowVertex(boned: false), ShaderText.ShadowFragment);
    private readonly ShaderProgram shadowBoned = new(ShaderText.ShadowVertex(boned: true), ShaderText.ShadowFragment);
    private readonly ShaderProgram effect = new(ShaderText.EffectVertex, ShaderText.EffectFragment);
    private Picture moving = new(256, 512);
    private Vector4 movingArea;
    private Vector3 eye;
    private bool isPlain;
    private bool isMirrored;
    private bool turnsRound;

    public int Triangles { get; private set; }

    public int Calls { get; private set; }

    public void UseQuality(Quality quality)
    {
        isPlain = quality <= Quality.Low;
        var width = quality switch { <= Quality.Low => 192, Quality.Normal => 256, _ => 320 };
        if (width == moving.Width) return;
        moving.Dispose();
        moving = new(width, width * 2);
    }

    /// <summary>Once a picture, before its cameras.</summary>
    public void Begin()
    {
        (Triangles, Calls) = (0, 0);
        list.Collect();
    }

    /// <param name="camera">Whose view it is.</param>
    /// <param name="target">What is drawn into.</param>
    /// <param name="mirrored">Upside down, as pictures shown by others are stored.</param>
    /// <param name="clears">What is wiped away before.</param>
    /// <param name="isTransparent">Stays empty where nothing is, to be laid over what is there.</param>
    /// <returns>Where anything was drawn, in shares from the lower left; empty when there was nothing, and the target is as it was.</returns>
    public Area Paint(Camera camera, Picture target, bool mirrored, CameraClear clears, bool isTransparent = false)
    {
        (eye, isMirrored) = (camera.Owner.WorldPosition, mirrored);
        turnsRound = mirrored != (camera.customLens is { M11: < 0 });
        var air = camera.air ?? Air.Now;
        list.Fill(camera, target.Height, measures: isTransparent);
        if (list.Reach.Width <= 0) return default;
        places.Clear();
        foreach (var i in list.Order) places.Add(list.Copies[i].Place);
        places.Upload();
        effects.Build(list.Effects, list.Canvases, camera);

        Rlgl.EnableBackfaceCulling();
        Rlgl.DisableColorBlend();
        if (list.HasGround) PaintShadows(camera, air);
        target.Use();
        Clear(isTransparent ? Color.Clear : camera.background, clears);
        SetAir(camera, air);

        Rlgl.EnableDepthTest();
        Rlgl.EnableDepthMask();
        Cull(CullOutside);
        foreach (ref readonly var one in list.Figures)
            if (!one.Look.IsClear) Paint(one);
        var clear = PaintCopies();
        if (clears == CameraClear.All && !isTransparent && camera.showsSky) sky.Paint(camera, air, isMirrored);

        Rlgl.EnableColorBlend();
        Rlgl.SetBlendMode(BlendMode.AlphaPremultiply);
        Cull(CullOutside);
        foreach (ref readonly var one in list.Figures)
            if (one.Look.IsClear) Paint(one);
        PaintCopies(clear);
        Rlgl.DisableBackfaceCulling();
        Rlgl.DisableDepthMask();
        effects.Draw(effect);
        Rlgl.EnableDepthMask();
        Rlgl.DisableDepthTest();
        Rlgl.DisableVertexArray();
        return list.Reach;
    }

    private static void Clear(Color background, CameraClear clears)
    {
        if (clears == CameraClear.Nothing) return;
        var isAll = clears == CameraClear.All;
        var pixel = background.ToPixel();
        Rlgl.ColorMask(isAll, isAll, isAll, isAll);
        Rlgl.ClearColor((byte)pixel, (byte)(pixel >> 8), (byte)(pixel >> 16), (byte)(pixel >> 24));
        Rlgl.EnableDepthMask();
        Rlgl.ClearScreenBuffers();
        Rlgl.ColorMask(true, true, true, true);
    }

    /// <summary>A mirrored picture turns all triangles round.</summary>
    private void Cull(int side) => Rlgl.SetCullFace(turnsRound ? 1 - side : side);

    private void SetAir(Camera camera, Air air)
    {
        var view = camera.View;
        var turn = view with { M41 = 0, M42 = 0, M43 = 0 };
        var all = turn * camera.Lens;
        if (isMirrored) all *= Matrix4x4.CreateScale(1, -1, 1);
        ReadOnlySpan<Vector4> columns =
        [
            new(all.M11, all.M21, all.M31, all.M41),
            new(all.M12, all.M22, all.M32, all.M42),
            new(all.M13, all.M23, all.M33, all.M43),
            new(all.M14, all.M24, all.M34, all.M44),
        ];
        ReadOnlySpan<Vector3> axes = [new(turn.M11, turn.M21, turn.M31), new(turn.M12, turn.M22, turn.M32), new(turn.M13, turn.M23, turn.M33)];
        Vector4 size = Shading.Get(Shading.BendSize), bias = Shading.Get(Shading.BendBias), pivot = Shading.Get(Shading.PivotPosition);
        var bend = new Vector4(size.X, size.Y, bias.X, bias.Y);
        var toEye = new Vector3(1, 1, -1);
        ReadOnlySpan<ShaderProgram> family = [figure, figureBoned, scenery, sceneryBoned, ground, groundPlain, unlit, effect];
        foreach (var program in family)
        {
            program.Use();
            program.Set("viewProj", columns);
            program.Set("view", axes);
            program.Set("bend", bend);
            program.Set("pivot", pivot.AsVector3() - eye);
            program.Set("fogRange", new Vector2(air.FogNear, air.FogFar));
            program.Set("fogColour", Rgb(air.Fog));
            program.Set("fogged", 1);
            program.Set("toSun", air.Light.ToSun);
            program.Set("sunView", Vector3.Normalize(Vector3.TransformNormal(air.Light.ToSun, turn)) * toEye);
            program.Set("upView", Vector3.TransformNormal(Vector3.UnitY, turn) * toEye);
            var light = program == scenery || program == sceneryBoned ? air.Surroundings : Vector3.One;
            program.Set("sunColour", air.Light.Sun * light);
            program.Set("skyLight", air.Light.Sky * light);
            program.Set("bounce", air.Light.Ground * light);
            program.Set("surroundings", air.Surroundings);
            program.Set("dyed", air.Dyed);
            program.Set("dye", air.Dye);
            program.Set("dyeOnRoad", air.DyeOnRoad);
            program.Set("rimColour", air.Light.Rim);
            program.Set("shadowColour", Rgb(air.Shadow));
            program.Set("moving", movingArea);
        }

        static Vector3 Rgb(Color c) => new(c.R, c.G, c.B);
    }

    /// <summary>A strip before the camera, seen from above, into which every figure is pressed flat.</summary>
    private void PaintShadows(Camera camera, Air air)
    {
        var ahead = camera.Owner.Forward with { Y = 0 };
        ahead = ahead.LengthSquared() < 0.01f ? Vector3.UnitZ : Vector3.Normalize(ahead);
        var isAlong = MathF.Abs(ahead.Z) > 0.8f;
        Vector2 size = isAlong ? new(14, 34) : new(30, 30);
        var middle = ahead * (isAlong ? 18.5f : 12);

        // In whole steps, or the edges of the shadows would crawl.
        var step = size / new Vector2(moving.Width, moving.Height);
        var corner = new Vector2(eye.X + middle.X, eye.Z + middle.Z) - (size / 2);
        corner = (Snap(corner, step) * step) - new Vector2(eye.X, eye.Z);
        movingArea = new(corner, size.X, size.Y);

        moving.Use();
        Rlgl.ClearColor(0, 0, 0, 255);
        Rlgl.ClearScreenBuffers();
        Rlgl.DisableDepthTest();
        Rlgl.DisableBackfaceCulling();
        ReadOnlySpan<ShaderProgram> both = [shadow, shadowBoned];
        foreach (var program in both)
        {
            program.Use();
            program.Set("toSun", air.Light.ToSun);
            program.Set("moving", movingArea);
            program.Set("floor", -eye.Y);
        }

        foreach (ref readonly var one in list.Figures)
        {
            if (one.Distance > 45 || one.Look.IsClear || !one.Part.castsShadow) continue;
            SetBones(shadowBoned, one);
            one.Model.Shadow.Draw();
            Calls++;
        }

        shadow.Use();
        PaintRuns(0, list.Order.Length, static (in Copy copy) => copy.CastsShadow && copy.Distance < 45, isShadow: true);
        Rlgl.EnableBackfaceCulling();

        static Vector2 Snap(Vector2 at, Vector2 step) => new(MathF.Floor(at.X / step.X), MathF.Floor(at.Y / step.Y));
    }

    private void Paint(in Figure one)
    {
        var program = one.Look.Surface == Surface.Figure ? figureBoned : sceneryBoned;
        program.Use();
        SetBones(program, one);
        SetLook(program, one.Look);
        program.Set("shade", one.Shade);
        for (var pass = 0; pass < 2; pass++)
        {
            if (!Turn(program, one.Look, pass)) continue;
            one.Model.Mesh.Draw();
            Count(one.Model.Mesh.TriangleCount);
        }
    }

    /// <summary>
    /// Each figure is drawn as it is and, inside out, as its outline; false when it has none. The outline comes last, since the figure
    /// hides most of it, but first where it is seen through the figure.
    /// </summary>
    private bool Turn(ShaderProgram program, in Look look, int pass)
    {
        var isOutline = look.IsClear == (pass == 0);
        if (isOutline && look is not { Outline: > 0, Surface: Surface.Figure }) return false;
        program.Set("hull", isOutline ? look.Outline : 0);
        Cull(isOutline ? CullInside : CullOutside);
        return true;
    }

    private void Count(int triangles)
    {
        var pieces = Triangles / AtOnce;
        Triangles += triangles;
        Calls++;
        if (Triangles / AtOnce > pieces) Driver.Flush();
    }

    /// <summary>All opaque things; tells where the transparent ones begin.</summary>
    private int PaintCopies()
    {
        var clear = list.Order.Length;
        while (clear > 0 && list.Copies[list.Order[clear - 1]].Look.IsClear) clear--;
        PaintRuns(0, clear, static (in Copy _) => true, isShadow: false);
        return clear;
    }

    private void PaintCopies(int from) => PaintRuns(from, list.Order.Length, static (in Copy _) => true, isShadow: false);

    private void PaintRuns(int from, int to, Filter filter, bool isShadow)
    {
        for (var start = from; start < to;)
        {
            ref readonly var first = ref list.Copies[list.Order[start]];
            var end = start + 1;
            if (!filter(first))
            {
                start = end;
                continue;
            }

            while (end < to && list.Copies[list.Order[end]] is var next && next.Model == first.Model
                && next.Look == first.Look && next.Part == first.Part && filter(next))
                end++;
            if (isShadow)
            {
                first.Model.Shadow.Draw(places, start, end - start);
                Calls++;
            }
            else
            {
                Paint(first, start, end - start);
            }

            start = end;
        }
    }

    private void Paint(in Copy first, int start, int count)
    {
        var look = first.Look;
        var program = look.Surface switch
        {
            Surface.Figure => figure,
            Surface.Ground => isPlain && look.Light.Picture == 0 ? groundPlain : ground,
            Surface.Effect => unlit,
            _ => scenery,
        };
        program.Use();
        SetLook(program, look);
        if (look.Surface == Surface.Ground)
        {
            TextureStore.Bind(1, first.Model.Shade);
            TextureStore.Bind(2, moving.Texture);
            program.Set("lightPart", look.Light.Part);
            if (look.Light.Picture > 0) TextureStore.Bind(3, look.Light.Picture);
        }

        for (var pass = 0; pass < 2; pass++)
        {
            if (!Turn(program, look, pass)) continue;
            first.Model.Mesh.Draw(places, start, count, first.Part);
            Count(first.Part.Count / 3 * count);
        }
    }

    private static void SetLook(ShaderProgram program, in Look look)
    {
        TextureStore.Bind(0, look.Paint);
        program.Set("cover", look.Cover);
        program.Set("flash", look.Flash);
        program.Set("paintShift", look.Shift);
    }

    private void SetBones(ShaderProgram program, in Figure one)
    {
        program.Use();
        var pose = one.Part.Skeleton!.Pose().Bones;
        var own = one.Part.Bones;
        var count = Math.Min(own.Count, ShaderText.Bones);
        for (var i = 0; i < count; i++)
        {
            var m = pose[own[i]] * one.At;
            bones[i * 3] = new(m.M11, m.M21, m.M31, m.M41 - eye.X);
            bones[(i * 3) + 1] = new(m.M12, m.M22, m.M32, m.M42 - eye.Y);
            bones[(i * 3) + 2] = new(m.M13, m.M23, m.M33, m.M43 - eye.Z);
        }

        program.Set("bones", bones.AsSpan(0, count * 3));
    }

    private delegate bool Filter(in Copy copy);
}
