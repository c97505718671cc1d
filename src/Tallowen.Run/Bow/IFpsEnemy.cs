namespace Tallowen.Run.Bow;

/// <summary>Somebody who comes to be shot with the bow.</summary>
public interface IFpsEnemy
{
    /// <summary>An arrow is on its way to him.</summary>
    void AimedEnemy();

    /// <summary>The shooting is over: he leaves.</summary>
    void Escape();
}
