/*
 * Listens to the TouchInput on its owner and turns each swipe or tap into a name in a short queue.
 * Add joins the queue into Instructions, which is offered to bindings under BindName, and writes
 * the same text into an overlay. OnStart registers, creates and subscribes; OnDestroy undoes each
 * of these.
 */
namespace Tallowen.Developer.Windows;

/// <summary>Names the last gestures that were understood.</summary>
public sealed class TouchInputDebug : BindableComponent
{
    public const string BindName = nameof(TouchInputDebug);

    public static readonly DeveloperTool Tool = DeveloperTool.Of<TouchInputDebug>("Gestures", static () => Scene.Find<TouchInput>()?.Owner);

    public int maxInstructionNumber = 8;

    private static readonly Log Log = new(typeof(TouchInputDebug));

    private readonly Queue<string> names = [];
    private TouchInput? input;
    private TextGraphic? text;

    public string Instructions { get; private set => SetProperty(ref field, value); } = "";

    public void Add(string name)
    {
        // The oldest name goes first, before the new one is added at the end.
        if (names.Count > maxInstructionNumber) names.Dequeue();
        names.Enqueue(name);
        Log.Debug(name);
        Instructions = string.Join(", ", names);
        text?.Text = Instructions;
    }

    protected override void OnStart()
    {
        BindingManager.Instance.AddSource(this, BindName);
        text = TextOverlay.Make(BindName, Place.Bottom(60, 10));
        input = Owner.Get<TouchInput>();
        // Source and overlay are there even without a TouchInput, so names passed to Add from
        // elsewhere still show.
        if (input is null) return;
        input.OnSwipe += OnSwipe;
        input.OnSingleTap += OnSingleTap;
        input.OnDoubleTap += OnDoubleTap;
    }

    protected override void OnDestroy()
    {
        BindingManager.Instance.RemoveSource(this);
        // The text is a child of the overlay's canvas object, so the root is destroyed to take
        // both away.
        text?.Owner.Root.Destroy();
        if (input is null) return;
        input.OnSwipe -= OnSwipe;
        input.OnSingleTap -= OnSingleTap;
        input.OnDoubleTap -= OnDoubleTap;
    }

    private void OnSwipe(TouchInput.SwipeDirection direction) => Add($"{direction}");

    private void OnSingleTap() => Add("SingleTap");

    private void OnDoubleTap() => Add("DoubleTap");
}
