namespace Tallowen.Engine.Inputs;

/// <summary>Plays by itself. With <c>--bot</c> the game's own one (a class with an empty constructor) takes the place of keys and mouse.</summary>
public interface IBot
{
    /// <summary>Fills in the input of the next frame; it comes empty.</summary>
    void Play(InputFrame next);
}
