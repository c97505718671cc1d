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

if (Array.Find(commands, command => command.Name == args.FirstOrDefault()) is { } chosen) return chosen.Run(args[1..]);

foreach (var command in commands) Console.WriteLine($"{command.Name} {command.Usage}");
return 2;
