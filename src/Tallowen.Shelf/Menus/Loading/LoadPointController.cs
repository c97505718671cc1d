namespace Tallowen.Menus.Loading;

/// <summary>A row of dots that light one after another as something goes on.</summary>
public sealed class LoadPointController : Binder
{
    public required SourcePath fillAmountSourcePath;
    public int pointCount;

    private readonly List<SceneObject> pointObjs = [];

    /// <summary>From 0 to 1; what is lit stays lit.</summary>
    public float FillAmount
    {
        get;
        set
        {
            field = value;
            if (pointCount < 1) return;
            var target = Math.Max(1, (int)(pointCount * value));
            for (var i = 1; i <= target && i < pointObjs.Count; i++) pointObjs[i].Active = true;
        }
    }

    protected override void OnBind()
    {
        Collect(Owner);
        for (var i = 1; i < pointObjs.Count; i++) pointObjs[i].Active = false;
        Bind(fillAmountSourcePath, this, nameof(FillAmount));
    }

    private void Collect(SceneObject at)
    {
        pointObjs.Add(at);
        foreach (var child in at.Children)
            if (child.Active) Collect(child);
    }
}
