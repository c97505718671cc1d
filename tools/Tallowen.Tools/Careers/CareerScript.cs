/*
 * Plays the lines of a script in order against one ServerGame, which the first `at` line creates.
 * Play hands each index to PlayLine, which either steers the script (time, restart, repeat, quiet,
 * the average player) or has RequestText turn the words into a request to the game. Answers go
 * through Show, which also asks DocumentChanges what differs since its last look, so each look
 * moves the point that the next one compares with. A FormatException from any of these steps ends
 * the script.
 */
using Tallowen.Server.Testing;

namespace Tallowen.Tools.Careers;

/// <summary>Plays the lines of a career and writes each request, what the rules answer and what changes in the documents.</summary>
/// <param name="output">Where it writes.</param>
/// <param name="seed">Decides every draw, and the luck of the average player.</param>
public sealed class CareerScript(TextWriter output, int seed = 1) : IDisposable
{
    public const string Help = """
        at 2026-01-05 08:00       begin then, or wait until then; the date may be left out
        UseHeart 1                any request by its name; a report lists its values: EndStoryLevel true CollectCoin=140 Coin=150
        AdminAddItem Weapon WP_Bow, AdminSetPlayerProperty Gold 5000, AdminSetItemProperty WP_Bow Level 9: help yourself
        advance 20m               let time go by (s, m, h, d)
        restart                   close the game and open it again
        sit                       play as an average player does until the stamina is gone
        day                       sum up the day so far
        quiet                     from here on show the sums only
        repeat 3 ... end          the lines between, three times
        # ...                     a remark
        """;

    public static readonly string Folder = Path.Combine("tools", "Tallowen.Tools", "Careers");

    private static readonly DateTime FirstDay = new(2026, 1, 5);

    private ServerGame? game;
    private AveragePlayer? average;
    private readonly DocumentChanges changes = new();
    private bool isQuiet;

    /// <summary>
    /// A line that needs the game before an `at` has come fails here, and Play turns the exception
    /// into a message with the line's number.
    /// </summary>
    private ServerGame Game => game ?? throw new FormatException("The first line must say when the career begins: at 2026-01-05 08:00");

    /// <summary>False when a line could not be understood.</summary>
    public bool Play(IReadOnlyList<string> lines)
    {
        for (var i = 0; i < lines.Count; i++)
        {
            try
            {
                // After a repeat this is the index of its `end`, so that the loop goes on behind
                // the block. When a line inside the block fails, i still points to the repeat, and
                // the message names that line.
                i = PlayLine(lines, i);
            }
            catch (FormatException exception)
            {
                output.WriteLine($"line {i + 1}: {exception.Message}");
                return false;
            }
        }

        return true;
    }

    public void Dispose() => game?.Dispose();

    /// <summary>Gives the last line that was played with this one.</summary>
    private int PlayLine(IReadOnlyList<string> lines, int index)
    {
        var words = lines[index].Split('#')[0].Split(' ', StringSplitOptions.RemoveEmptyEntries);
        if (words.Length == 0) return index;
        switch (words)
        {
            case ["at", ..]:
                GoTo(string.Join(' ', words[1..]));
                break;
            case ["advance", var time]:
                Pass(ReadTime(time));
                break;
            case ["restart"]:
                output.WriteLine($"{Game.Now:MM-dd HH:mm:ss} restart");
                Show(Game.Restart());
                break;
            case ["sit"]:
                average ??= new(Game, seed);
                average.Sit();
                // Takes in what the sitting changed without writing it, or the next answers would
                // be shown with these changes as well.
                if (!isQuiet) changes.Look(Game);
                break;
            case ["day"]:
                output.WriteLine((average ??= new(Game, seed)).SumUp());
                break;
            case ["quiet"]:
                isQuiet = true;
                break;
            case ["repeat", var count]:
                return Repeat(lines, index, int.Parse(count));
            default:
                output.WriteLine($"{Game.Now:MM-dd HH:mm:ss} {string.Join(' ', words)}");
                Show(Game.Ask(RequestText.Read(words)));
                break;
        }

        return index;
    }

    private int Repeat(IReadOnlyList<string> lines, int index, int count)
    {
        var end = index + 1;
        while (end < lines.Count && lines[end].Trim() != "end") end++;
        if (end == lines.Count) throw new FormatException("repeat has no end");
        for (var i = 0; i < count; i++)
        {
            for (var line = index + 1; line < end; line++) line = PlayLine(lines, line);
        }

        return end;
    }

    private void GoTo(string text)
    {
        if (text.Contains('-', StringComparison.Ordinal))
        {
            var date = DateTime.Parse(text);
            if (game is null) Begin(date);
            else Pass(date - game.Now);
            return;
        }

        var time = TimeSpan.Parse(text);
        if (game is null) Begin(FirstDay + time);
        // A time that has passed today means tomorrow: at 21:30 `at 08:00` lets 10.5 hours go by,
        // at 07:00 only one.
        var day = Game.Now.TimeOfDay > time ? Game.Now.Date.AddDays(1) : Game.Now.Date;
        Pass(day + time - Game.Now);
    }

    private void Begin(DateTime date)
    {
        game = new(date, seed);
        // This look is only the base for later ones; without it the first answers would list the
        // whole new documents as changes.
        changes.Look(game);
        output.WriteLine($"{game.Now:MM-dd HH:mm:ss} a new player");
    }

    private void Pass(TimeSpan time)
    {
        // Steps without answers are not shown, so what they change in the documents appears under
        // the next answers.
        foreach (var answers in Game.Pass(time).Where(answers => answers.Count > 0)) Show(answers);
    }

    private void Show(List<ServerAnswer> answers)
    {
        if (isQuiet) return;
        foreach (var answer in answers) output.WriteLine($"  {Game.Now:HH:mm:ss} frame {answer.Frame}: {answer}");
        foreach (var change in changes.Look(Game)) output.WriteLine($"      {change}");
    }

    private static TimeSpan ReadTime(string text)
    {
        // The last character is the unit: `20m` is 20 and m, while a bare `20` is read as 2 with
        // the unit 0 and fails below.
        var count = double.Parse(text[..^1]);
        return text[^1] switch
        {
            's' => TimeSpan.FromSeconds(count),
            'm' => TimeSpan.FromMinutes(count),
            'h' => TimeSpan.FromHours(count),
            'd' => TimeSpan.FromDays(count),
            _ => throw new FormatException($"{text} names no time, such as 20m"),
        };
    }
}
