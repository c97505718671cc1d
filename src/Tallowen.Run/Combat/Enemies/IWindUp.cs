namespace Tallowen.Run.Combat.Enemies;

/// <summary>Shows that a blow, a throw or a roll of his is coming, so that the player can answer it.</summary>
public interface IWindUp
{
    bool IsWindingUp { get; }
}
