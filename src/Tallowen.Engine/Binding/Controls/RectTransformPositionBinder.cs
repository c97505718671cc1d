namespace Tallowen.Engine.Binding.Controls;

/// <summary>Hands its widget's rectangle to the view model, which places other things beside it.</summary>
public sealed class RectTransformPositionBinder : Binder
{
    public required SourcePath sourcePath;

    private Binding? binding;
    private bool init;

    public Rect? PositionReference { get; set; }

    protected override void OnBind()
    {
        binding = Bind(sourcePath, this, nameof(PositionReference));
        PositionReference = Owner.Rect;
    }

    protected override void OnLateUpdate(in FrameTime time)
    {
        if (init) return;
        init = true;
        WriteBack(binding);
    }
}
