namespace Tallowen.Data.Enumerations;

/// <summary>Who sends a mail.</summary>
public enum MailType
{
    System,
    User,
}
