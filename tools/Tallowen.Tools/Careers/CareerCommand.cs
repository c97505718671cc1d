namespace Tallowen.Tools.Careers;

/// <summary>Plays a script of requests against the game's rules and shows what comes of them.</summary>
public sealed class CareerCommand : IToolCommand
{
    public string Name => "career";

    public string Usage => $"FILE [SEED]: play a script of requests against the rules, such as {Path.Combine(CareerScript.Folder, "first-day.career")}";

    public int Run(string[] arguments)
    {
        if (arguments is not [var file, ..] || !File.Exists(file))
        {
            Console.Error.WriteLine("The lines of a script:");
            Console.Error.WriteLine(CareerScript.Help);
            return IToolCommand.WrongArguments;
        }

        using var script = new CareerScript(Console.Out, arguments.Number(1, 1));
        return script.Play(File.ReadAllLines(file)) ? 0 : 1;
    }
}
