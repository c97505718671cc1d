namespace Tallowen.Data.Enumerations;

/// <summary>When a mail is no longer kept.</summary>
public enum MailExpireType
{
    Never,
    AfterSend,
    SpecifiedDateTime,
}
