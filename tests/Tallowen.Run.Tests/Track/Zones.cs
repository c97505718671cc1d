namespace Tallowen.Run.Tests.Track;

/// <summary>Volumes across the whole road that a runner can't miss.</summary>
internal static class Zones
{
    public static SceneObject Across(float z, params Component[] parts) => new("Zone")
    {
        Layer = Layers.Zones,
        Position = new(0, 0, z),
        Components = [.. parts, new Collider { shape = Volume.Box(16, 30, 1), isTrigger = true }],
    };

    public static SensorController Sensor(float z, out SceneObject made)
    {
        var sensor = new SensorController { targetTags = [Tags.Player] };
        made = Across(z, sensor, new SensorEnterHandler(), new SensorExitHandler());
        return sensor;
    }
}
