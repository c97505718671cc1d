using Tallowen.Engine.Art;

namespace Tallowen.Run.Combat.Guide;

/// <summary>Hangs the arrow for what comes from behind below the screen of a run.</summary>
public sealed class GuidePart : IRunPart
{
    /// <summary>Red, for it hurts; it points to where the danger comes from.</summary>
    public static readonly Painting Arrow = new("Guide_Arrow", 192, 160, static b => b
        .Fill("M96 154 L12 58 L60 58 L60 10 L132 10 L132 58 L180 58 Z", "#FFFFFF")
        .Fill("M96 136 L36 68 L72 68 L72 22 L120 22 L120 68 L156 68 Z", "#FF7A8C", FightPictures.Danger)
        .Text("!", 96, 84, 62, "#FFFFFF"));

    public IEnumerable<SceneObject> Build(RunPlan run)
    {
        var arrow = run.Hud.Find("Screen")!.Hang(new Picture("Danger")
        {
            Visible = false, Sprite = Arrow.Name, Place = Engine.Widgets.Place.At(0, 0, 0, 10, 144, 120) with { Pivot = new(0.5f, 0) },
            Components = [new Breathe { amount = 0.12f, rate = 2.5f }],
        }.Build());
        run.Hud.Add(new DirectionGuider { arrow = arrow.Rect! });
        return [];
    }
}
