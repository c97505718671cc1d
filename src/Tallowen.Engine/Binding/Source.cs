using System.Runtime.CompilerServices;

namespace Tallowen.Engine.Binding;

/// <summary>What a screen shows: the view model registered under a name, or without one the item that the nearest data context holds.</summary>
public sealed class Source<T>(string? name = null)
{
    public string? Name => name;

    /// <summary>The way to one of its properties: <c>At(m => m.Selected.Attack)</c>.</summary>
    /// <param name="property">Properties only, no calls; the compiler checks them.</param>
    /// <param name="format">How a label writes the value, "{0:#,0}".</param>
    /// <param name="text">Filled in by the compiler.</param>
    public SourcePath<TValue> At<TValue>(Func<T, TValue> property, string? format = null, [CallerArgumentExpression(nameof(property))] string text = "")
    {
        ArgumentNullException.ThrowIfNull(property);
        return new SourcePath<TValue>(PathText.FromLambda(text), name) { Format = format };
    }
}
