using Tallowen.Server;

namespace Tallowen.Client.Tests;

public sealed class ServerManagerTests : IDisposable
{
    private readonly HeadlessScene game = new();

    public void Dispose() => game.Dispose();

    [Fact]
    public void Requests_are_answered_in_the_next_frame_and_survive_the_game()
    {
        game.Add(new ServerManager());
        game.Frames(1);
        NetworkCore.Instance.Init();
        LocalServerService.Instance.BeginGame();

        HeartResult? answer = null;
        ClientService.Instance.ReplyUseHeartEvent += result => answer = result;
        ClientService.Instance.ServerService.UseHeart(7);
        Assert.Null(answer);
        game.Frames(1);
        Assert.Equal(HeartResult.Success, answer);

        Application.Quit();
        Application.FinishQuit();
        Assert.True(File.Exists(Path.Combine(game.DataFolder, "Player.json")));
    }
}
