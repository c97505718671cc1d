namespace Tallowen.Client.Tests.Avatar;

public sealed class PetPlaceTests
{
    internal static readonly Template[] Guests = [new("Guest/A", static () => new SceneObject("A")), new("Guest/B", static () => new SceneObject("B"))];

    [Theory]
    [InlineData("Guest/A Guest/B", "B")]
    [InlineData("Guest/A Guest/B Guest/A", "A")]
    [InlineData("Guest/A -", "")]
    [InlineData("- Guest/B", "B")]
    public void Who_was_asked_for_last_is_there(string wishes, string expected)
    {
        using var scene = new HeadlessScene();
        var root = new SceneObject("Place");
        scene.Add(root);
        var place = root.Add(new PetBuilder { rootNode = root });
        foreach (var wish in wishes.Split(' '))
        {
            if (wish == "-") place.RemoveModel();
            else place.Build(wish);
        }

        scene.Frames(4);
        Assert.Equal(expected, string.Join(' ', root.Children.Select(static child => child.Name)));
    }
}
