namespace Tallowen.Client.Reporting;

/// <summary>Keeps the place of the service Farrow, which this build doesn't contain.</summary>
public sealed class FarrowAnalyticsProvider : SilentAnalyticsProvider;
