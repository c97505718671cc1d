namespace Tallowen.Engine.Widgets.Motions;

/// <summary>Moves a widget with all below it, for the eye only: clicks and rules find it where it lies.</summary>
public abstract class Motion : Component
{
    /// <summary>Changes how it is drawn, in canvas units; true while it goes on.</summary>
    internal abstract bool Apply(ref Matrix3x2 step, ref Color tint);
}
