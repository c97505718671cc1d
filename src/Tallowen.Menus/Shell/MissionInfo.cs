namespace Tallowen.Menus.Shell;

/// <summary>A mission with the scores of its three stars.</summary>
public sealed class MissionInfo : BindableObject
{
    public string Mission { get; set => SetProperty(ref field, value); } = "第1集";

    public string Description { get; set => SetProperty(ref field, value); } = "把末页送到";

    public string GoalIcon { get; set => SetProperty(ref field, value); } = "Ui_Star";

    public int ScoreA { get; set => SetProperty(ref field, value); } = 200;

    public int ScoreB { get; set => SetProperty(ref field, value); } = 400;

    public int ScoreC { get; set => SetProperty(ref field, value); } = 600;
}
