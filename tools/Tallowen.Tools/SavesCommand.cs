/*
 * Finds the main and backup files of each save slot in a folder, decrypts them with the folder's
 * key and prints them as JSON.
 */
using Newtonsoft.Json.Linq;
using Tallowen.Data.Saves;

namespace Tallowen.Tools;

/// <summary>Shows the documents of a save folder in the clear, the backups too.</summary>
public sealed class SavesCommand : IToolCommand
{
    public string Name => "saves";

    public string Usage => "FOLDER: print the documents of a folder that holds saves and their key";

    public int Run(string[] arguments)
    {
        if (arguments is not [var folder] || KeyFile.Load(folder) is not { } key) return IToolCommand.WrongArguments;

        var encryption = new EncryptionService(key);
        var paths = new SaveFolder(folder, encryption).All.SelectMany(slot => new[] { slot.MainPath, slot.BackupPath }).Where(File.Exists);
        var allRead = true;
        // The &= calls Print for each path even after a failure, so one unreadable document
        // doesn't hide the rest but still makes the exit code 1.
        foreach (var path in paths) allRead &= Print(path, encryption);
        return allRead ? 0 : 1;
    }

    private static bool Print(string path, EncryptionService encryption)
    {
        if (SaveHelper.LoadText(path, encryption) is not { } text) return false;
        Console.WriteLine($"// {path}");
        // Parsing and printing again indents the JSON; text that isn't JSON throws here.
        Console.WriteLine(JToken.Parse(text));
        return true;
    }
}
