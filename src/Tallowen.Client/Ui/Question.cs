namespace Tallowen.Client.Ui;

/// <summary>Marks what asks something: a price in its text is the price of its answers.</summary>
public sealed class Question : Component;
