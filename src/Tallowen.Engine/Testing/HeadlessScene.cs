using Tallowen.Core.Testing;

namespace Tallowen.Engine.Testing;

/// <summary>A fresh game with an empty scene, for tests and tools: frames run back to back, and a logged error fails the frame it happens in.</summary>
public partial class HeadlessScene : IDisposable
{
    private readonly TemporaryFolder folder = new();
    private readonly InputFrame input = new();
    private readonly List<string> errors = [];
    private readonly List<string> expected = [];

    public HeadlessScene(int seed = 1)
    {
        RunningGame.Start(seed);
        Application.DataFolder = DataFolder;
        Log.Written += Hear;
    }

    /// <summary>An empty folder that goes with this game.</summary>
    public string DataFolder => folder.FullName;

    public SceneObject Add(SceneObject root) => Scene.Add(root);

    /// <summary>Adds an object with this one component.</summary>
    public T Add<T>(T component)
        where T : Component
    {
        Scene.Add(new SceneObject(typeof(T).Name) { Components = [component] });
        return component;
    }

    public void Frames(int count)
    {
        for (var i = 0; i < count; i++)
        {
            GameLoop.RunFrame(input);
            Check();
        }
    }

    /// <summary>One frame with the input of a bot.</summary>
    public void Play(IBot bot)
    {
        input.Clear();
        bot.Play(input);
        Frames(1);
        input.Clear();
    }

    public void Seconds(float seconds) => Frames((int)MathF.Round(seconds * Clock.FramesPerSecond));

    /// <summary>Lets a bot play for so long.</summary>
    public void Play(IBot bot, float seconds)
    {
        for (var left = (int)MathF.Round(seconds * Clock.FramesPerSecond); left > 0; left--)
        {
            input.Keys = 0;
            bot.Play(input);
            Frames(1);
        }

        input.Keys = 0;
    }

    /// <summary>Presses a key for one frame and lets go in the next.</summary>
    public void Press(Key key)
    {
        input.Press(key);
        Frames(1);
        input.Keys = 0;
        Frames(1);
    }

    /// <summary>Types letters within one frame.</summary>
    public void Type(string letters)
    {
        input.Typed = letters;
        Frames(1);
        input.Typed = "";
    }

    /// <summary>Taps a point of the canvas.</summary>
    public void Tap(float x, float y)
    {
        input.Pointer = new Vector2(x, y);
        input.IsPointerDown = true;
        Frames(1);
        input.IsPointerDown = false;
        Frames(1);
    }

    /// <summary>Drags from one point of the canvas to another.</summary>
    public void Drag(Vector2 from, Vector2 to, int frames = 6)
    {
        input.IsPointerDown = true;
        for (var i = 0; i <= frames; i++)
        {
            input.Pointer = Vector2.Lerp(from, to, i / (float)frames);
            Frames(1);
        }

        input.IsPointerDown = false;
        Frames(1);
    }

    /// <summary>Announces an error, by a part of its text; it must come before the game ends.</summary>
    public void Expect(string partOfText) => expected.Add(partOfText);

    public void Dispose()
    {
        Log.Written -= Hear;
        RunningGame.Start();
        folder.Dispose();
        GC.SuppressFinalize(this);
        Check();
        if (expected.Count > 0) throw new LoggedErrorException($"Expected but never logged: {string.Join(", ", expected)}");
    }

    /// <summary>Fails when an error was logged that nobody announced.</summary>
    protected void Check()
    {
        if (errors.Count == 0) return;
        lock (errors)
        {
            var text = string.Join(Environment.NewLine, errors);
            errors.Clear();
            throw new LoggedErrorException(text);
        }
    }

    private void Hear(LogLevel level, string name, string text)
    {
        if (level < LogLevel.Error) return;
        // Workers log too.
        lock (errors)
        {
            var index = expected.FindIndex(text.Contains);
            if (index >= 0) expected.RemoveAt(index);
            else errors.Add($"{name}: {text}");
        }
    }
}
