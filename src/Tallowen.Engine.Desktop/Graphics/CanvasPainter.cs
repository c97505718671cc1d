using Raylib_cs;
using Tallowen.Engine.Widgets.Rendering;

namespace Tallowen.Engine.Desktop.Graphics;

/// <summary>Draws canvases over the window.</summary>
internal sealed class CanvasPainter(TextureStore textures)
{
    private readonly ShaderProgram program = new(ShaderText.FlatVertex, ShaderText.FlatFragment);
    private readonly Dictionary<Canvas, Quads> known = [];
    private readonly List<Canvas> gone = [];

    public void Paint(Canvas canvas)
    {
        var mesh = canvas.Paint();
        if (mesh.Batches.Length == 0) return;
        if (!known.TryGetValue(canvas, out var quads)) known[canvas] = quads = new();
        if (quads.Version != mesh.Version) quads.Buffer.Upload(mesh.Vertices);
        quads.Version = mesh.Version;

        var size = Display.CanvasSize;
        Rlgl.DisableDepthTest();
        Rlgl.DisableBackfaceCulling();
        Rlgl.EnableColorBlend();
        Rlgl.SetBlendMode(BlendMode.AlphaPremultiply);
        program.Use();
        program.Set("toPicture", new Vector4(2 / size.X, 2 / size.Y, -1, -1));
        program.Set("depth", 0);
        foreach (ref readonly var batch in mesh.Batches)
        {
            Cut(batch.Clip);
            TextureStore.Bind(0, textures.Find(batch.Texture, textures.None));
            quads.Buffer.Draw(batch.Start, batch.Count);
        }

        Rlgl.DisableScissorTest();
        Rlgl.DisableVertexArray();
    }

    public void ForgetDestroyed()
    {
        foreach (var (canvas, quads) in known)
        {
            if (!canvas.IsDestroyed) continue;
            quads.Buffer.Dispose();
            gone.Add(canvas);
        }

        foreach (var canvas in gone) known.Remove(canvas);
        gone.Clear();
    }

    private static void Cut(Area clip)
    {
        if (clip == Area.Everywhere)
        {
            Rlgl.DisableScissorTest();
            return;
        }

        var scale = new Vector2(Raylib.GetRenderWidth(), Raylib.GetRenderHeight()) / Display.CanvasSize;
        Vector2 min = clip.Min * scale, max = clip.Max * scale;
        int x = (int)MathF.Round(min.X), y = (int)MathF.Round(min.Y);
        Rlgl.EnableScissorTest();
        Rlgl.Scissor(x, y, Math.Max(0, (int)MathF.Round(max.X) - x), Math.Max(0, (int)MathF.Round(max.Y) - y));
    }

    private sealed class Quads
    {
        public QuadBuffer<CanvasVertex> Buffer { get; } = new(2);

        public int Version { get; set; } = -1;
    }
}
