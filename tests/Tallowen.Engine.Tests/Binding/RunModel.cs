using Tallowen.Core.Binding;
using Tallowen.Engine.Binding;

namespace Tallowen.Engine.Tests.Binding;

/// <summary>What the tests of this folder bind to.</summary>
public sealed class RunModel : BindableObject
{
    private int gold;
    private float progress;
    private string? stage;
    private RunModel? selected;
    private ICommand? command;
    private object? view;
    private ObservableList<RunModel> items = [];

    public int Gold
    {
        get => gold;
        set => SetProperty(ref gold, value);
    }

    public float Progress
    {
        get => progress;
        set => SetProperty(ref progress, value);
    }

    public string? Stage
    {
        get => stage;
        set => SetProperty(ref stage, value);
    }

    public RunModel? Selected
    {
        get => selected;
        set => SetProperty(ref selected, value);
    }

    public ICommand? Command
    {
        get => command;
        set => SetProperty(ref command, value);
    }

    public object? View
    {
        get => view;
        set => SetProperty(ref view, value);
    }

    public ObservableList<RunModel> Items
    {
        get => items;
        set => SetProperty(ref items, value);
    }

    public AnimatorTrigger Cue { get; } = new();
}
