namespace Tallowen.Data.Tables;

/// <summary>A letter that can be sent to many players.</summary>
public sealed class MailTemplateData
{
    public required string TemplateID { get; init; }

    public MailType Type { get; init; }

    public MailContentType ContentType { get; init; }

    /// <summary>Says which of the next two counts.</summary>
    public MailExpireType ExpireType { get; init; }

    public TimeSpan ExpireTimeSpan { get; init; }

    public DateTime ExpireDateTime { get; init; }

    public string Title { get; init; } = "";

    public string Content { get; init; } = "";

    public List<Reward> Rewards { get; init; } = [];
}
