namespace Tallowen.Engine.Binding;

/// <summary>Lets the data context beside it follow the source of a name, whichever of the two comes first.</summary>
public sealed class DataContextRegister : Component
{
    public required string requiredSource;

    private IDataContext? dataContext;

    public override IEnumerable<string> Problems()
    {
        if (Owner.Get<IDataContext>() is null) yield return "No data context";
    }

    protected override void OnCreate()
    {
        dataContext = Owner.Get<IDataContext>();
        if (dataContext is null) BindingLog.Error("No data context", this);
        else BindingManager.Instance.AddDataContext(dataContext, requiredSource);
    }

    protected override void OnDestroy() => BindingManager.Instance.RemoveDataContext(dataContext);
}
