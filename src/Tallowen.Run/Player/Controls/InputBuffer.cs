using static Tallowen.Run.Player.Controls.GameInput;

namespace Tallowen.Run.Player.Controls;

/// <summary>Keeps the newest swipe until its moment comes or it is too old.</summary>
/// <param name="seconds">How long it counts.</param>
/// <param name="enableDebug">Tells what becomes of each.</param>
public sealed class InputBuffer(float seconds, bool enableDebug)
{
    private static readonly VirtualButton[] All = [VirtualButton.Left, VirtualButton.Right, VirtualButton.Up, VirtualButton.Down];
    private static readonly Log Log = new(typeof(InputBuffer));

    private Timer timer = new(seconds);

    public static ReadOnlySpan<VirtualButton> Directions => All;

    public VirtualButton Pending { get; set; }

    /// <summary>Called once a frame; of several swipes the first direction counts.</summary>
    public void Update()
    {
        var hadEnded = timer.IsEnd;
        timer.Update();
        if (!hadEnded && timer.IsEnd && Pending != VirtualButton.None)
        {
            if (enableDebug) Log.Debug($"Input {Pending} timeout");
            Clear();
        }

        if (GameInput.Instance is not { } input) return;
        foreach (var direction in All)
        {
            if (!input.IsButtonDown(direction)) continue;
            Pending = direction;
            timer.Reset();
            return;
        }
    }

    /// <summary>It is being carried out.</summary>
    public void Accept()
    {
        if (enableDebug) Log.Debug($"Accept Input {Pending}");
        Clear();
    }

    public void Clear() => Pending = VirtualButton.None;
}
