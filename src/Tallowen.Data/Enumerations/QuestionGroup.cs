namespace Tallowen.Data.Enumerations;

/// <summary>Groups of quiz questions.</summary>
public enum QuestionGroup
{
    GroupA,
    GroupB,
    GroupC,
    GroupD,
    GroupE,
}
