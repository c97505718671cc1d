using System.Reflection;

namespace Tallowen.Engine.Binding;

/// <summary>The converters that binders find by name.</summary>
public sealed class ValueConverterProvider
{
    private readonly Dictionary<string, IValueConverter> nameDictionary = [];

    public ValueConverterProvider()
    {
        foreach (var converter in Catalogue.Instances<IValueConverter>())
        {
            if (!IsAutoRegistered(converter)) continue;
            if (converter is Component) BindingLog.Warning($"{converter.GetType()} is a component and can't be registered automatically");
            else nameDictionary.Add(converter.Name, converter);
        }
    }

    public static ValueConverterProvider Instance => RunningGame.Get<ValueConverterProvider>();

    public IValueConverter DefaultConverter { get; } = new DefaultConverter();

    /// <summary>The default one without a name, null for an unknown name.</summary>
    public IValueConverter? GetValueConverter(string? name) =>
        string.IsNullOrEmpty(name) ? DefaultConverter : nameDictionary.GetValueOrDefault(name);

    public void Register(string name, IValueConverter? converter)
    {
        if (CanChange(converter) && !nameDictionary.TryAdd(name, converter!))
            BindingLog.Error($"Converter is already added, sourceName={name}, type={converter!.GetType()}", converter);
    }

    public void Unregister(string name, IValueConverter? converter)
    {
        if (CanChange(converter) && !nameDictionary.Remove(name))
            BindingLog.Error($"Unregistered converter, sourceName={name}, type={converter!.GetType()}", converter);
    }

    private static bool IsAutoRegistered(IValueConverter converter) =>
        converter.GetType().GetCustomAttribute<ValueConversionAttribute>() is { autoRegistration: true };

    private static bool CanChange(IValueConverter? converter)
    {
        if (converter is null) BindingLog.Warning("Converter is null");
        else if (IsAutoRegistered(converter)) BindingLog.Error($"Converter {converter.GetType()} is auto registration", converter);
        else return true;
        return false;
    }
}
