using System.Diagnostics;
using Raylib_cs;
using Tallowen.Engine.Widgets.Rendering;

namespace Tallowen.Engine.Desktop.Graphics;

/// <summary>Draws one picture: cameras and canvases by rising depth.</summary>
internal sealed class PicturePainter
{
    private const int Spread = 16;

    // The lowest quality draws the world no wider, or a window that fills a large screen would gain next to nothing.
    private const float WidestLowest = 1600;

    // Widgets of hidden screens that one picture has time for.
    private const int ComingAtOnce = 4;

    private readonly TextureStore textures = new();
    private readonly ModelStore models;
    private readonly WorldPainter world;
    private readonly CanvasPainter canvases;
    private readonly ShaderProgram finish = new(ShaderText.FlatVertex, ShaderText.FinishFragment);
    private readonly ShaderProgram enlarge = new(ShaderText.FlatVertex, ShaderText.EnlargeFragment);
    private readonly QuadBuffer<FlatCorner> whole = new(2);
    private readonly List<Camera> cameras = [];
    private readonly List<Canvas> screens = [];
    private Picture? picture;
    private float scale = 1.25f;
    private float widest = float.MaxValue;
    private bool isOpen;
    private bool isCovering;
    private Area reach;

    /// <param name="files">Where models are kept between starts.</param>
    public PicturePainter(ModelFiles files)
    {
        models = new(textures, files);
        world = new(textures, models);
        canvases = new(textures);
        whole.Upload(
        [
            new(new(-1, -1), new(0, 0), uint.MaxValue),
            new(new(-1, 1), new(0, 1), uint.MaxValue),
            new(new(1, 1), new(1, 1), uint.MaxValue),
            new(new(1, -1), new(1, 0), uint.MaxValue),
        ]);
    }

    /// <summary>Models and pictures that workers still make.</summary>
    public int Waiting => models.Waiting + textures.Waiting;

    /// <summary>How long it took to tell the graphics card what to draw: next to nothing on a real one.</summary>
    public float SubmitMilliseconds { get; private set; }

    public int Triangles => world.Triangles;

    public int Calls => world.Calls;

    public void UseQuality(Quality quality)
    {
        scale = quality switch { Quality.Lowest => 0.8f, Quality.Low => 1, Quality.Normal => 1.25f, _ => 2 };
        widest = quality == Quality.Lowest ? WidestLowest : float.MaxValue;
        textures.UseQuality(quality);
        world.UseQuality(quality);
    }

    /// <summary>Has everything made that has entered the game since, also what is still switched off.</summary>
    public void Prepare()
    {
        // Neighbours share a sheet, for which all workers would wait while one paints it: so they begin far apart.
        var waiting = NewRenderers.Instance.Waiting;
        var step = (waiting.Count + Spread - 1) / Spread;
        for (var start = 0; start < step; start++)
            for (var i = start; i < waiting.Count; i += step) Prepare(waiting[i]);
        NewRenderers.Instance.Clear();
        models.Collect();
        textures.Collect();
        if (Air.Now.Sky is { } sky) textures.Find(sky, textures.None);
    }

    /// <summary>The same for the screens over the scene; true once nothing of them is missing.</summary>
    public bool PrepareScreens()
    {
        // A camera may have a sky of its own, such as the room behind a menu.
        cameras.Clear();
        Scene.FindAll(cameras);
        foreach (var camera in cameras)
            if (camera.air?.Sky is { } sky) textures.Find(sky, textures.None);

        world.Begin();
        screens.Clear();
        Scene.FindAll(screens);
        var isReady = true;
        foreach (var screen in screens)
        {
            isReady &= screen.Prepare();

            // Large pictures are on no sheet.
            foreach (ref readonly var batch in screen.Paint().Batches) textures.Find(batch.Texture, textures.None);
        }

        return isReady;
    }

    /// <summary>What is prepared from now on belongs to a new scene.</summary>
    public void BeginScene()
    {
        models.BeginScene();
        textures.BeginScene();
        PictureSheets.Instance.BeginScene();
    }

    /// <summary>Gives back memory, once the new scene has all that it needs.</summary>
    public void ForgetOldScenes()
    {
        models.ForgetOldScenes();
        textures.ForgetOldScenes();
        textures.FinishPacking();
    }

    /// <summary>
    /// Draws what the first picture of a scene shows, hardly a pixel of it: drivers compile for each thing when it is first drawn,
    /// and that would hold up the picture.
    /// </summary>
    /// <param name="pause">Called after each camera.</param>
    public void Rehearse(Action pause)
    {
        Begin();
        foreach (var camera in cameras)
        {
            Rlgl.EnableScissorTest();
            Rlgl.Scissor(0, 0, 1, 1);
            Paint(camera);
            Leave();
            pause();
        }

        foreach (var screen in screens) Paint(screen);
        Finish();
        Leave();
    }

    public void Paint()
    {
        var start = Stopwatch.GetTimestamp();
        Begin();
        int camera = 0, screen = 0;
        while (camera < cameras.Count || screen < screens.Count)
        {
            if (screen == screens.Count || (camera < cameras.Count && cameras[camera].depth <= screens[screen].depth)) Paint(cameras[camera++]);
            else Paint(screens[screen++]);
        }

        Finish();
        PrepareComing();
        Leave();
        SubmitMilliseconds = (float)Stopwatch.GetElapsedTime(start).TotalMilliseconds;
    }

    private void Begin()
    {
        FitWindow();
        Prepare();
        world.Begin();
        canvases.ForgetDestroyed();
        FindLayers();
        Picture.UseWindow();
        Rlgl.DisableScissorTest();

        // Else a camera fills all of it.
        if (cameras.Exists(static camera => camera is { target: null, clears: CameraClear.All })) return;
        Rlgl.ClearColor(0, 0, 0, 255);
        Rlgl.ClearScreenBuffers();
    }

    /// <summary>The window library draws next.</summary>
    private static void Leave()
    {
        Picture.UseWindow();
        Rlgl.DisableScissorTest();
        Rlgl.DisableShader();
        TextureStore.Bind(0, 0);
        Rlgl.EnableColorBlend();
        Rlgl.SetBlendMode(BlendMode.Alpha);
    }

    private static void SortByDepth<T>(List<T> layers, Func<T, float> depth)
    {
        for (var i = 1; i < layers.Count; i++)
        {
            var layer = layers[i];
            var place = i;
            for (; place > 0 && depth(layers[place - 1]) > depth(layer); place--) layers[place] = layers[place - 1];
            layers[place] = layer;
        }
    }

    /// <summary>Goes round the widgets that will be seen soon, until all that they show is painted.</summary>
    private void PrepareComing()
    {
        if (NewScreens.Instance.ComingPictures.TryDequeue(out var large)) textures.Find(large, textures.None);
        var coming = NewScreens.Instance.Coming;
        for (var i = Math.Min(ComingAtOnce, coming.Count); i > 0; i--)
        {
            var graphic = coming.Dequeue();
            if (graphic.Owner.IsDestroyed) continue;
            if (!graphic.Prepare(PictureSheets.Instance)) coming.Enqueue(graphic);

            // Large pictures are on no sheet.
            foreach (ref readonly var run in graphic.Mesh(PictureSheets.Instance).Runs) textures.Find(run.Texture, textures.None);
        }
    }

    private void FindLayers()
    {
        cameras.Clear();
        Scene.FindAll(cameras);
        SortByDepth(cameras, static camera => camera.depth);
        screens.Clear();
        Scene.FindAll(screens);
        for (var i = screens.Count - 1; i >= 0; i--)
            if (screens[i].inWorld) screens.RemoveAt(i);
        SortByDepth(screens, static screen => screen.depth);
    }

    private void Paint(Camera camera)
    {
        using var _ = Profiler.Measure("Draw world");
        if (camera.target is { } target)
        {
            world.Paint(camera, textures.Target(target), mirrored: true, camera.clears);
            return;
        }

        if (isOpen)
        {
            world.Paint(camera, picture!, mirrored: false, camera.clears);
            reach = new Area(0, 0, 1, 1);
            return;
        }

        // What lies below a later layer is kept: it gets a picture of its own, empty where nothing is drawn.
        isCovering = camera.clears == CameraClear.All;
        reach = world.Paint(camera, picture!, mirrored: false, CameraClear.All, isTransparent: !isCovering);
        isOpen = reach.Width > 0;
    }

    private void Paint(Canvas screen)
    {
        Finish();
        using var _ = Profiler.Measure("Draw canvas");
        Picture.UseWindow();
        canvases.Paint(screen);
    }

    /// <summary>Puts what the cameras have drawn so far on the window.</summary>
    private void Finish()
    {
        if (!isOpen) return;
        using var _ = Profiler.Measure("Draw finish");
        isOpen = false;
        Picture.UseWindow();
        Rlgl.DisableDepthTest();
        Rlgl.DisableBackfaceCulling();
        if (isCovering) Rlgl.DisableColorBlend();
        else Rlgl.EnableColorBlend();
        Rlgl.SetBlendMode(BlendMode.AlphaPremultiply);
        var program = scale > 1 ? finish : enlarge;
        program.Use();
        program.Set("toPicture", new Vector4(1, 1, 0, 0));
        program.Set("depth", 0);
        program.Set("pixel", new Vector2(1f / picture!.Width, 1f / picture.Height));
        program.Set("vignette", isCovering ? 1 : 0);
        TextureStore.Bind(0, picture.Texture);
        var window = new Vector2(Raylib.GetRenderWidth(), Raylib.GetRenderHeight());
        Rlgl.EnableScissorTest();
        Rlgl.Scissor(
            (int)(reach.X * window.X), (int)(reach.Y * window.Y),
            (int)MathF.Ceiling(reach.Width * window.X) + 1, (int)MathF.Ceiling(reach.Height * window.Y) + 1);
        whole.Draw(0, 1);
        Rlgl.DisableScissorTest();
    }

    private void FitWindow()
    {
        var share = MathF.Min(scale, widest / Raylib.GetRenderWidth());
        int width = (int)(Raylib.GetRenderWidth() * share), height = (int)(Raylib.GetRenderHeight() * share);
        if (picture is not null && picture.Width == width && picture.Height == height) return;
        picture?.Dispose();
        picture = new(Math.Max(1, width), Math.Max(1, height));
    }

    private void Prepare(Renderer renderer)
    {
        if (renderer is ModelRenderer { model: { } model } thing) models.Prepare(model, thing.detail, thing.surface == Surface.Figure);
        if (renderer is ParticleEffect { sprite: { } particle }) textures.Find(particle.Texture, textures.None);
        if (renderer is SpriteRenderer { sprite: { } sprite }) textures.Find(sprite.Texture, textures.None);
        foreach (var material in renderer.materials) textures.Find(material.Texture, textures.None);
    }
}
