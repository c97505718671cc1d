namespace Tallowen.Data.Enumerations;

/// <summary>Outcome of answering a quiz question.</summary>
public enum PutQuestionResult
{
    Success,
    NoQuestion,
    InvalidID,
}
