using System.Reflection;
using Newtonsoft.Json;
using Newtonsoft.Json.Linq;
using Tallowen.Core.Json;
using Tallowen.Core.Testing;

namespace Tallowen.Server.Tests;

/// <summary>Whatever is asked, in any order and with any arguments: nobody is robbed and nothing is given away.</summary>
public sealed class AnyRequestTests
{
    private static readonly MethodInfo[] Operations = typeof(IServerService).GetMethods();

    // Runs that end, services without goods, and counters that the request is there to set.
    private static readonly HashSet<string> PaysForNoGoods = [nameof(IServerService.ReviveCharacter), nameof(IServerService.GetQuestionOtherRewards)];

    // Answers NeedOnline but counts the attempt for a mission.
    private static readonly HashSet<string> RefusesWithTrace = [nameof(IServerService.SetUsername)];

    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    [InlineData(3)]
    public void Neither_robs_the_player_nor_gives_anything_away(int seed)
    {
        using var errors = new LogLines(LogLevel.Error);
        using var game = new ServerGame(new DateTime(2026, 1, 5, 12, 0, 0), seed);
        var any = new AnyArguments(seed);
        for (var i = 0; i < 2000; i++)
        {
            if (any.Chance(0.02f)) game.Advance(TimeSpan.FromMinutes(any.Number(0, 600)));
            if (any.Chance(0.05f)) Equip(game, any);
            var operation = any.Pick(Operations);
            Ask(game, operation, any.For(operation));
            Assert.Equal([], errors.Lines);
        }
    }

    private static void Equip(ServerGame game, AnyArguments any)
    {
        game.Player.Gold = any.Number(0, 30000);
        game.Player.Diamond = any.Number(0, 500);
        game.Player.Heart.Amount = any.Number(0, 99);
        foreach (var fragment in GameDataSet.Instance.fragmentItemDataDictionary.Values.Where(_ => any.Chance(0.2f)))
            game.Inventory.AddFragment(fragment, any.Number(0, 60));
        game.Frame();
    }

    private static void Ask(ServerGame game, MethodInfo operation, object?[] arguments)
    {
        var story = $"{operation.Name}({string.Join(", ", arguments.Select(argument => JsonExtension.ToJson(argument)))})";
        var (before, gold, diamonds) = (game.Documents, game.Player.Gold, game.Player.Diamond);
        var answers = game.Ask(server => operation.Invoke(server, arguments));
        var after = game.Documents;

        Assert.True(game.Player is { Gold: >= 0, Diamond: >= 0, Heart.Amount: >= 0 }, $"{story} leaves less than nothing");
        Assert.DoesNotContain(NumbersIn(after), number => number < 0);
        Assert.True(answers.Count(answer => answer.IsReply) <= 1, $"{story} is answered twice");

        var isRefused = answers.Exists(answer => answer is { IsReply: true, Result: Enum and not LadderTournamentGroup }
            && Convert.ToInt32(answer.Result) != 0);
        if (isRefused && !RefusesWithTrace.Contains(operation.Name)) Assert.True(before == after, $"{story} is refused and changes something");
        if (game.Player.Gold >= gold && game.Player.Diamond >= diamonds) return;

        Assert.False(isRefused, $"{story} is refused and costs money");
        if (PaysForNoGoods.Contains(operation.Name)) return;
        Assert.True(
            WithoutMoney(before) != WithoutMoney(after) || game.Player.Gold > gold || game.Player.Diamond > diamonds,
            $"{story} costs money for nothing");
    }

    private static IEnumerable<long> NumbersIn(string documents)
    {
        using var reader = new JsonTextReader(new StringReader(documents)) { DateParseHandling = DateParseHandling.None };
        while (reader.Read())
            if (reader.TokenType == JsonToken.Integer) yield return Convert.ToInt64(reader.Value);
    }

    private static string WithoutMoney(string documents)
    {
        var root = JObject.Parse(documents);
        var player = (JObject)root["Player"]!;
        player.Remove("Gold");
        player.Remove("Diamond");
        return root.ToString();
    }
}
