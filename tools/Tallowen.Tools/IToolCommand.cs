namespace Tallowen.Tools;

/// <summary>One helper of the developers, chosen by the first word of the command line.</summary>
public interface IToolCommand
{
    /// <summary>The exit code that lets the usage be printed.</summary>
    const int WrongArguments = 2;

    string Name { get; }

    /// <summary>Its arguments and what it does, in one line.</summary>
    string Usage { get; }

    /// <summary>Gives the exit code: 0 when all is well.</summary>
    int Run(string[] arguments);
}
