namespace Tallowen.Menus.Imprint;

/// <summary>The box about writing on weapons.</summary>
public sealed class RunesViewModel : ScreenModel
{
    public ICommand CloseCommand { get; } = new RelayCommand(static () => MessageBoxManager.Instance?.Close(
        ScreenStates.WeaponRunesMessageBox, isCallback: true));
}
