using Newtonsoft.Json;
using Newtonsoft.Json.Converters;

namespace Tallowen.Core.Json;

/// <summary>Files for the table and content tools.</summary>
public static class FileUtility
{
    /// <summary>Makes the folder that the file will stand in.</summary>
    public static void PrepareOutputPath(string path)
    {
        var folder = Path.GetDirectoryName(path);
        if (!string.IsNullOrEmpty(folder)) Directory.CreateDirectory(folder);
    }

    public static void SaveToJson(object? obj, string path)
    {
        PrepareOutputPath(path);
        File.WriteAllText(path, JsonExtension.ToJson(obj, Formatting.Indented, new StringEnumConverter()));
    }

    public static T? LoadFromJson<T>(string path) => JsonExtension.FromJson<T>(File.ReadAllText(path));

    /// <summary>Adds the files of a folder and all below it that the list doesn't hold yet.</summary>
    public static void GetFileListFromDirectory(string directory, ICollection<string> fileList)
    {
        foreach (var file in Directory.GetFiles(directory))
            if (!fileList.Contains(file)) fileList.Add(file);
        foreach (var folder in Directory.GetDirectories(directory)) GetFileListFromDirectory(folder, fileList);
    }
}
