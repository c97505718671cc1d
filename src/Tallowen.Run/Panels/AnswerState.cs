namespace Tallowen.Run.Panels;

/// <summary>How an answer of the riddle was judged.</summary>
public enum AnswerState
{
    None,
    Error,
    Correct,
}
