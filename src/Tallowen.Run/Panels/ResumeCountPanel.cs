/*
 * Shows the countdown between the pause and the run. It doesn't count by itself:
 * GameResumeViewModel supplies the number, the fading and CountEvent, the one cue that both the
 * gong and the number follow, so they keep the same beat.
 */
using Tallowen.Engine.Binding.Controls;

namespace Tallowen.Run.Panels;

/// <summary>Three beats of the gong, and the run goes on.</summary>
public sealed class ResumeCountPanel : StackScreen
{
    private static readonly Source<GameResumeViewModel> Pause = new(GameResumeViewModel.bindName);

    public override string Name => nameof(ResumeCountPanel);

    public override ScreenKind Kind => ScreenKind.Panel;

    public override IReadOnlyList<string> Scenes => [ScreenStack.Run];

    /// <summary>
    /// Dim takes the pointer, so that clicks don't reach what lies below it during the count. A
    /// DownCount of 3 is written as 3, while 0 leaves the label empty.
    /// </summary>
    public override Widget Build() => new Panel("Count")
    {
        Alpha = Pause.At(m => m.Fading),
        Children =
        [
            new Picture("Dim") { Color = Color.Hex("#1C0F3850"), TakesPointer = true },

            // Beside the road: who comes back wants to see what awaits him there.
            new Picture("Gong")
            {
                Sprite = "Run_Gong", Place = Place.Center(520, 520, -520, 50), Components = [new Swing { cue = Pause.At(m => m.CountEvent) }],
            },
            new Label("Number")
            {
                Text = Pause.At(m => m.DownCount).As(static count => count > 0 ? $"{count}" : ""),
                Size = 250, Ink = Ink.Hot with { Width = 0.06f }, Place = Place.Center(400, 300, -517, 119),
                Components = [new PopBinder { path = Pause.At(m => m.CountEvent) }],
            },
            new Label("Hint") { Text = "锣响就跑", Size = 66, Place = Place.Center(500, 90, -520, -240) },
        ],
    };

    public override void Try()
    {
        // The pause comes first, so that the resume has something to end.
        GameResumeViewModel.Instance?.PauseCommand.Execute();
        GameResumeViewModel.Instance?.ResumeCommand.Execute();
    }
}
