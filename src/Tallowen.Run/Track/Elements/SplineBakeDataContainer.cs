namespace Tallowen.Run.Track.Elements;

/// <summary>The form that the way of a bumper takes on this point.</summary>
public sealed class SplineBakeDataContainer : Component
{
    public SplineBakeData[] data = [];
}
