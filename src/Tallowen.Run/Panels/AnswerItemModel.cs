namespace Tallowen.Run.Panels;

/// <summary>One answer of the riddle; its letter belongs to the place where it stands.</summary>
public sealed class AnswerItemModel(QuestionItemData.AnswerItemData data, Answer place, Action<AnswerItemModel> choose) : BindableObject
{
    private ICommand? selectedCommand;

    public string AnswerFlag => place.ToString();

    /// <summary>Its letter in the table, by which it is judged.</summary>
    public Answer ItemAnswer => data.ItemFlag;

    public string Description => data.Text;

    public AnswerState ItemState { get; set => SetProperty(ref field, value); }

    public ICommand SelectedCommand => selectedCommand ??= new RelayCommand(() => choose(this));
}
