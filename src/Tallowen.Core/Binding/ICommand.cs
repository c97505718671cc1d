namespace Tallowen.Core.Binding;

/// <summary>What a button of a screen does, offered by its view model.</summary>
public interface ICommand
{
    bool CanExecute();

    void Execute();
}
