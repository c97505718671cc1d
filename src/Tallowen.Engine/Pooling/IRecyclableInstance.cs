namespace Tallowen.Engine.Pooling;

/// <summary>A part of the track that is used again in place instead of being made anew.</summary>
public interface IRecyclableInstance
{
    SceneObject SceneObject { get; }

    /// <summary>Makes it ready for a new use.</summary>
    void ActiveInstance();

    /// <summary>Ends its use and resets what must not survive.</summary>
    void DeActiveInstance();
}
