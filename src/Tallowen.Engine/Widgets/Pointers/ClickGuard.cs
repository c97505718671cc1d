namespace Tallowen.Engine.Widgets.Pointers;

/// <summary>
/// One click, one purchase. A button that has asked the game's rules for something is deaf until the answer is shown and a moment longer, and so is
/// whatever has taken its place: nobody clicks on purpose what he can't have read yet. Buttons that ask for nothing can be tapped as fast as one likes.
/// </summary>
public sealed class ClickGuard
{
    /// <summary>Seconds that it takes at least to see what is new and to click again.</summary>
    private const double Glance = 0.25;

    /// <summary>Seconds in which clicks still arrive that were meant for what lay below a surprise.</summary>
    private const double Surprise = 0.5;

    /// <summary>Canvas units around a click that are still the same place.</summary>
    private const float Reach = 40;

    private readonly List<Press> recent = [];
    private Press? current;
    private double deafUntil;

    // What costs money is deaf for longer: until he has left all buttons alone for a moment.
    private double restUntil;
    private Func<SceneObject, bool>? isOffer;

    public static ClickGuard Instance => RunningGame.Get<ClickGuard>();

    /// <summary>Something opens that nobody has asked for: no button hears the next clicks.</summary>
    /// <param name="isOffer">Tells which buttons cost money: they don't hear who clicks on and on before he pauses.</param>
    public void Startle(Func<SceneObject, bool>? isOffer = null)
    {
        deafUntil = restUntil = Clock.RealTime + Surprise;
        this.isOffer = isOffer;
    }

    /// <summary>Takes a request along to its answer, for the click that asks now. What the answer asks for in turn belongs to the same click.</summary>
    public Action Follow(Action request)
    {
        if (current is not { } press) return request;
        press.HasAsked = true;
        press.Waiting++;
        return () =>
        {
            press.Waiting--;
            During(press, request);
        };
    }

    /// <summary>Lets a button do its work, unless the click wasn't meant for it.</summary>
    internal void Click(SceneObject button, Vector2 place, Action work)
    {
        recent.RemoveAll(static press => !press.IsFresh);
        var isRestless = Clock.RealTime < restUntil;
        if (isRestless) restUntil = Clock.RealTime + Surprise;
        if (Clock.RealTime < deafUntil || (isRestless && isOffer?.Invoke(button) == true) || recent.Exists(press => press.Covers(button, place))) return;
        var press = new Press { Button = button, Place = place };
        recent.Add(press);
        During(press, work);
    }

    private void During(Press press, Action work)
    {
        var outer = current;
        current = press;
        try
        {
            work();
        }
        finally
        {
            current = outer;
            press.DoneAt = Clock.RealTime;
        }
    }

    /// <summary>A click, from its first effect to the last.</summary>
    private sealed class Press
    {
        public required Ref<SceneObject> Button { get; init; }

        public required Vector2 Place { get; init; }

        public bool HasAsked { get; set; }

        public int Waiting { get; set; }

        public double DoneAt { get; set; }

        public bool IsFresh => Waiting > 0 || Clock.RealTime < DoneAt + Glance;

        /// <summary>A click there and now is the second half of this one.</summary>
        public bool Covers(SceneObject button, Vector2 place) => Button.Value == button ? HasAsked : Vector2.Distance(Place, place) < Reach;
    }
}
