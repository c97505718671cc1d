using Tallowen.Engine.Art;
using Tallowen.Engine.Widgets.Rendering;

namespace Tallowen.Engine.Widgets;

/// <summary>Lets the window know of a screen that is shown for the first time: it waits a moment for its pictures.</summary>
public sealed class NewScreens
{
    /// <summary>Frames in which a screen that opens can hardly be seen yet: what is missing is painted meanwhile.</summary>
    public const int Faint = 4;

    public static NewScreens Instance => RunningGame.Get<NewScreens>();

    /// <summary>The frame in which the last one was made.</summary>
    public long Since { get; private set; } = long.MinValue;

    /// <summary>Its name, for the log.</summary>
    public string Name { get; private set; } = "";

    /// <summary>What will be seen when a prepared screen opens.</summary>
    internal Queue<Graphic> Coming { get; } = new();

    internal Queue<Texture> ComingPictures { get; } = new();

    public void Tell(string name) => (Since, Name) = (Clock.Frame, name);

    /// <summary>Has the pictures of a hidden screen painted, a few at a time.</summary>
    public void Expect(SceneObject hidden)
    {
        if (!NewRenderers.Instance.IsHeard) return;
        var graphics = new List<Graphic>();
        hidden.GetAllBelow(graphics);
        foreach (var graphic in graphics) Coming.Enqueue(graphic);
    }

    /// <summary>Has large pictures painted by one worker, the first first, for screens that may be opened later.</summary>
    public void ExpectLater(IReadOnlyList<Painting> pictures)
    {
        if (!NewRenderers.Instance.IsHeard) return;
        var sheets = PictureSheets.Instance;
        Task.Run(() =>
        {
            foreach (var picture in pictures) sheets.Prepare(picture);
        });
    }

    /// <summary>Has the models made of something that will enter the game soon.</summary>
    public void ExpectModels(SceneObject next)
    {
        var renderers = new List<Renderer>();
        next.GetAllBelow(renderers);
        foreach (var renderer in renderers) NewRenderers.Instance.Add(renderer);
    }

    /// <summary>Has a large picture painted that a hidden screen will show behind it.</summary>
    public void Expect(Texture picture)
    {
        if (NewRenderers.Instance.IsHeard) ComingPictures.Enqueue(picture);
    }
}
