namespace Tallowen.Run.Track.Elements;

/// <summary>One point of a way: its pose, and the speed there.</summary>
public readonly record struct SplineBakeData(Vector3 LocalPosition, Quaternion LocalRotation, float MetaData);
