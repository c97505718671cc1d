namespace Tallowen.Client.Reporting;

/// <summary>Keeps the place of the service Jolm, which this build doesn't contain.</summary>
public sealed class JolmAnalyticsProvider : SilentAnalyticsProvider;
