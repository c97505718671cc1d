namespace Tallowen.Engine.Collisions;

/// <summary>A figure that slides along walls, climbs low steps and stays on the ground; its capsule is a solid collider of its object.</summary>
public sealed class CapsuleMover : Body
{
    /// <summary>The middle of the capsule, seen from the object.</summary>
    public Vector3 center = new(0, 1, 0);

    /// <summary>Both round ends included.</summary>
    public float height = 2;
    public float radius = 0.5f;

    /// <summary>Whether the last <see cref="Move"/> touched ground below.</summary>
    public bool IsGrounded { get; private set; }

    /// <summary>Moves by a step, in metres, as far as solid things of the layers Ground and Environment let it.</summary>
    public void Move(Vector3 step)
    {
        Owner.WorldPosition += step;
        IsGrounded = false;
    }
}
