namespace Tallowen.Data.Enumerations;

/// <summary>How the body of a notice is to be read.</summary>
public enum NoticeboardContentType
{
    RichText,
    Html,
    URL,
}
