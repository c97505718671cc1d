/*
 * Holds the state and commands that the board binds to, as a source under its own class name from
 * OnCreate to OnDestroy. Commands change properties, whose setters notify; values computed from
 * another property have no setter and are announced by the one they derive from. Count gives
 * Number, which indexes Names, Pictures and Tints alike, so Count must stay from 0 to below 3.
 */
namespace Tallowen.Run.Trials;

/// <summary>What the widgets of <see cref="GalleryBoard"/> show and change.</summary>
public sealed class GalleryBoardModel : BindableComponent
{
    private static readonly string[] Names = ["齿轮", "时钟", "骰子"], Pictures = ["Ui_Gear", "Ui_Clock", "Ui_Dice"];
    private static readonly Color[] Tints = [Color.Hex("#FF7A5C"), Color.Hex("#35C24A"), Color.Hex("#2F8CF0")];

    /// <summary>
    /// The lambdas read state when they run, not here, so View may still be null now but must be
    /// set before ToStartCommand runs.
    /// </summary>
    public GalleryBoardModel()
    {
        TurnCommand = new RelayCommand(() => IsShown = !IsShown);
        NextCommand = new RelayCommand(() => Choose(1));
        PreviousCommand = new RelayCommand(() => Choose(-1));
        LeftCommand = new RelayCommand(() => Turn += 0.01f);
        RightCommand = new RelayCommand(() => Turn -= 0.01f);
        GrowCommand = new RelayCommand(() => Lines.Add(new($"第{Lines.Count + 1}行")));
        ToStartCommand = new RelayCommand(() => View!.VerticalNormalizedPosition = 1);
        Choices[0].IsChosen = true;
    }

    public ICommand TurnCommand { get; }

    public ICommand NextCommand { get; }

    public ICommand PreviousCommand { get; }

    public ICommand LeftCommand { get; }

    public ICommand RightCommand { get; }

    public ICommand GrowCommand { get; }

    public ICommand ToStartCommand { get; }

    public bool IsShown { get; set => SetProperty(ref field, value); }

    public bool IsOn { get; set => SetProperty(ref field, value); } = true;

    public float Count
    {
        get;
        set
        {
            // Number, Word, Picture and Tint store nothing, so a changed Count must announce them.
            // Count 2, for one, gives 骰子, Ui_Dice and the third tint.
            if (!SetProperty(ref field, value)) return;
            foreach (var name in new[] { nameof(Number), nameof(Word), nameof(Picture), nameof(Tint) }) NotifyPropertyChanged(name);
        }
    }

    public int Number => (int)Count;

    public string Word => Names[Number];

    public string Picture => Pictures[Number];

    public Color Tint => Tints[Number];

    public float Turn { get; set => SetProperty(ref field, value); } = 0.25f;

    public Vector2 Position
    {
        get;
        set
        {
            if (SetProperty(ref field, value)) NotifyPropertyChanged(nameof(Percent));
        }
    } = Vector2.One;

    public int Percent => (int)MathF.Round(Position.Y * 100);

    /// <summary>Handed over by the screen, as is the place of its star.</summary>
    public ScrollControl? View { get; set; }

    public Rect? Star
    {
        get;
        set
        {
            if (SetProperty(ref field, value)) NotifyPropertyChanged(nameof(StarWidth));
        }
    }

    public int StarWidth => (int)(Star?.Size.X ?? 0);

    public ObservableList<GalleryChoice> Choices { get; } = [.. Enumerable.Range(1, 9).Select(static number => new GalleryChoice($"{number}"))];

    public ObservableList<GalleryChoice> Lines { get; } = [new("第1行"), new("第2行"), new("第3行")];

    protected override void OnCreate() => BindingManager.Instance.AddSource(this, nameof(GalleryBoardModel));

    protected override void OnDestroy() => BindingManager.Instance.RemoveSource(this);

    private void Choose(int step)
    {
        // First throws if nothing is chosen, hence the constructor's mark on entry 0. The old mark
        // is cleared before the new one is set because at an end both are the same entry: index 8
        // plus 1 is clamped to 8 and stays chosen.
        var chosen = Choices.First(static choice => choice.IsChosen);
        chosen.IsChosen = false;
        Choices[Math.Clamp(Choices.IndexOf(chosen) + step, 0, Choices.Count - 1)].IsChosen = true;
    }
}
