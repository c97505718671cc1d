/*
 * Fills the texts of the pause window on entering it, from TaskViewModel, the player and the
 * tutorial data. A run with a level gets its episode number and title; one without gets a fixed
 * name and the distance run. Later changes aren't followed, so the texts are those of the moment
 * of entering.
 */
namespace Tallowen.Run.Panels;

/// <summary>Tells whether it pays to go on.</summary>
public sealed class PausePanelModel : ScreenModel
{
    /// <summary>Of the episode.</summary>
    public string Number { get; private set => SetProperty(ref field, value); } = "";

    public string Title { get; private set => SetProperty(ref field, value); } = "";

    public bool HasTask { get; private set => SetProperty(ref field, value); }

    /// <summary>What the next star takes.</summary>
    public string Progress { get; private set => SetProperty(ref field, value); } = "";

    protected override void OnEnter()
    {
        if (TaskViewModel.Instance is not { } tasks) return;
        var id = tasks.level?.LevelID;
        Number = id is null ? "长篇连载" : $"第{id}集";
        Title = id is null ? $"{(int)(PlayerController.Instance?.Distance ?? 0):#,0} 米" : TitleOf($"{id}");
        HasTask = tasks.FirstTaskModel is not null;
        var (value, target) = (tasks.CurrentValue, tasks.NextTarget);
        // A time task is met at or below its target, another at or above it: 50 against 60 is
        // enough for time, but not for a count.
        var isEnough = tasks.IsTimeTask ? value <= target : value >= target;
        Progress = tasks.level is not { TaskTypeDescription: var task } ? tasks.FirstTaskModel?.ProgressDesc ?? ""
            : Format.Safe(task, tasks.IsCounting ? $"{GameTaskModel.OnPaper(value, isEnough)}/{target}" : $"{target}");
    }

    /// <summary>Each episode is announced with its title in front.</summary>
    private static string TitleOf(string id)
    {
        var text = GameDataSet.Instance.levelTutorialDictionary.GetValueOrDefault(id)?.hintDesc ?? "";
        // In 《夜市》开演 the closing mark is at 3, so 1..3 gives 夜市. No mark (-1) or nothing between
        // the marks (1) gives an empty title.
        var end = text.IndexOf('》', StringComparison.Ordinal);
        return end > 1 ? text[1..end] : "";
    }
}
