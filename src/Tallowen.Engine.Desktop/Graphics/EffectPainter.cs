using System.Runtime.InteropServices;
using Tallowen.Engine.Widgets.Rendering;

namespace Tallowen.Engine.Desktop.Graphics;

/// <summary>Draws what has no light of its own kind: particles, flat pictures, beams and trails.</summary>
internal sealed class EffectPainter(TextureStore textures)
{
    private readonly QuadBuffer<EffectCorner> buffer = new(3);
    private readonly List<EffectCorner> corners = [];
    private readonly List<Knot> band = [];
    private readonly List<(uint Texture, int Start, int Count)> batches = [];
    private Vector3 eye, right, up, forward;

    /// <summary>Farthest first; <see cref="Renderer.sorting"/> goes before distance.</summary>
    public void Build(List<Renderer> effects, List<Canvas> canvases, Camera camera)
    {
        corners.Clear();
        batches.Clear();
        var owner = camera.Owner;
        (eye, right, up, forward) = (owner.WorldPosition, owner.Right, owner.Up, owner.Forward);
        Sort(effects);
        foreach (var effect in effects)
        {
            if (effect is WorldText text)
            {
                Add(text, text.tint);
                continue;
            }

            var start = corners.Count;
            Close(Add(effect), start);
        }

        foreach (var canvas in canvases) Add(canvas);
        buffer.Upload(CollectionsMarshal.AsSpan(corners));
    }

    public void Draw(ShaderProgram program)
    {
        if (batches.Count == 0) return;
        program.Use();
        foreach (var (texture, start, count) in batches)
        {
            TextureStore.Bind(0, texture);
            buffer.Draw(start, count);
        }
    }

    /// <summary>All corners since start are quads of one texture.</summary>
    private void Close(uint texture, int start)
    {
        var count = (corners.Count - start) / 4;
        if (count == 0) return;
        if (batches.Count > 0 && batches[^1].Texture == texture) batches[^1] = batches[^1] with { Count = batches[^1].Count + count };
        else batches.Add((texture, start / 4, count));
    }

    /// <summary>A canvas that stands in the scene: its quads become quads of the world.</summary>
    private void Add(Canvas canvas)
    {
        var at = BoneNode.Drawn(canvas.Owner);
        at.Translation -= eye;
        var mesh = canvas.Paint();
        foreach (ref readonly var batch in mesh.Batches)
        {
            var start = corners.Count;
            foreach (ref readonly var vertex in mesh.Vertices.Slice(batch.Start * 4, batch.Count * 4))
                corners.Add(new(Vector3.Transform(new Vector3(vertex.Position, 0), at), vertex.Uv, vertex.Color));
            Close(textures.Find(batch.Texture, textures.None), start);
        }
    }

    private void Sort(List<Renderer> effects)
    {
        for (var i = 1; i < effects.Count; i++)
        {
            var effect = effects[i];
            var place = i;
            for (; place > 0 && ComesBefore(effect, effects[place - 1]); place--) effects[place] = effects[place - 1];
            effects[place] = effect;
        }
    }

    private bool ComesBefore(Renderer a, Renderer b) =>
        a.sorting != b.sorting ? a.sorting < b.sorting : Deep(a) > Deep(b) + 0.001f;

    private float Deep(Renderer thing) => Vector3.Dot(thing.Owner.WorldPosition - eye, forward);

    private uint Add(Renderer effect)
    {
        var material = effect.materials.Length > 0 ? effect.materials[0] : Material.Plain;
        var tint = effect.tint * material.Color;
        switch (effect)
        {
            case ParticleEffect shower:
                Add(shower, tint);
                return textures.Find(material.Texture ?? shower.sprite?.Texture, textures.Dot);
            case SpriteRenderer { sprite: { } sprite } flat:
                Add(flat, sprite, tint, material.Adds);
                return textures.Find(sprite.Texture, textures.None);
            case LineRenderer line:
                Add(line, tint, material);
                return textures.Find(material.Texture, textures.White);
            case Trail trail:
                Add(trail, tint, material.Adds);
                return textures.Find(material.Texture, textures.White);
            default:
                return textures.None;
        }
    }

    private void Add(ParticleEffect effect, Color tint)
    {
        var cloud = effect.Memory as ParticleCloud ?? new ParticleCloud(effect);
        effect.Memory = cloud;
        cloud.Advance();
        var part = effect.sprite?.Part ?? new Vector4(0, 0, 1, 1);
        var at = effect.inWorld ? Matrix4x4.Identity : BoneNode.Drawn(effect.Owner);
        foreach (ref readonly var p in cloud.Particles)
        {
            var place = Vector3.Transform(p.Place, at) - eye;
            var shown = effect.clearance > 0 ? Maths.Clamp01((Vector3.Dot(place, forward) / effect.clearance) - 1) : 1;
            if (shown <= 0) continue;
            var share = p.Age / p.Life;
            var size = p.Size * (1 + ((effect.endSize - 1) * share)) / 2;
            var (sine, cosine) = MathF.SinCos(p.Turn * Maths.ToRadians);
            Vector3 x = ((right * cosine) + (up * sine)) * size, y = ((up * cosine) - (right * sine)) * size;
            var colour = Color.Lerp(effect.startColor, effect.endColor, share) * tint;
            Quad(place, x, y, part, Pixel(colour with { A = colour.A * shown }, effect.adds));
        }
    }

    private void Add(SpriteRenderer flat, Sprite sprite, Color tint, bool adds)
    {
        var at = BoneNode.Drawn(flat.Owner);
        var x = flat.facesCamera ? right : Vector3.Normalize(new Vector3(at.M11, at.M12, at.M13));
        var y = flat.facesCamera ? up : Vector3.Normalize(new Vector3(at.M21, at.M22, at.M23));
        var scale = flat.Owner.WorldScale;
        Quad(at.Translation - eye, x * (flat.size.X * scale.X / 2), y * (flat.size.Y * scale.Y / 2), sprite.Part, Pixel(tint, adds));
    }

    private void Add(WorldText label, Color tint)
    {
        const float sharpness = 64;
        const float outline = 0.13f;
        float width = 0;
        foreach (var letter in label.text) width += LetterWidths.Instance.Of(letter);
        var at = BoneNode.Drawn(label.Owner);
        var x = (label.facesCamera ? right : Vector3.Normalize(new Vector3(at.M11, at.M12, at.M13))) * label.size;
        var y = (label.facesCamera ? up : Vector3.Normalize(new Vector3(at.M21, at.M22, at.M23))) * label.size;
        var begin = at.Translation - eye - (x * width / 2) - (y * 0.35f);
        for (var pass = 0; pass < 2; pass++)
        {
            var pen = begin;
            foreach (var rune in label.text.EnumerateRunes())
            {
                if (PictureSheets.Instance.TryFind(rune, sharpness, pass == 0 ? outline : 0, out var letter) && !letter.IsEmpty)
                {
                    var start = corners.Count;
                    var half = letter.Size / 2 / sharpness;
                    var middle = (letter.Min / sharpness) + half;
                    Quad(pen + (x * middle.X) + (y * middle.Y), x * half.X, y * half.Y,
                        new(letter.Cell.Min, letter.Cell.Size.X, letter.Cell.Size.Y), Pixel(pass == 0 ? label.outline with { A = tint.A } : tint, adds: false));
                    Close(textures.Find(letter.Cell.Texture, textures.None), start);
                }

                pen += x * LetterWidths.Instance.Of(rune.Utf16SequenceLength == 1 ? (char)rune.Value : '口');
            }
        }
    }

    private void Add(LineRenderer line, Color tint, Material material)
    {
        var at = line.inWorld ? Matrix4x4.Identity : BoneNode.Drawn(line.Owner);
        float whole = 0, along = 0;
        for (var i = 1; i < line.points.Count; i++) whole += Vector3.Distance(line.points[i - 1], line.points[i]);
        if (whole <= 0) return;
        var repeats = line.tile > 0 ? whole / line.tile : 1;
        band.Clear();
        for (var i = 0; i < line.points.Count; i++)
        {
            if (i > 0) along += Vector3.Distance(line.points[i - 1], line.points[i]);
            var share = along / whole;
            band.Add(new(Vector3.Transform(line.points[i], at) - eye, line.startWidth + ((line.endWidth - line.startWidth) * share),
                (share * repeats) + material.Offset.X, Pixel(Color.Lerp(line.startColor, line.endColor, share) * tint, material.Adds)));
        }

        AddBand();
    }

    private void Add(Trail trail, Color tint, bool adds)
    {
        var path = trail.Memory as TrailPath ?? new TrailPath();
        trail.Memory = path;
        path.Advance(trail);
        band.Clear();
        foreach (var (place, time) in path.Places)
        {
            var age = Maths.Clamp01((float)(Clock.Time - time) / trail.life);
            band.Add(new(place - eye, trail.startWidth + ((trail.endWidth - trail.startWidth) * age), age,
                Pixel(Color.Lerp(trail.startColor, trail.endColor, age) * tint, adds)));
        }

        AddBand();
    }

    /// <summary>Neighbouring pieces share their corners, so that a clear band has no seams.</summary>
    private void AddBand()
    {
        Vector3 before = default;
        for (var i = 0; i < band.Count; i++)
        {
            var knot = band[i];
            var way = band[Math.Min(i + 1, band.Count - 1)].Place - band[Math.Max(i - 1, 0)].Place;
            var side = Vector3.Cross(way, knot.Place);
            side = side.LengthSquared() < 1e-12f ? before : Vector3.Normalize(side);
            if (i > 0)
            {
                var last = band[i - 1];
                corners.Add(new(last.Place - (before * last.Width / 2), new(last.Along, 1), last.Colour));
                corners.Add(new(last.Place + (before * last.Width / 2), new(last.Along, 0), last.Colour));
                corners.Add(new(knot.Place + (side * knot.Width / 2), new(knot.Along, 0), knot.Colour));
                corners.Add(new(knot.Place - (side * knot.Width / 2), new(knot.Along, 1), knot.Colour));
            }

            before = side;
        }
    }

    private void Quad(Vector3 middle, Vector3 x, Vector3 y, Vector4 part, uint colour)
    {
        corners.Add(new(middle - x - y, new(part.X, part.Y + part.W), colour));
        corners.Add(new(middle - x + y, new(part.X, part.Y), colour));
        corners.Add(new(middle + x + y, new(part.X + part.Z, part.Y), colour));
        corners.Add(new(middle + x - y, new(part.X + part.Z, part.Y + part.W), colour));
    }

    /// <summary>Light that is only added leaves what is behind it as it is: its alpha is 0.</summary>
    private static uint Pixel(Color color, bool adds) => adds ? color.ToPixel() & 0xFFFFFF : color.ToPixel();

    /// <summary>A point of a band, relative to the eye.</summary>
    private readonly record struct Knot(Vector3 Place, float Width, float Along, uint Colour);
}
