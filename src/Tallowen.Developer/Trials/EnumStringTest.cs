namespace Tallowen.Developer.Trials;

/// <summary>Writes the name of a step into the log.</summary>
public sealed class EnumStringTest : Component
{
    public string stepType = "";

    private static readonly Log Logger = new(typeof(EnumStringTest));

    public void Log() => Logger.Info(stepType);
}
