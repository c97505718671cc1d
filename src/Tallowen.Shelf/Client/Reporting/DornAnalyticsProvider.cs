namespace Tallowen.Client.Reporting;

/// <summary>Keeps the place of the service Dorn, which this build doesn't contain.</summary>
public sealed class DornAnalyticsProvider : SilentAnalyticsProvider;
