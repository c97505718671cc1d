namespace Tallowen.Run.Powers;

/// <content>The powers that a run can have.</content>
public sealed partial class PowerUpItemCreator
{
    /// <summary>What a pet does again and again.</summary>
    public sealed class ConfigData
    {
        public CreateTargetType creatorType;

        /// <summary>Seconds of the effect.</summary>
        public float duration;

        /// <summary>The stat that brings it, and says how many seconds pass in between.</summary>
        public ModifyDataType dataType;
        public string iconName = "";

        internal Timer timer;
    }

    /// <summary>What a weapon or a hero does once he is charged.</summary>
    public sealed class WeaponConfigData
    {
        public CreateTargetType creatorType;

        /// <summary>Seconds of the effect.</summary>
        public float duration;

        /// <summary>The stat that brings it, and says how much charges it.</summary>
        public ModifyDataType dataType;
        public string iconName = "";
        public ConditionType conditionType;

        public int ConditionNumber { get; internal set; }

        public bool CanTakeSkill { get; internal set; }
    }
}
