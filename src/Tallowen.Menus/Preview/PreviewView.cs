namespace Tallowen.Menus.Preview;

/// <summary>Ends the performance when its box is gone, whoever has closed it.</summary>
public sealed class PreviewView : Component
{
    protected override void OnDeactivate() => SkillPreviewController.Instance?.End();
}
