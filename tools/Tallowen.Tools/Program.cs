/*
 * Runs the command whose Name is the first argument and gives its exit code; without a match, or
 * when the command finds its arguments wrong, it prints usage instead.
 */
using Tallowen.Tools;
using Tallowen.Tools.Careers;
using Tallowen.Tools.Runs;

IToolCommand[] commands =
[
    new CareerCommand(),
    new CheckContentCommand(),
    new ContrastCommand(),
    new PiecesCommand(),
    new PowersCommand(),
    new RoadsCommand(),
    new SavesCommand(),
    new SerialCommand(),
    new SoakCommand(),
    new SoundsCommand(),
    new PicturesCommand(),
    new PictureTimesCommand(),
];

Log.Written += (level, source, text) => Console.Error.WriteLine($"{level} {source}: {text}");

// Empty when nothing matched, and then the usage of all commands is printed; a match also means
// that args[1..] has a first word to leave out.
var asked = Array.FindAll(commands, command => command.Name == args.FirstOrDefault());
if (asked is [var chosen] && chosen.Run(args[1..]) is var code and not IToolCommand.WrongArguments) return code;

foreach (var command in asked.Length > 0 ? asked : commands) Console.WriteLine($"{command.Name} {command.Usage}");
return IToolCommand.WrongArguments;
