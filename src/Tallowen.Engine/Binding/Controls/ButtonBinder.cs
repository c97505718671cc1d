/*
 * Binds a command and runs it when the button is clicked. Whether the button can be used is asked
 * from CanExecute when the command is set and again in OnUpdate, because nothing here listens for
 * a change of that answer.
 */
using Tallowen.Core.Binding;

namespace Tallowen.Engine.Binding.Controls;

/// <summary>Runs a command when its button is clicked, and greys the button while the command can't run.</summary>
public sealed class ButtonBinder : Binder
{
    public required SourcePath path;

    private ButtonControl? button;
    private ICommand? command;

    public ICommand? Command
    {
        get => command;
        set
        {
            command = value;
            Refresh();
        }
    }

    protected override void OnBind()
    {
        button = Require<ButtonControl>("Require Button Component");
        if (button is null) return;
        button.Clicked += OnClicked;
        Bind(path, this, nameof(Command), Binding.ControlFlags.ResetTargetValue);
    }

    protected override void OnUpdate(in FrameTime time) => Refresh();

    protected override void OnDestroy()
    {
        // OnBind leaves the button null when the component is missing, and then there is no
        // handler to remove.
        if (button is not null) button.Clicked -= OnClicked;
        base.OnDestroy();
    }

    private void Refresh()
    {
        if (command is not null && button is not null) button.Interactable = command.CanExecute();
    }

    private void OnClicked() => Run(command);
}
