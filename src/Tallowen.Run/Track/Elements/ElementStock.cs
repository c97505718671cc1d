namespace Tallowen.Run.Track.Elements;

/// <summary>Has things ready that come only now and then, so that none of them is made in the middle of a run.</summary>
public sealed class ElementStock : Component
{
    public PreloadConfig[] templates = [];

    protected override void OnStart()
    {
        if (GameElementController.Instance is not { pool: var pool }) return;
        foreach (var (template, count) in templates)
            if (!pool.CheckTemplateInPool(template)) pool.RegisterTemplate(template, count, willGrow: false, count);
    }
}
