namespace Tallowen.Engine.Art;

/// <summary>A finished model: mesh, paint, bones and what the shadow pass and the cameras need.</summary>
public sealed class ModelData
{
    public required MeshData Mesh { get; init; }

    /// <summary>A few pebbles, one a bone, that cast the model's soft shadow.</summary>
    public required MeshData Shadow { get; init; }

    /// <summary>Shared by many models: upload each object once. Null: nothing is painted.</summary>
    public PaintedTexture? Paint { get; init; }

    /// <summary>Ground only: where the shadows of all that stands on it lie.</summary>
    public GroundShade? Shade { get; init; }

    /// <summary>Null for things without bones.</summary>
    public Rig? Rig { get; init; }

    public required Vector3 Min { get; init; }

    public required Vector3 Max { get; init; }

    /// <summary>Width of the dark outline in metres, 0 for none.</summary>
    public float Outline { get; init; }
}
