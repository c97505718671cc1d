using System.Runtime.InteropServices;
using Tallowen.Engine.Art;

namespace Tallowen.Engine.Desktop.Graphics;

/// <summary>Finds all that one camera sees and puts it in the order in which it is drawn.</summary>
internal sealed class DrawList(TextureStore textures, ModelStore models)
{
    // Beyond this an outline is hardly seen and only costs triangles, and so are half of the steps of round forms.
    private const float NearReach = 14;

    // What is higher than this is seen as well from further away.
    private const float UsualHeight = 2.5f;

    // Thinner than this it breaks into dots.
    private const float OutlinePixels = 1.5f;

    // Metres before the eye between which a thing fades away.
    private const float FadesFrom = 5.2f;
    private const float FadedAt = 3;

    // A pillar so near beside the eye stands before everything, wherever the middle of its gate is.
    private const float Beside = 1.2f;

    private readonly List<Renderer> renderers = [];
    private readonly List<(GpuModel Model, SceneObject Place)> grounds = [];
    private readonly List<Copy> copies = [];
    private readonly List<Figure> figures = [];
    private readonly List<Renderer> effects = [];
    private readonly List<Bounds> boxes = [];
    private readonly List<Canvas> canvases = [];
    private readonly List<Canvas> seenCanvases = [];
    private readonly List<MeshRenderer> built = [];
    // Its size a metre before the eye.
    private float pixel;

    // How far along z the camera sees anything but fog.
    private Vector2 seen;
    private int fading;
    private Vector3 forward;
    private ulong[] keys = new ulong[256];
    private int[] order = new int[256];

    public ReadOnlySpan<Copy> Copies => CollectionsMarshal.AsSpan(copies);

    /// <summary>Places in <see cref="Copies"/>: figures with equal ones together, then scenery and ground from near to far, then what is transparent.</summary>
    public ReadOnlySpan<int> Order => order.AsSpan(0, copies.Count);

    public ReadOnlySpan<Figure> Figures => CollectionsMarshal.AsSpan(figures);

    public List<Renderer> Effects => effects;

    /// <summary>Canvases that stand in the scene.</summary>
    public List<Canvas> Canvases => seenCanvases;

    public bool HasGround { get; private set; }

    /// <summary>Once a picture, before its cameras.</summary>
    public void Collect()
    {
        renderers.Clear();
        Scene.FindAll(renderers);
        canvases.Clear();
        Scene.FindAll(canvases);
        grounds.Clear();
        foreach (var renderer in renderers)
        {
            if (renderer is not ModelRenderer { model: { } model } thing || models.Find(model, thing.detail) is not { } found) continue;
            found.Fetch();
            if (thing.surface == Surface.Ground && found.Ground is not null) grounds.Add((found, thing.Owner));
        }

        ForgetDestroyed();
    }

    /// <summary>Where in the picture anything is drawn, in shares from the lower left.</summary>
    public Area Reach { get; private set; }

    /// <param name="camera">Whose view it is.</param>
    /// <param name="height">Of the picture in pixels.</param>
    /// <param name="measures">Whether <see cref="Reach"/> is asked for; else it is everything.</param>
    public void Fill(Camera camera, int height, bool measures)
    {
        pixel = 2 * camera.Slope / height;
        copies.Clear();
        figures.Clear();
        effects.Clear();
        boxes.Clear();
        seenCanvases.Clear();
        foreach (var canvas in canvases)
            if (canvas.inWorld && Layers.Contains(camera.mask, canvas.Owner.Layer)) seenCanvases.Add(canvas);
        HasGround = false;
        var frustum = new Frustum(camera);
        var eye = camera.Owner.WorldPosition;
        seen = Along(camera);
        (fading, forward) = (camera.fading, camera.Owner.Forward);
        foreach (var renderer in renderers)
        {
            if (!Layers.Contains(camera.mask, renderer.Owner.Layer)) continue;
            switch (renderer)
            {
                case SkinnedPart { Skeleton: not null } part: Add(part, eye, frustum); break;
                case ModelRenderer { model: { } model } thing:
                    if (models.Find(model, thing.detail) is { } found) Add(thing, found, thing.surface, thing.castsShadow, eye, frustum);
                    break;
                case MeshRenderer { Mesh: not null } mesh: Add(mesh, Built(mesh), mesh.surface, castsShadow: false, eye, frustum); break;
                case MeshRenderer or ModelRenderer: break;
                default:
                    if (Sees(frustum, renderer.Bounds)) effects.Add(renderer);
                    break;
            }
        }

        Sort();
        Reach = measures && seenCanvases.Count == 0 ? Measure(camera) : new Area(0, 0, 1, 1);
    }

    private Area Measure(Camera camera)
    {
        Vector2 min = Vector2.One, max = Vector2.Zero;
        foreach (var box in boxes)
            for (var corner = 0; corner < 8; corner++)
            {
                var place = camera.ToViewport(new(
                    (corner & 1) == 0 ? box.Min.X : box.Max.X, (corner & 2) == 0 ? box.Min.Y : box.Max.Y, (corner & 4) == 0 ? box.Min.Z : box.Max.Z));
                if (place.Z <= camera.near) return new(0, 0, 1, 1);
                (min, max) = (Vector2.Min(min, new(place.X, place.Y)), Vector2.Max(max, new(place.X, place.Y)));
            }

        // Outlines and smoothing reach a little further.
        var edge = new Vector2(0.01f);
        return boxes.Count == 0 ? default : Area.Between(Vector2.Max(Vector2.Zero, min - edge), Vector2.Min(Vector2.One, max + edge));
    }

    private bool Sees(in Frustum frustum, in Bounds box)
    {
        if (!frustum.Sees(box)) return false;
        boxes.Add(box);
        return true;
    }

    private GpuMesh.Part PartSeen(GpuModel model, in Matrix4x4 at) =>
        at.M33 > 0.999f ? model.Mesh.Between(seen.X - at.M43, seen.Y - at.M43) : model.Mesh.Between(float.MinValue, float.MaxValue);

    private static Vector2 Along(Camera camera)
    {
        var far = MathF.Min(camera.far, (camera.air ?? Air.Now).FogFar);
        var owner = camera.Owner;
        float up = camera.Slope, side = up * camera.Aspect;
        var reach = MathF.Abs(owner.Up.Z * up) + MathF.Abs(owner.Right.Z * side);
        float least = MathF.Min(0, (owner.Forward.Z - reach) * far), most = MathF.Max(0, (owner.Forward.Z + reach) * far);
        return new Vector2(MathF.Max(least, -far), MathF.Min(most, far)) + new Vector2(owner.WorldPosition.Z);
    }

    private void Add(SkinnedPart part, Vector3 eye, in Frustum frustum)
    {
        if (part.Merged.Count > 0 && part.materials.AsSpan().ContainsAnyExcept(Material.Plain))
        {
            for (var i = 0; i < part.Merged.Count; i++) Add(part, part.Merged[i].model, part.materials[i], eye, frustum);
            return;
        }

        Add(part, part.model, part.materials.Length > 0 ? part.materials[0] : Material.Plain, eye, frustum);
    }

    private void Add(SkinnedPart part, Model? model, Material material, Vector3 eye, in Frustum frustum)
    {
        if (model is null || models.Find(model, part.detail) is not { } found) return;
        var root = part.Skeleton!.Owner;
        var at = BoneNode.Drawn(root);
        var box = found.Size.Transform(at);
        if (!Sees(frustum, box)) return;
        var distance = Vector3.Distance(at.Translation, eye);
        var isNear = IsNear(box, distance);
        if (!isNear) found = models.FindCoarse(model, part.detail, found);
        figures.Add(new(
            found, LookOf(part, found, material, part.surface, isNear ? OutlineAt(distance, found.Outline, part.detail) : 0),
            part, at, ShadeAt(at.Translation), distance));
    }

    private void Add(Renderer thing, GpuModel model, Surface surface, bool castsShadow, Vector3 eye, in Frustum frustum)
    {
        var at = BoneNode.Drawn(thing.Owner);
        var box = model.Size.Transform(at);
        if (!Sees(frustum, box)) return;
        var distance = Vector3.Distance(surface == Surface.Figure ? at.Translation : Vector3.Clamp(eye, box.Min, box.Max), eye);
        var detail = thing is ModelRenderer { detail: var own } ? own : 0;
        var isNear = surface != Surface.Figure || IsNear(box, distance);
        if (!isNear && thing is ModelRenderer { model: { } whole }) model = models.FindCoarse(whole, detail, model);
        var look = LookOf(
            thing, model, thing.materials.Length > 0 ? thing.materials[0] : Material.Plain,
            surface, isNear ? OutlineAt(distance, model.Outline, detail) : 0);
        castsShadow &= look is { Surface: Surface.Figure, IsClear: false };

        // What casts no shadow lies flat on the ground: nothing to hide behind.
        if (castsShadow && Layers.Contains(fading, thing.Owner.Layer) && Nearness(at.Translation, box, eye) is < FadesFrom and var near)
        {
            if (near <= FadedAt) return;
            look = look with { Cover = look.Cover with { W = look.Cover.W * (near - FadedAt) / (FadesFrom - FadedAt) }, Outline = 0 };
        }

        HasGround |= look.Surface == Surface.Ground;
        var shade = look.Surface == Surface.Figure ? ShadeAt(at.Translation) : 1;
        copies.Add(new(model, look, Placed.At(at, eye, shade), distance, PartSeen(model, at), thing.sorting, castsShadow));
    }

    /// <summary>Metres before the eye at which a thing fades like this one.</summary>
    private float Nearness(Vector3 place, in Bounds box, Vector3 eye)
    {
        var ahead = Vector3.Dot(place - eye, forward);
        return MathF.Min(ahead, FadedAt + ((FadesFrom - FadedAt) * Vector3.Distance(Vector3.Clamp(eye, box.Min, box.Max), eye) / Beside));
    }

    private static bool IsNear(in Bounds box, float distance) => distance * UsualHeight < NearReach * MathF.Max(UsualHeight, box.Max.Y - box.Min.Y);

    private Look LookOf(Renderer thing, GpuModel model, Material material, Surface surface, float outline)
    {
        Vector4 cover = Pack(material.Color * thing.tint), flash = Pack(thing.flash.A > 0 ? thing.flash : material.Flash);
        var kind = material.Surface ?? surface;

        // Without light there is no clay to show: unpainted is white.
        var paint = kind == Surface.Effect && model.Paint == textures.None ? textures.White : model.Paint;
        return new(kind, textures.Find(material.Texture, paint), cover, flash, outline, material.Offset)
        {
            Light = thing is ModelRenderer { lightmap: { } light } baked ? (textures.Find(light, textures.None), baked.lightmapPart) : default,
        };

        static Vector4 Pack(Color c) => new(c.R, c.G, c.B, c.A);
    }

    /// <summary>As made, but never too thin; in few steps, so that equal things are still drawn together.</summary>
    private float OutlineAt(float distance, float outline, float detail)
    {
        if (outline <= 0) return 0;
        var least = detail >= 1 ? 0.55f : 1;
        return outline * Math.Clamp(MathF.Ceiling(OutlinePixels * pixel * distance / outline * 6) / 6, least, 1.5f);
    }

    /// <summary>How much sun reaches a figure here; it never gets quite dark.</summary>
    private float ShadeAt(Vector3 place)
    {
        foreach (var (model, owner) in grounds)
        {
            var local = owner.ToLocal(place);
            if (local.X >= model.Size.Min.X && local.X <= model.Size.Max.X && local.Z >= model.Size.Min.Z && local.Z <= model.Size.Max.Z)
                return 1 - (0.6f * model.Ground!.At(local.X, local.Z));
        }

        return 1;
    }

    private void Sort()
    {
        if (order.Length < copies.Count) (keys, order) = (new ulong[copies.Count * 2], new int[copies.Count * 2]);
        for (var i = 0; i < copies.Count; i++)
        {
            ref readonly var copy = ref Copies[i];
            var distance = (ulong)Math.Clamp(copy.Distance * 64, 0, 65535);
            var rank = copy.Look.IsClear ? 7UL : (ulong)copy.Look.Surface;
            keys[i] = copy.Look.IsClear ? (rank << 60) | ((ulong)Math.Clamp(copy.Sorting + 32768, 0, 65535) << 36) | ((65535 - distance) << 20)
                : copy.Look.Surface == Surface.Figure ? (rank << 60) | ((uint)copy.Model.Number << 20) | distance
                : (rank << 60) | (distance << 20) | (uint)copy.Model.Number;
            order[i] = i;
        }

        keys.AsSpan(0, copies.Count).Sort(order.AsSpan(0, copies.Count));
    }

    private GpuModel Built(MeshRenderer renderer)
    {
        if (renderer.Memory is Uploaded known && known.Version == renderer.Version) return known.Model;
        if (renderer.Memory is Uploaded old) old.Model.Dispose();
        else built.Add(renderer);
        var mesh = renderer.Mesh!;
        var size = renderer.LocalBounds;
        var model = new GpuModel(0, new ModelData { Mesh = mesh, Shadow = mesh, Min = size.Min, Max = size.Max }, textures);
        renderer.Memory = new Uploaded(model, renderer.Version);
        return model;
    }

    private void ForgetDestroyed()
    {
        for (var i = built.Count - 1; i >= 0; i--)
        {
            if (!built[i].IsDestroyed) continue;
            (built[i].Memory as Uploaded)?.Model.Dispose();
            built.RemoveAt(i);
        }
    }

    private sealed record Uploaded(GpuModel Model, int Version);
}
