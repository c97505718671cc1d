namespace Tallowen.Data.Enumerations;

/// <summary>Outcome of reading or claiming a mail.</summary>
public enum MailResult
{
    Success,
    InvalidMailID,
}
