/*
 * Turns the words of a script line into a call that can be made later. Read finds the method by
 * its name through reflection, and ReadArgument takes the words for each parameter from one queue,
 * so the order of the parameters decides which word goes where. Words are converted before the
 * call is returned; a line that cannot be read therefore reaches no server.
 */
using System.Reflection;
using Tallowen.Server;
using Tallowen.Server.Testing;

namespace Tallowen.Tools.Careers;

/// <summary>
/// Reads a request as a script writes it: its name, then its arguments in order; values of a report as NAME=NUMBER.
/// What developers may do to the documents is written in the same way.
/// </summary>
public static class RequestText
{
    public static Action<IServerService> Read(string[] words)
    {
        var method = typeof(IServerService).GetMethod(words[0])
            ?? typeof(IServerAdmin).GetMethod(words[0]) ?? throw new FormatException($"Nobody can ask for {words[0]}");
        var rest = new Queue<string>(words[1..]);
        var arguments = Array.ConvertAll(method.GetParameters(), parameter => ReadArgument(parameter, rest));
        if (rest.Count > 0) throw new FormatException($"{words[0]} takes no {rest.Peek()}");
        // Admin methods go to LocalServerService.Instance, whatever server is handed in.
        // Exceptions of the called method arrive as they are, not wrapped in a
        // TargetInvocationException.
        return server => method.Invoke(
            method.DeclaringType == typeof(IServerAdmin) ? LocalServerService.Instance : server,
            BindingFlags.DoNotWrapExceptions, null, arguments, null);
    }

    private static object ReadArgument(ParameterInfo parameter, Queue<string> rest)
    {
        var type = parameter.ParameterType;
        // Comes before a word is taken, because the pairs are the whole argument; with none the
        // list is empty and nothing counts as missing.
        if (type == typeof(PetFoodMessage))
            return new PetFoodMessage { FoodDataList = ReadPairs(rest, (food, amount) => new PetFoodData { ItemID = food, Amount = amount }) };

        var word = rest.TryDequeue(out var next) ? next : throw new FormatException($"{parameter.Name} is missing");
        if (type == typeof(StoryLevelEndMessage)) return new StoryLevelEndMessage { isClearLevel = bool.Parse(word), valueDictionary = ReadReport(rest) };
        if (type == typeof(EndlessLevelEndMessage))
            return new EndlessLevelEndMessage { treasureboxCount = int.Parse(word), valueDictionary = ReadReport(rest) };
        if (type == typeof(ObjectWrapper)) return new ObjectWrapper { obj = word };
        if (type.IsEnum) return Enum.TryParse(type, word, out var value) ? value : throw new FormatException($"{word} is no {type.Name}");
        return type == typeof(object) ? word : Convert.ChangeType(word, type);
    }

    private static Dictionary<KPIType, int> ReadReport(Queue<string> rest) =>
        new(ReadPairs(rest, (name, value) => KeyValuePair.Create(Enum.Parse<KPIType>(name), value)));

    private static List<T> ReadPairs<T>(Queue<string> rest, Func<string, int, T> make)
    {
        var pairs = new List<T>();
        // Only peeks at the next word, so one that is not NAME=NUMBER in shape stays in the queue
        // for the next parameter or for the complaint in Read.
        while (rest.TryPeek(out var word) && word.Split('=') is [var name, var value])
        {
            pairs.Add(make(name, int.Parse(value)));
            rest.Dequeue();
        }

        return pairs;
    }
}
