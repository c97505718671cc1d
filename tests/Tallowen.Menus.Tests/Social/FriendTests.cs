namespace Tallowen.Menus.Tests.Social;

public sealed class FriendTests
{
    [Fact]
    public void Friends_can_be_edited_once_there_are_some()
    {
        using var game = HeadlessGame.AtMenu(Saves.Rich);
        game.Click("FriendButton");
        game.Seconds(0.5f);
        var friends = Scene.Find<FriendViewModel>()!;
        Assert.True(friends.EnableMyFriendTab);
        Assert.True(friends.IsFriendEmpty);
        Assert.False(friends.DeleteCommand.CanExecute());

        var friend = new FriendItemModel(new() { UserID = "7", UserName = "7" });
        GameStateManager.Instance.FriendItemList.Add(friend);
        friends.DeleteCommand.Execute();
        Assert.True(friend.EditorFriend);
        friends.RefuseFriendNotification = true;
        Assert.Equal(1, Preferences.GetInt("refuseFriendNotification"));
        game.AssertClean();
    }

    [Theory]
    [InlineData("1.2.3", 10203)]
    [InlineData("2.10.5", 21005)]
    [InlineData("1.2", 0)]
    [InlineData("1.2.3.4", 0)]
    [InlineData("1.-2.3", 0)]
    [InlineData("", 0)]
    public void A_version_is_a_number(string version, int code) => Assert.Equal(code, SystemUtility.CodeOf(version));
}
