/*
 * Keeps the components of one step sorted by World.Compare and calls them in that order. World
 * adds a component when it starts and has the switched-off ones removed before it starts others;
 * until then Run passes over them. The step's bit in Listed says whether a component is in this
 * list, so the two must change together.
 */
namespace Tallowen.Engine.Objects;

/// <summary>The components that one step of the frame calls, lowest order first, then by age.</summary>
internal sealed class StepList(FrameStep step)
{
    private readonly List<Component> components = [];

    private int Bit => 1 << (int)step;

    public void Add(Component component)
    {
        if ((component.Info.Steps & Bit) == 0 || (component.Listed & Bit) != 0) return;
        component.Listed |= Bit;
        components.Insert(PlaceOf(component), component);
    }

    /// <summary>Mostly the end, since what is new is youngest.</summary>
    private int PlaceOf(Component component)
    {
        int from = 0, to = components.Count;
        if (to == 0 || World.Compare(components[to - 1], component) <= 0) return to;
        // Finds the place behind all that sort lower or equal: with orders 0, 0, 5 and a younger
        // component of order 0, from and to meet at 2.
        while (from < to)
        {
            var middle = (from + to) / 2;
            if (World.Compare(components[middle], component) <= 0) from = middle + 1;
            else to = middle;
        }

        return from;
    }

    public void RemoveInactive()
    {
        var kept = 0;
        for (var i = 0; i < components.Count; i++)
        {
            var component = components[i];
            // Closes the gaps without changing the order. A component switched off and on again in
            // the meantime keeps its place and its bit.
            if (component.IsSwitchedOn) components[kept++] = component;
            else component.Listed &= ~Bit;
        }

        components.RemoveRange(kept, components.Count - kept);
    }

    public void Run(in FrameTime time)
    {
        var isMeasured = Profiler.IsOn;
        for (var i = 0; i < components.Count; i++)
        {
            var component = components[i];
            // Switching off clears IsLive at once, while the entry stays until RemoveInactive, so
            // the indexes hold during this loop.
            if (!component.IsLive) continue;
            using var measured = isMeasured ? Profiler.Measure(component.Info.Name) : default;
            try
            {
                component.Call(step, time);
            }
            catch (Exception exception) when (Faults.Report(exception, component, $"On{step}"))
            {
            }
        }
    }
}
