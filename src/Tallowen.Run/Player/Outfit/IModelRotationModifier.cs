namespace Tallowen.Run.Player.Outfit;

/// <summary>A model that wants to be turned its own way when it is shown alone.</summary>
public interface IModelRotationModifier
{
    Quaternion GetLocalRotation();
}
