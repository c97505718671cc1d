namespace Tallowen.Client.Reporting;

/// <summary>Keeps the place of the service Wemb, which this build doesn't contain.</summary>
public sealed class WembAnalyticsProvider : SilentAnalyticsProvider;
