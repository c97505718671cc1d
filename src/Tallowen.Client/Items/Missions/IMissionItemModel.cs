namespace Tallowen.Client.Items.Missions;

/// <summary>A mission as its row shows it.</summary>
public interface IMissionItemModel
{
    string ItemDesc { get; }

    /// <summary>The target.</summary>
    long ItemValue { get; }

    long ItemCurrentValue { get; }

    string CurrentProgressFormatDesc { get; }

    float Progress { get; }

    bool IsDone { get; }

    /// <summary>Its reward was claimed.</summary>
    bool IsGetAward { get; }

    ObservableList<RewardItemModel> AwardList { get; }

    string GotoMenuName { get; }

    OpenPageType OpenPageName { get; }

    ICommand? GoToTaskMenu { get; set; }

    ICommand? GetAwardCommand { get; set; }

    /// <summary>Where the mission goes on.</summary>
    CollectWayItemModel? NestWayItem { get; }
}
