namespace Tallowen.Client.Reporting;

/// <summary>Keeps the place of the service Brask, which this build doesn't contain.</summary>
public sealed class BraskAnalyticsProvider : SilentAnalyticsProvider;
