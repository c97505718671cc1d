namespace Tallowen.Data.Enumerations;

/// <summary>How the body of a mail is to be read.</summary>
public enum MailContentType
{
    RichText,
    Html,
    URL,
}
