namespace Tallowen.Menus.HeroMenu;

/// <summary>The player's whole strength beside a screen's name. It counts from what is shown to each new sum.</summary>
public sealed class FightingViewModel : ScreenModel
{
    /// <summary>Frames of one count.</summary>
    public int coinFrameCount = 60;

    private Routine? counting;

    public long TotalFighting { get; private set => SetProperty(ref field, value); }

    public void FightingChanged(long fighting)
    {
        counting?.Stop();
        counting = StartRoutine(CountTo(fighting));
    }

    protected override void OnBegin() => Follow(BagManager.Instance, nameof(BagManager.FightingChanged), FightingChanged);

    private IEnumerator<Wait> CountTo(long fighting)
    {
        var step = (fighting - TotalFighting) / coinFrameCount;
        for (var left = coinFrameCount; left > 0; left--)
        {
            TotalFighting += step;
            yield return Wait.Frame;
        }

        TotalFighting = fighting;
    }

    /// <summary>Serves all menus.</summary>
    public sealed class Part : IMenuPart
    {
        public IEnumerable<SceneObject> Build() => [new(nameof(FightingViewModel)) { Components = [new FightingViewModel()] }];
    }
}
