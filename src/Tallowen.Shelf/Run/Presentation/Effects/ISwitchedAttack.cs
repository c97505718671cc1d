namespace Tallowen.Run.Presentation.Effects;

/// <summary>The part of an attack that hurts, on only while its effect is seen.</summary>
public interface ISwitchedAttack
{
    void SetEnable(bool enable);
}
