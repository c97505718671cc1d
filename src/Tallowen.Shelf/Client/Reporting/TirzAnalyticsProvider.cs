namespace Tallowen.Client.Reporting;

/// <summary>Keeps the place of the service Tirz, which this build doesn't contain.</summary>
public sealed class TirzAnalyticsProvider : SilentAnalyticsProvider;
