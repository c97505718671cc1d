namespace Tallowen.Run.Presentation.Shadows;

/// <summary>Gives the shadow beside it the look of the place where the thing was put.</summary>
public sealed class ShadowMaterialModifier : Component
{
    public bool isCircle = true;

    private readonly Material[] worn = new Material[1];
    private Renderer? currentRender;

    public void ModifyMaterial(string style)
    {
        if (ShadowMaterialManager.Instance is not { } manager) return;
        manager.GetMaterial(style, out var circle, out var rectangle);
        currentRender ??= Owner.GetBelow<Renderer>();
        if (currentRender is null) return;
        if (circle is null && rectangle is null)
        {
            currentRender.Owner.Active = false;
            return;
        }

        if (circle is null || rectangle is null) return;
        currentRender.Owner.Active = true;
        worn[0] = isCircle ? circle : rectangle;
        currentRender.materials = worn;
    }
}
