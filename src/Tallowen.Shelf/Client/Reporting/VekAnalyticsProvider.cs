namespace Tallowen.Client.Reporting;

/// <summary>Keeps the place of the service Vek, which this build doesn't contain.</summary>
public sealed class VekAnalyticsProvider : SilentAnalyticsProvider;
