namespace Tallowen.Run.Track.Chunks;

/// <content>Effects that stand along the way and play only when the runner comes near.</content>
public sealed partial class Chunk
{
    /// <summary>One effect of a piece of track.</summary>
    public sealed class ChunkManagedParticle
    {
        public required SceneObject parentNode;
        public required Template particleTemplate;
        public Vector3 localPosition;
        public Vector3 localScale = Vector3.One;
        public Quaternion localRotation = Quaternion.Identity;

        /// <summary>Metres from the start of the piece.</summary>
        public float totalDistance;

        /// <summary>Metres from the origin that the runner's way is counted from.</summary>
        public float distanceToStart;
        public Chunk? owner;

        public float Distance2Player() => distanceToStart - (PlayerController.Instance?.calculatedDistance ?? 0);
    }
}
