namespace Tallowen.Client.Reporting;

/// <summary>For games that nobody counts.</summary>
public sealed class DummyAnalyticsProvider : SilentAnalyticsProvider;
