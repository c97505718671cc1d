/*
 * Looks up the bound number in targets and hands that model to the renderer, which keeps its
 * present model when the number or the entry can't be used.
 */
using Tallowen.Engine.Art;

namespace Tallowen.Engine.Binding.Controls;

/// <summary>Gives a thing one of several models: the one whose number a property has.</summary>
public sealed class MeshFilterBinder : Binder
{
    public required SourcePath sourcePath;
    public Model?[] targets = [];

    private ModelRenderer? meshFilter;

    public int IntValue
    {
        set
        {
            // With three targets 0 to 2 are valid; -1 or 3 is logged and changes nothing.
            if (value < 0 || value >= targets.Length) BindingLog.Error($"value out of range {value}", this);
            else if (targets[value] is not { } model) BindingLog.Error($"targets[value] is null.{value}", this);
            else meshFilter!.model = model;
        }
    }

    protected override void OnBind()
    {
        meshFilter = Require<ModelRenderer>("Require MeshFilter Component");
        if (meshFilter is not null) Bind(sourcePath, this, nameof(IntValue));
    }
}
