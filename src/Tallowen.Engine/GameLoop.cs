using Tallowen.Engine.Binding;
using Tallowen.Engine.Objects;
using Tallowen.Engine.Sound;

namespace Tallowen.Engine;

/// <summary>One frame of the game, always 1/60 s, with or without a window.</summary>
public static class GameLoop
{
    public static void RunFrame(InputFrame input)
    {
        var world = World.Instance;
        Clock.Advance();
        InputState.Instance.Begin(input);
        var time = Clock.Current;

        using (Profiler.Measure("Begin")) world.Run(FrameStep.Begin, time);
        using (Profiler.Measure("Arrivals"))
        {
            Arrivals.Instance.Step();
            SceneChanges.Instance.Step();
        }

        using (Profiler.Measure("Start")) world.StartWaiting();
        if (time.Delta > 0)
            using (Profiler.Measure("Physics")) PhysicsWorld.Instance.Step(time);
        using (Profiler.Measure("Pointer")) PointerSystem.Instance.Step(time);
        using (Profiler.Measure("Start")) world.StartWaiting();
        using (Profiler.Measure("Update")) world.Run(FrameStep.Update, time);
        using (Profiler.Measure("Routines")) Routines.Instance.Step(time, endOfFrame: false);
        using (Profiler.Measure("Animate")) world.Run(FrameStep.Animate, time);
        using (Profiler.Measure("Sound")) Audio.State.Step(time);
        using (Profiler.Measure("Late")) world.Run(FrameStep.Late, time);
        using (Profiler.Measure("End"))
        {
            Routines.Instance.Step(time, endOfFrame: true);
            BindingManager.Instance.Step();
            world.FinishDestroyed();
        }
    }
}
