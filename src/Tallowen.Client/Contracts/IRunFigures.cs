namespace Tallowen.Client.Contracts;

/// <summary>Holds the stat sheet of the run that is being played.</summary>
public interface IRunFigures
{
    GameDataSourceModel DataSource { get; }

    static IRunFigures? Instance => Scene.Find<IRunFigures>();
}
