namespace Tallowen.Core.Binding;

/// <summary>A command made of functions of the view model.</summary>
public sealed class RelayCommand : ICommand
{
    private readonly Action executeAction;
    private readonly Func<bool>? canExecuteAction;

    public RelayCommand(Action execute, Func<bool>? canExecute = null)
    {
        ArgumentNullException.ThrowIfNull(execute);
        executeAction = execute;
        canExecuteAction = canExecute;
    }

    public bool CanExecute() => canExecuteAction?.Invoke() ?? true;

    /// <summary>Runs in any case: who offers the command asks <see cref="CanExecute"/> first.</summary>
    public void Execute() => executeAction();
}
