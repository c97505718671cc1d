using System.Diagnostics;
using Raylib_cs;
using SkiaSharp;
using Tallowen.Engine.Desktop.Devices;
using Tallowen.Engine.Desktop.Graphics;
using Tallowen.Engine.Desktop.Sound;
using Tallowen.Engine.Objects;
using Tallowen.Engine.Widgets.Rendering;

namespace Tallowen.Engine.Desktop;

/// <summary>The game's window: it asks for frames as real time passes, feeds them with keys and mouse, and shows them.</summary>
public sealed class GameWindow : IDisposable
{
    private static readonly Log Log = new(typeof(GameWindow));

    // A scene whose models take longer is shown while they still arrive.
    private static readonly TimeSpan LongestPreparation = TimeSpan.FromSeconds(20);

    // So many pictures without a change, and the new size of the window is taken for good.
    private const int CalmPictures = 6;

    // What is made sooner needs no curtain.
    private static readonly TimeSpan Patience = TimeSpan.FromSeconds(0.15);

    // Who tries again wants to run, not to see the title: the last picture stays.
    private static readonly TimeSpan PatienceAgain = TimeSpan.FromSeconds(3);

    private static readonly TimeSpan ScreenPatience = TimeSpan.FromSeconds(0.4);

    // The part of the loading that makes a scene's objects; the rest are models and pictures.
    private const float SceneShare = 0.3f;

    // For less it isn't worth to let the player wait.
    private const long MuchMemory = 96 << 20;

    private readonly WindowSettings settings;
    private readonly DeviceInput devices;
    private readonly FramePacer pacer;
    private readonly PicturePainter painter;
    private readonly QualityGuard quality;
    private readonly Loudspeaker loudspeaker;
    private readonly ProfilerView profiler = new();
    private readonly InputFrame input = new();
    private readonly Action<InputFrame> step;
    private readonly Curtain curtain;
    private readonly IdlePointer pointer = new();
    private readonly Standstill standstill = new();
    private (int Width, int Height) size;
    private (int Width, int Height) lastSize;
    private int calmPictures;
    private string scene = "";
    private long newScreen = long.MinValue;
    private bool hadFocus;
    private bool isClosing;

    /// <param name="display">Where it opens.</param>
    /// <param name="settings">How the window looks.</param>
    /// <param name="step">Plays one frame with this input. The first one, which makes a scene, is played while the window opens.</param>
    public GameWindow(SystemDisplay display, WindowSettings settings, Action<InputFrame> step)
    {
        (this.settings, this.step) = (settings, step);
        devices = new(display.HasGraphics ? display : throw new NoDisplayException());
        NewRenderers.Instance.IsHeard = true;
        Display.Resize(settings.Width, settings.Height);
        curtain = new(settings.Cover, settings.CoverFocus, settings.Rider);
        var files = new ModelFiles(Application.CacheFolder);
        PictureSheets.Instance.KeepFiles(Application.CacheFolder);

        // On a thread of its own: the workers are busy with what is read ahead.
        var first = Task.Factory.StartNew(() => step(new InputFrame()), CancellationToken.None, TaskCreationOptions.LongRunning, TaskScheduler.Default);
        Task.Run(Physics.WarmUp);

        // A minimised window would hold the game in the middle of a frame, and nobody would be told.
        Raylib.SetConfigFlags(ConfigFlags.ResizableWindow | ConfigFlags.VSyncHint | ConfigFlags.AlwaysRunWindow);
        WindowOpening.Open(settings);
        if (!Raylib.IsWindowReady()) throw new NoDisplayException();
        Raylib.SetExitKey(KeyboardKey.Null);
        Raylib.SetWindowMinSize(640, 360);
        curtain.Show(0);
        standstill.Begin();
        painter = new(files);
        quality = new(painter, settings.Quality);
        ShowCurtainUntil(first, patience: default);
        loudspeaker = new();
        pacer = new(settings.Speed);
        Resize();
    }

    /// <summary>What the last picture consisted of.</summary>
    public string Figures => $"{painter.Triangles} triangles in {painter.Calls} calls";

    /// <summary>Screens fade in, and what can't be seen at all isn't painted yet.</summary>
    private static bool AreScreensVisible => Clock.Frame > NewScreens.Instance.Since;

    /// <param name="isOver">Asked before each frame.</param>
    /// <param name="measured">Hears how long the work for each picture took.</param>
    public void Run(Func<bool> isOver, Action<long> measured)
    {
        while (!isOver())
        {
            if (pacer.Wait is > 0 and var seconds)
            {
                Raylib.WaitTime(seconds);
                continue;
            }

            var start = Stopwatch.GetTimestamp();
            Raylib.PollInputEvents();
            Listen();
            var due = pacer.TakeDue();
            for (var i = 0; i < due && !isOver(); i++)
            {
                var begin = Stopwatch.GetTimestamp();
                Play();

                // It took longer than it lasts: catching up at once would only hold up the picture.
                if (Stopwatch.GetElapsedTime(begin).TotalSeconds * Clock.FramesPerSecond > 1) break;
            }

            if (!PrepareScene() && !isOver()) continue;
            Show(isOver() ? settings.Screenshot : null);
            measured(Stopwatch.GetTimestamp() - start);
            quality.Watch(due);
            standstill.Begin();
        }
    }

    public void Dispose()
    {
        loudspeaker.Dispose();
        Raylib.CloseWindow();
    }

    private void Play()
    {
        devices.Fill(input);
        devices.ShareClipboard(input);
        if (!SceneChanges.Instance.IsNext)
        {
            step(input);
            return;
        }

        var share = SceneDefinition.Named(Scene.Name)?.ShareBefore ?? 0;
        curtain.Begin(share);
        if (SceneChanges.Instance.KeepsView) curtain.KeepView();

        // A bar that is in view already goes on at once.
        ShowCurtainUntil(Task.Run(() => step(input)), SceneChanges.Instance.IsAgain ? PatienceAgain : share > 0 ? TimeSpan.Zero : Patience);
    }

    /// <summary>The game has the other thread for this one frame; until it ends nothing here may ask the game for anything.</summary>
    private void ShowCurtainUntil(Task frame, TimeSpan patience)
    {
        var start = Stopwatch.StartNew();
        while (!frame.IsCompleted)
        {
            if (start.Elapsed >= patience) curtain.Show(SceneShare);
            else Raylib.PollInputEvents();
            Task.WaitAny([frame], 4);
            devices.Listen();
            isClosing |= Raylib.WindowShouldClose();
            standstill.End();
        }

        frame.GetAwaiter().GetResult();
    }

    private void Show(string? screenshot)
    {
        pointer.Watch();
        Application.Paused = Raylib.IsWindowMinimized();

        // Some desktops never give it to anybody.
        hadFocus |= Raylib.IsWindowFocused();
        Application.HasFocus = Raylib.IsWindowFocused() || !hadFocus;
        FollowSize();
        if (devices.TakePress(Key.F11)) Raylib.ToggleBorderlessWindowed();
        if (devices.TakePress(Key.F3)) profiler.Toggle();
        if (devices.TakePress(Key.F12)) screenshot ??= NewScreenshot();

        Raylib.BeginDrawing();
        if (!Application.Paused) Paint();
        profiler.Draw(painter);
        if (screenshot is not null) Save(screenshot);
        using (Profiler.Measure("Show")) Raylib.EndDrawing();
        Listen();
    }

    /// <summary>What can't be drawn spoils a picture, not the game.</summary>
    private void Paint()
    {
        try
        {
            painter.Paint();
        }
        catch (Exception exception) when (Faults.Report(exception, "Drawing"))
        {
        }
    }

    private void Rehearse(Action pause)
    {
        try
        {
            painter.Rehearse(pause);
        }
        catch (Exception exception) when (Faults.Report(exception, "Drawing for the first time"))
        {
        }
    }

    /// <summary>After each time that the window has heard from the system, for it tells everything only once.</summary>
    private void Listen()
    {
        devices.Listen();
        standstill.End();
        if (isClosing | Raylib.WindowShouldClose()) Application.Quit();
    }

    /// <summary>
    /// A new scene begins once its models are ready: no time passes for the game meanwhile. False when one
    /// more frame has to be played first.
    /// </summary>
    private bool PrepareScene()
    {
        if (scene == Scene.Name)
        {
            PrepareNewScreen();
            return true;
        }

        if (!AreScreensVisible) return false;
        newScreen = NewScreens.Instance.Since;
        scene = Scene.Name;
        standstill.Expect(scene);
        painter.BeginScene();
        painter.Prepare();
        var start = Stopwatch.StartNew();
        var most = painter.Waiting;
        Hold();
        while ((!painter.PrepareScreens() || painter.Waiting > 0) && start.Elapsed < LongestPreparation && !Application.IsQuitting)
        {
            Hold();
            Raylib.WaitTime(0.001);
            painter.Prepare();
            Hold();
        }

        painter.ForgetOldScenes();
        Hold(atOnce: true);
        Rehearse(() => Hold(atOnce: true));
        TidyUp();
        Hold(atOnce: true);
        curtain.Close();
        devices.Forget();
        pacer.Restart();
        quality.TryAgain();
        return true;

        // The old picture stays for a moment, then the curtain falls, unless all is ready by then.
        void Hold(bool atOnce = false)
        {
            most = Math.Max(most, painter.Waiting);
            if (curtain.IsShown || (painter.Waiting > 0 && start.Elapsed > Patience))
                curtain.Show(most > 0 ? float.Lerp(1, SceneShare, painter.Waiting / (float)most) : 1, atOnce);
            else Raylib.PollInputEvents();
            Listen();
        }
    }

    /// <summary>What the making of models has left behind goes now, not in the middle of a run.</summary>
    private static void TidyUp()
    {
        if (GC.GetTotalMemory(forceFullCollection: false) > MuchMemory)
            GC.Collect(GC.MaxGeneration, GCCollectionMode.Aggressive, blocking: true, compacting: true);
        SystemMemory.GiveBack();
    }

    /// <summary>A screen appears with all its pictures, a moment later if need be: the old one stays so long.</summary>
    private void PrepareNewScreen()
    {
        if (newScreen == NewScreens.Instance.Since || Clock.Frame <= NewScreens.Instance.Since + NewScreens.Faint) return;
        newScreen = NewScreens.Instance.Since;
        standstill.Expect(NewScreens.Instance.Name);
        var start = Stopwatch.StartNew();
        while ((!painter.PrepareScreens() || painter.Waiting > 0) && start.Elapsed < ScreenPatience)
        {
            painter.Prepare();
            Raylib.WaitTime(0.001);
            Raylib.PollInputEvents();
            Listen();
        }

        pacer.Restart();
    }

    /// <summary>While the player drags its edge, the picture is stretched: every new size needs new letters.</summary>
    private void FollowSize()
    {
        var now = (Raylib.GetScreenWidth(), Raylib.GetScreenHeight());
        calmPictures = now == lastSize ? calmPictures + 1 : 0;
        lastSize = now;
        if (now != size && calmPictures >= CalmPictures) Resize();
    }

    private void Resize()
    {
        size = (Raylib.GetScreenWidth(), Raylib.GetScreenHeight());
        Display.Resize(size.Width, size.Height);
        Input.Dpi = 96 / Display.Scale;
    }

    private static string NewScreenshot() => Path.Combine(Application.DataFolder, "screenshots", $"{Clock.Now:yyyy-MM-dd HH-mm-ss}.png");

    private static unsafe void Save(string path)
    {
        Rlgl.DrawRenderBatchActive();
        var image = Raylib.LoadImageFromScreen();
        try
        {
            using var picture = SKImage.FromPixelCopy(new SKImageInfo(image.Width, image.Height, SKColorType.Rgba8888), (nint)image.Data);
            using var file = picture.Encode(SKEncodedImageFormat.Png, 100);
            Directory.CreateDirectory(Path.GetDirectoryName(Path.GetFullPath(path))!);
            SafeFile.Write(path, file.AsSpan());
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            Log.Error($"Can't save the picture {path}: {exception.Message}");
        }
        finally
        {
            Raylib.UnloadImage(image);
        }
    }
}
