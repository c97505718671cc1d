/*
 * Binds text, validator and submit command to three paths. Text from the view model reaches the
 * control through the Text setter; what the player types comes back through OnEdited, which hears
 * Ended or Changed as updateSourceTrigger says and writes the text binding back. OnBind ties the
 * handlers and OnDestroy unties them.
 */
using Tallowen.Core.Binding;

namespace Tallowen.Engine.Binding.Controls;

/// <summary>Ties what the player types to a text of the view model, which may also check each letter.</summary>
public sealed class InputFieldBinder : Binder
{
    public required SourcePath textPath;
    public SourcePath? validateInputPath;
    public SourcePath? submitPath;
    public UpdateSourceTrigger updateSourceTrigger;

    private InputControl? target;
    private Binding? textBinding;
    private InputValidator? validateInput;

    /// <summary>When the view model gets the text.</summary>
    public enum UpdateSourceTrigger
    {
        ValueChanged,
        EditEnd,
    }

    public string? Text
    {
        get => target!.Text;
        set => target!.Text = value ?? "";
    }

    /// <summary>What Enter does.</summary>
    public ICommand? Submit { get; set; }

    /// <summary>An <see cref="InputValidator"/> or a function of the same shape.</summary>
    public Delegate? ValidateInput
    {
        set
        {
            // The delegate in use is kept in validateInput so that this removal finds it; a null
            // value then adds nothing in its place.
            target!.Validate -= validateInput;
            validateInput = value is null or InputValidator ? (InputValidator?)value : Convert(value);
            target.Validate += validateInput;
        }
    }

    protected override void OnBind()
    {
        target = Require<InputControl>("Require InputField Component");
        if (target is null) return;
        textBinding = Bind(textPath, this, nameof(Text));
        Bind(validateInputPath, this, nameof(ValidateInput), Binding.ControlFlags.ResetTargetValue);
        Bind(submitPath, this, nameof(Submit), Binding.ControlFlags.ResetTargetValue);
        target.Submitted += OnSubmitted;
        // Heard only after the bindings are made, so a text set during their set-up isn't written
        // back.
        if (updateSourceTrigger == UpdateSourceTrigger.EditEnd) target.Ended += OnEdited;
        else target.Changed += OnEdited;
    }

    protected override void OnDestroy()
    {
        base.OnDestroy();
        if (target is null) return;
        target.Submitted -= OnSubmitted;
        // Only one of Ended and Changed was tied; removing a handler that isn't there does
        // nothing.
        target.Ended -= OnEdited;
        target.Changed -= OnEdited;
        target.Validate -= validateInput;
    }

    private InputValidator? Convert(Delegate function)
    {
        // A delegate can't be cast to another delegate type even when the signatures agree, so a
        // new one is made on the same object and method. A wrong shape gives null, which leaves no
        // validator.
        var converted = Delegate.CreateDelegate(typeof(InputValidator), function.Target, function.Method, throwOnBindFailure: false);
        if (converted is null) BindingLog.Error($"Convert to InputField.OnValidateInput failed. delegate={function}", this);
        return (InputValidator?)converted;
    }

    private void OnSubmitted() => Run(Submit);

    private void OnEdited(string text) => WriteBack(textBinding);
}
