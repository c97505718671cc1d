namespace Tallowen.Run.Boss.Missiles;

/// <summary>A ring over a shot that wants to be tapped; it shrinks and empties with each tap.</summary>
public sealed class ProjectileHint : Component
{
    public required SceneObject scaleTransform;

    /// <summary>Shows how many taps are left.</summary>
    public ImageGraphic? fillImage;
    public Vector3[] scaleRange = [new(1), new(0.8f), new(0.6f)];

    private int index;

    public void SetNextScale()
    {
        index = Math.Clamp(index + 1, 0, scaleRange.Length - 1);
        Show();
    }

    public void SetEnableHint(bool enable)
    {
        index = 0;
        if (enable) Show();
        Owner.Active = enable;
    }

    private void Show()
    {
        scaleTransform.Scale = scaleRange[index];
        fillImage?.FillAmount = Maths.Clamp01(1 - (index / (float)scaleRange.Length));
    }
}
