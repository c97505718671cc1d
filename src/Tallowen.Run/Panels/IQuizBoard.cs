namespace Tallowen.Run.Panels;

/// <summary>Asks the player a question in the middle of a run.</summary>
public interface IQuizBoard
{
    static IQuizBoard? Instance => Scene.Find<IQuizBoard>();

    /// <summary>Opens the board; the action follows when it closes.</summary>
    void EnterQuestionBoard(Action exitAction);
}
