using Tallowen.Engine.Binding.Lists;

namespace Tallowen.Menus.HeroMenu;

/// <summary>Base of menus in which one of many stands on a turntable, beside the list that he was chosen from.</summary>
public abstract class TurntableModel<T> : ScreenModel
    where T : OwnableItemModel
{
    /// <summary>Degrees by which a click turns the table.</summary>
    public float rotateStep = 10;

    private ICollectionView? collectionView;

    protected TurntableModel()
    {
        LeftRotateModelCommand = new RelayCommand(() => Rotate(rotateStep));
        RightRotateModelCommand = new RelayCommand(() => Rotate(-rotateStep));
        LeftSelectedCommand = new RelayCommand(() => ChooseAt((Chosen?.Index ?? 0) - 1), () => Listed.Count > 0 && Chosen is { Index: > 0 });
        RightSelectedCommand = new RelayCommand(() => ChooseAt((Chosen?.Index ?? -1) + 1), () => Chosen is not { } item || item.Index < Listed.Count - 1);
    }

    public ICommand LeftRotateModelCommand { get; }

    public ICommand RightRotateModelCommand { get; }

    public ICommand LeftSelectedCommand { get; }

    public ICommand RightSelectedCommand { get; }

    /// <summary>Set by the list that shows the items: owned ones come first.</summary>
    public ICollectionView? CollectionView
    {
        get => collectionView;
        set => ItemRows.Sort(ref collectionView, value);
    }

    protected static CharacterCustomManager? Stage => CharacterCustomManager.GetInstance();

    protected abstract IReadOnlyCollection<T> Listed { get; }

    protected abstract T? Chosen { get; }

    protected static void Play(AudioName sound) => GameAudioManager.GetInstance()?.PlaySingleAudio(sound);

    protected virtual void Rotate(float angle) => Stage?.RotateCurrentRoleModel(Vector3.UnitY, angle);

    private void ChooseAt(int index) => Listed.FirstOrDefault(item => item.Index == index)?.SelectCommand?.Execute();
}
