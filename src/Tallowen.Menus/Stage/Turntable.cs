namespace Tallowen.Menus.Stage;

/// <summary>Lets the player turn what stands on it with the pointer.</summary>
public sealed class Turntable : Component, IDrag
{
    /// <summary>Degrees for a canvas unit.</summary>
    public float degreesPerUnit = 0.45f;

    public void OnDrag(PointerEvent pointer) => Owner.Rotation *= Maths.Rotation(0, -pointer.Delta.X * degreesPerUnit, 0);
}
