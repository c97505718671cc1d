/*
 * Lays out the window shown while a run is paused: number and title, the task with its progress, a
 * warning and three buttons. Build draws on three sources: its own model for the texts, which
 * PausePanelModel fills on entering, TaskViewModel for the icon, the bars and the stars, and
 * GameResumeViewModel for the commands. The panel holds no state of the run; its buttons only pass
 * on exit, restart or resume.
 */
namespace Tallowen.Run.Panels;

/// <summary>The run stands still: what it is about, and the ways on.</summary>
public sealed class PausePanel : ScreenDefinition<PausePanelModel>
{
    private static readonly Source<GameResumeViewModel> Pause = new(GameResumeViewModel.bindName);
    private static readonly Source<TaskViewModel> Tasks = new(TaskViewModel.SourceName);
    /// <summary>
    /// Shared by the star bar and the single bar, which stand in for each other; placed apart, the
    /// bar would jump between the two kinds of task.
    /// </summary>
    private static readonly Place TaskBar = Place.At(0, 1, 30, -114, 504, 33);

    public override string Name => nameof(PausePanel);

    public override ScreenKind Kind => ScreenKind.Panel;

    public override IReadOnlyList<string> Scenes => [ScreenStack.Run];

    /// <summary>
    /// The task box needs HasTask. Inside it ThreeGoals and OneGoal read the same flag,
    /// EnableEndlessTask, in opposite senses, so just one of them is seen: false gives the bar with
    /// stars, fed by ShownProgress and ShownStars, true gives the plain bar, fed by TotalProgress.
    /// </summary>
    public override Widget Build() => new Panel("Pause")
    {
        Children =
        [
            Parts.Shade(),
            Parts.Window(
                "PauseWindow",
                "茶还没凉",
                Place.Center(1080, 660, y: 10),
                new Picture("Rays") { Sprite = "Ui_Rays", Place = Place.At(0, 1, -20, 40, 430, 430) },
                new Picture("Tea") { Sprite = "Run_Tea", Place = Place.At(0, 1, 36, -14, 318, 318), Components = [new Breathe()] },
                new Label("Number")
                {
                    Text = Model.At(m => m.Number), Size = 39, Ink = Ink.Plain, Align = TextAlign.Left, Place = Place.At(0, 1, 430, 0, 500, 54),
                },
                new Label("Title")
                {
                    Text = Model.At(m => m.Title), Size = 66, Ink = Ink.Plain, Align = TextAlign.Left, Place = Place.At(0, 1, 430, -50, 590, 84),
                },
                new Panel("Task")
                {
                    Skin = Skin.Pale, Radius = 18, Place = Place.At(0, 1, 424, -156, 580, 180), Visible = Model.At(m => m.HasTask),
                    Children =
                    [
                        new Picture("Icon") { Sprite = Tasks.At(m => m.TaskIconName), Place = Place.At(0, 1, 12, -12, 78, 78) },
                        new Label("Progress")
                        {
                            Text = Model.At(m => m.Progress), Size = 45, Ink = Ink.Plain, Align = TextAlign.Left,
                            Place = Place.At(0, 1, 102, -16, 460, 66),
                        },
                        new Panel("ThreeGoals")
                        {
                            Visible = Tasks.At(m => m.EnableEndlessTask).Is(false),
                            Children = [Parts.StarBar("Stars", Tasks.At(m => m.ShownProgress), TaskBar, 84, reached: Tasks.At(m => m.ShownStars))],
                        },
                        new Panel("OneGoal")
                        {
                            Visible = Tasks.At(m => m.EnableEndlessTask),
                            Children = [new Bar("Reached") { Value = Tasks.At(m => m.TotalProgress), Place = TaskBar }],
                        },
                    ],
                },
                new Label("Warning")
                {
                    Text = "散场或重新开场，这场捡的都不算；\n重新开场，茶也另算。", Size = 30, Ink = Ink.Plain, Align = TextAlign.Left,
                    Place = Place.At(0, 0, 18, 130, 510, 84),
                },
                Parts.Action("Exit", "散场", Skin.Blue, Pause.At(m => m.ExitCommand), Place.At(0, 0, 10, 18, 216, 108)),
                Parts.Action("Restart", "重新开场", Skin.Violet, Pause.At(m => m.RestartCommand), Place.At(0, 0, 250, 18, 270, 108)),
                Parts.MainButton("Resume", "接着跑", Place.At(1, 0, -10, 10, 450, 138), Pause.At(m => m.ResumeCommand))),
        ],
    };

    /// <summary>
    /// Runs the pause command instead of opening the panel itself; without a GameResumeViewModel it
    /// does nothing.
    /// </summary>
    public override void Try() => GameResumeViewModel.Instance?.PauseCommand.Execute();
}
