namespace Tallowen.Data.Tables;

/// <summary>How the table files of a build are written.</summary>
public enum FileFormat
{
    Json,
    Bson,
    Binary,
}
