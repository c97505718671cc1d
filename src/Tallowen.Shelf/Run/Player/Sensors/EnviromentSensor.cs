namespace Tallowen.Run.Player.Sensors;

/// <summary>Marks where a coast or a gliding stretch begins and ends.</summary>
public sealed class EnviromentSensor : Component
{
    public TriggerType triggerType;
    public EnviromentDescription description = new();

    public enum TriggerType
    {
        Start,
        End,
    }

    public enum EnviromentType
    {
        Normal,
        Coast,
        Glide,
    }

    public sealed class EnviromentDescription
    {
        public EnviromentType type;
        public SceneObject? startPoint;
        public int moveLineLevel;
    }
}
