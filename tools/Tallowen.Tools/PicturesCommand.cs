/*
 * Paints each kept picture that is asked for, or all when no names follow the folder, and writes
 * it as a JPEG below that folder, over a file that is already there.
 */
using Tallowen.Engine.Art;

namespace Tallowen.Tools;

/// <summary>Paints the pictures that take seconds to make, and keeps them as files for the game.</summary>
public sealed class PicturesCommand : IToolCommand
{
    public string Name => "pictures";

    public string Usage => "FOLDER [NAME...]: paint the pictures anew that the game keeps in its content folder, all or these";

    public int Run(string[] arguments)
    {
        if (arguments is not [var folder, .. var names]) return IToolCommand.WrongArguments;
        foreach (var picture in Painting.Kept.Where(picture => names.Length == 0 || names.Contains(picture.Name)))
        {
            var file = Path.Combine(folder, picture.File);
            // A picture's file may lie in a subfolder, which WriteAllBytes would not create.
            Directory.CreateDirectory(Path.GetDirectoryName(file)!);
            File.WriteAllBytes(file, picture.Paint().ToJpeg(86));
            Console.WriteLine(file);
        }

        return 0;
    }
}
