namespace Tallowen.Run.Player.Outfit;

/// <summary>How a weapon is held, what it shoots and how it is shown.</summary>
public sealed class WeaponConfig : Component, IModelRotationModifier
{
    public WeaponType weaponType;
    public Template? bulletPrefab;

    /// <summary>What it sends after others on its second stage.</summary>
    public Template? targetLockPrefab;

    /// <summary>Its turn on a podium.</summary>
    public Quaternion evovleLocalRotation = Quaternion.Identity;

    /// <summary>Its size beside another one there: a fan would take the room of both.</summary>
    public float pairScale = 1;

    /// <summary>Around which it turns there.</summary>
    public SceneObject? centerPoint;
    public ParticleEffect? shootFx;

    /// <summary>The right muzzle, seen from the runner.</summary>
    public Vector3 shootPosition;

    public enum WeaponType
    {
        SingleHand,
        DoubleHand,
    }

    public Quaternion GetLocalRotation() => evovleLocalRotation;

    /// <summary>Keeps its present turn for the podium.</summary>
    public void SaveRotation() => evovleLocalRotation = Owner.Rotation;

    public void SetRotation() => Owner.Rotation = evovleLocalRotation;
}
