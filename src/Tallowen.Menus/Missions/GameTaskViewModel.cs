/*
 * Keeps two opposite switches for bound widgets, one for the day's missions and one for the
 * story's. Both commands go through Show, which sets the pair in one step, so the two never end a
 * command with the same value.
 */
namespace Tallowen.Menus.Missions;

/// <summary>Which missions are on show: those of the day or those of the story.</summary>
[BindingName("GameDailyAndMeanLineTaskViewModel")]
public sealed class GameTaskViewModel : ScreenModel
{
    public GameTaskViewModel()
    {
        OpenDailyTaskCommand = new RelayCommand(() => Show(isDaily: true));
        OpenMeanLineTaskICommand = new RelayCommand(() => Show(isDaily: false));
    }

    public ICommand OpenDailyTaskCommand { get; }

    public ICommand OpenMeanLineTaskICommand { get; }

    public bool DailyTaskEnable { get; private set => SetProperty(ref field, value); }

    /// <summary>
    /// Starts true while the other switch starts false, so the story's missions stand open before
    /// any command has run.
    /// </summary>
    public bool MeanLineTaskEnable { get; private set => SetProperty(ref field, value); } = true;

    private void Show(bool isDaily) => (DailyTaskEnable, MeanLineTaskEnable) = (isDaily, !isDaily);

    /// <summary>Stands in the menu scene.</summary>
    public sealed class Part : IMenuPart
    {
        public int Order => 10;

        public IEnumerable<SceneObject> Build() => [new(nameof(GameTaskViewModel)) { Components = [new GameTaskViewModel()] }];
    }
}
