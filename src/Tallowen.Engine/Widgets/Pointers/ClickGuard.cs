namespace Tallowen.Engine.Widgets.Pointers;

/// <summary>
/// One click, one purchase. A button that has asked the game's rules for something is deaf until the answer is shown and a moment longer, and so is
/// whatever has taken its place: nobody clicks on purpose what he can't have read yet. Buttons that ask for nothing can be tapped as fast as one likes,
/// and who taps on and on at one place pays nothing that appears there.
/// </summary>
public sealed class ClickGuard
{
    /// <summary>Seconds that it takes at least to see what is new and to click again.</summary>
    private const double Glance = 0.25;

    /// <summary>Seconds in which clicks still arrive that were meant for what lay below a surprise.</summary>
    private const double Surprise = 0.5;

    /// <summary>Canvas units around a click that are still the same place.</summary>
    private const float Reach = 40;

    /// <summary>Real seconds without a tap or a key, after which one is meant for what costs something.</summary>
    internal const double Rest = 0.5;

    /// <summary>Tells which buttons cost something.</summary>
    public Func<SceneObject, bool> isOffer = static _ => false;

    private readonly List<Press> recent = [];
    private Press? current;
    private double deafUntil;

    // What the last tap was meant for: as long as it stands there, the next ones are too.
    private Ref<SceneObject> meant;
    private double meantAt;

    public static ClickGuard Instance => RunningGame.Get<ClickGuard>();

    /// <summary>What opened a moment ago can't be meant yet.</summary>
    internal bool IsStartled => Clock.RealTime < deafUntil;

    /// <summary>Something opens that nobody has asked for: no button hears the next clicks.</summary>
    public void Startle() => deafUntil = Clock.RealTime + Surprise;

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
        if (IsStartled || IsHammered(button, place)) return;
        (meant, meantAt) = (button, Clock.RealTime);
        if (recent.Exists(press => press.Covers(button, place))) return;
        var press = new Press { Button = button, Place = place };
        recent.Add(press);
        During(press, work);
    }

    private bool IsHammered(SceneObject button, Vector2 place)
    {
        var (tap, last) = (InputState.Instance.Tap, InputState.Instance.LastTap);
        return tap.At == Clock.RealTime && tap.At - last.At < Rest && Vector2.Distance(last.Place, place) < Reach
            && !(meant.Value == button && meantAt == last.At) && isOffer(button);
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
