namespace Tallowen.Client.Reporting;

/// <summary>Keeps the place of the service Harl, which this build doesn't contain.</summary>
public sealed class HarlAnalyticsProvider : SilentAnalyticsProvider;
