namespace Tallowen.Engine.Widgets.Moves;

/// <summary>Brings a thing home that has flown away, each time its home appears.</summary>
public sealed class UISpringMoveResetTargetPosition : Component
{
    public required Rect resetPosition;
    public Rect? resetObj;
    public SceneObject? needResetHiddenObj;

    protected override void OnActivate()
    {
        if (resetObj is not null)
        {
            resetObj.Owner.WorldPosition = resetPosition.Owner.WorldPosition;
            resetObj.Owner.Scale = Vector3.One;
            resetObj.Owner.Active = true;
        }

        if (needResetHiddenObj is not null) needResetHiddenObj.Active = true;
    }
}
