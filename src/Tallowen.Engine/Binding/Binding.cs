/*
 * Copies a value between a property of a target and the property at the end of a path that starts
 * at a source object. The constructors check the arguments and resolve the target property. Bind
 * finds the object that owns the last property, and BindOwner holds it, listens to it and makes
 * the first copy. Change events then lead through OnSourceChanged or OnTargetChanged to Copy,
 * until Unbind lets the owner go. Arguments that fail a check are logged, not thrown, and leave a
 * binding that never connects.
 */
using Tallowen.Core.Binding;
using Tallowen.Engine.Objects;

namespace Tallowen.Engine.Binding;

/// <summary>Ties a property of a widget to one that a path leads to, and copies values whenever the watched side tells a change.</summary>
public sealed class Binding : IBinding
{
    private readonly object? target;
    private readonly PropertyPath? sourcePath;
    private readonly PropertyAccess? targetProperty;
    private readonly BindingMode mode;
    private readonly IValueConverter? converter;
    private readonly Action<object, string?> sourceListener;
    private readonly Action<object, string?> targetListener;
    private readonly PathWatch? watch;
    /// <summary>
    /// Set only after BindOwner has found the source property, so a non-null source means that
    /// sourcePath, target, targetProperty and sourceProperty are set too. UpdateTarget,
    /// UpdateSource and LeaveOwner rest on this.
    /// </summary>
    private object? source;
    private PropertyAccess? sourceProperty;
    private PropertyJoin? toTarget;
    private PropertyJoin? toSource;

    public Binding(string sourcePath, object target, string targetPath, BindingMode mode = BindingMode.OneWay)
        : this(sourcePath, target, targetPath, mode, ValueConverterProvider.Instance.DefaultConverter)
    {
    }

    public Binding(string sourcePath, object target, string targetPath, IValueConverter? converter)
        : this(sourcePath, target, targetPath, BindingMode.OneWay, converter)
    {
    }

    public Binding(string sourcePath, object target, string targetPath, BindingMode mode, IValueConverter? converter)
    {
        this.mode = mode;
        this.converter = converter;
        sourceListener = OnSourceChanged;
        targetListener = OnTargetChanged;
        if (target is null) BindingLog.Error("target is null");
        else if (string.IsNullOrEmpty(sourcePath)) BindingLog.Error("sourcePath is null", target);
        else if (string.IsNullOrEmpty(targetPath)) BindingLog.Error("targetPath is null", target);
        else if (PropertyAccess.Find(target.GetType(), targetPath) is not { } property) BindingLog.Error($"Invalid target path {targetPath}", target);
        else (this.sourcePath, this.target, targetProperty) = (PropertyPath.Of(sourcePath), target, property);
    }

    /// <summary>Follows the path also when an object on the way is replaced, as the widgets of a screen do.</summary>
    internal Binding(SourcePath path, object target, string targetPath)
        : this(path.Path, target, targetPath, path.Converter ?? ValueConverterProvider.Instance.DefaultConverter)
    {
        // With a single step the property sits on the bound object itself, so nothing on the way
        // can be replaced. The field sourcePath is null here when a check failed, and then there
        // is no watch either.
        if (sourcePath is { Steps.Count: > 1 }) watch = new PathWatch(sourcePath, BindOwner);
    }

    /// <summary>Which side follows the other.</summary>
    public enum BindingMode
    {
        OneWay,
        TwoWay,
        OneWayToSource,
    }

    /// <summary>Which side is cleared when the source goes.</summary>
    [Flags]
    public enum ControlFlags
    {
        None = 0,
        ResetSourceValue = 1,
        ResetTargetValue = 2,
    }

    /// <summary>
    /// Read only in LeaveOwner, so a value set after construction counts from the next time an
    /// owner is let go.
    /// </summary>
    public ControlFlags Flags { get; set; }

    public bool IsBound => source is not null;

    /// <summary>False while the path leads to another object than the one that is held, or to none.</summary>
    internal bool IsCurrent => source is not null && watch?.LeadsTo(source) != false;

    public void Bind(object source)
    {
        if (source is null) throw new ArgumentNullException(nameof(source), "source is null");
        // Lets the previous owner go first, so that binding again doesn't leave listeners on it.
        Unbind();
        if (sourcePath is null) return;
        if (watch is not null) watch.Start(source);
        else if (sourcePath.OwnerFrom(source) is { } owner) BindOwner(owner);
        else BindingLog.Error("bindingSource is null", target);
    }

    public void Unbind()
    {
        watch?.Stop();
        if (source is not null) LeaveOwner();
    }

    /// <summary>Copies the source's value to the widget.</summary>
    public void UpdateTarget()
    {
        // The cases go from special to general. A DefaultConverter copies through a join that is
        // built at first use and kept, an equality test fills a bool directly, and a direct
        // converter may do the copy itself. What is left, or what TryCopy declines, passes through
        // Get and Set as an object, unchanged if there is no converter.
        if (source is null) BindingLog.Warning("Unbound", target);
        else if (converter is DefaultConverter) (toTarget ??= PropertyJoin.Between(sourceProperty!, targetProperty!)).Copy(source, target!);
        else if (converter is EqualityConverter equality && targetProperty is PropertyAccess<bool> flag)
            flag.Write(target!, sourceProperty!.Has(source, equality.Expected));
        else if (converter is not IDirectConverter direct || !direct.TryCopy(sourceProperty!, source, targetProperty!, target!))
            targetProperty!.Set(target!, converter is null ? sourceProperty!.Get(source) : converter.Convert(sourceProperty!.Get(source), targetProperty.Type));
    }

    /// <summary>Copies the widget's value to the source.</summary>
    public void UpdateSource()
    {
        // Equality and direct converters have no short way in this direction; they go through
        // ConvertBack.
        if (source is null) BindingLog.Warning("Unbound", target);
        else if (converter is DefaultConverter) (toSource ??= PropertyJoin.Between(targetProperty!, sourceProperty!)).Copy(target!, source);
        else
            sourceProperty!.Set(
                source,
                converter is null ? targetProperty!.Get(target!) : converter.ConvertBack(targetProperty!.Get(target!), sourceProperty.Type));
    }

    public override string ToString() => $"Binding ({GetHashCode():X8})";

    /// <summary>Takes the object that has the source property; null leaves the widget empty until there is one.</summary>
    private void BindOwner(object? owner)
    {
        if (source is not null) LeaveOwner();
        if (owner is null)
        {
            // Happens in every mode and whatever Flags says. The source stays null, so IsBound is
            // false until another owner comes.
            targetProperty!.Set(target!, null);
            return;
        }

        if (PropertyAccess.Find(owner.GetType(), sourcePath!.Last) is not { } property)
        {
            BindingLog.Error($"Invalid source path {sourcePath}", target);
            return;
        }

        // The joins were built for the old property and can't serve another one. An owner with the
        // same property reuses them, even after an Unbind, since LeaveOwner keeps these three
        // fields.
        if (property != sourceProperty) (sourceProperty, toTarget, toSource) = (property, null, null);
        source = owner;
        // Needs source to be set already. As listening starts before the first copy, a TwoWay
        // target may answer that copy through OnTargetChanged; such echoes end at a setter that
        // tells only real differences, as SetProperty does.
        Listen(true);
        switch (mode)
        {
            case BindingMode.OneWay or BindingMode.TwoWay: Copy(isToTarget: true); break;
            case BindingMode.OneWayToSource: Copy(isToTarget: false); break;
            default: BindingLog.Error($"Invalid mode {mode}", target); break;
        }
    }

    /// <summary>A value that can't be shown stops neither the other widgets nor the rules that have changed it.</summary>
    private void Copy(bool isToTarget)
    {
        // The exception stops here only if Report returns true; otherwise it goes on to the
        // caller. Direct calls of UpdateTarget or UpdateSource don't pass through this guard.
        try
        {
            if (isToTarget) UpdateTarget();
            else UpdateSource();
        }
        catch (Exception exception) when (Faults.Report(exception, $"Binding {sourcePath}", (target as Component)?.Owner))
        {
        }
    }

    private void LeaveOwner()
    {
        // Must come before the resets: with the target's listener still on, clearing a TwoWay
        // target could copy the null into the source.
        Listen(false);
        // A side is cleared only if the mode writes to it. Binder.BindToSource uses the second
        // case: OneWayToSource with ResetSourceValue.
        if (mode != BindingMode.OneWayToSource && (Flags & ControlFlags.ResetTargetValue) != 0) targetProperty!.Set(target!, null);
        if (mode != BindingMode.OneWay && (Flags & ControlFlags.ResetSourceValue) != 0) sourceProperty!.Set(source!, null);
        source = null;
    }

    private void Listen(bool on)
    {
        // A side that can't tell its changes is skipped silently; its value is then copied only on
        // binding or by an explicit update.
        if (mode != BindingMode.OneWayToSource && source is INotifyPropertyChanged from)
        {
            if (on) from.PropertyChanged += sourceListener;
            else from.PropertyChanged -= sourceListener;
        }

        if (mode != BindingMode.OneWay && target is INotifyPropertyChanged to)
        {
            if (on) to.PropertyChanged += targetListener;
            else to.PropertyChanged -= targetListener;
        }
    }

    private void OnSourceChanged(object sender, string? propertyName)
    {
        // A null name means that all properties may have changed, as NotifyAllPropertiesChanged
        // sends it.
        if (IsFrom(sender, source) && (propertyName is null || propertyName == sourceProperty!.Name)) Copy(isToTarget: true);
    }

    private void OnTargetChanged(object sender, string? propertyName)
    {
        if (IsFrom(sender, target) && (propertyName is null || propertyName == targetProperty!.Name)) Copy(isToTarget: false);
    }

    private bool IsFrom(object sender, object? expected)
    {
        if (ReferenceEquals(sender, expected)) return true;
        BindingLog.Warning($"Invalid sender {sender}:{sender.GetHashCode()}", target);
        return false;
    }
}
