namespace Tallowen.Core.Json;

/// <summary>Marks a class that JSON with type names may name; no other is ever created from a text.</summary>
[AttributeUsage(AttributeTargets.Class)]
public sealed class StoredByNameAttribute : Attribute;
