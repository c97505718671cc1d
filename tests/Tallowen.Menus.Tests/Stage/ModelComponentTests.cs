namespace Tallowen.Menus.Tests.Stage;

public sealed class ModelComponentTests
{
    [Fact]
    public void Looks_grow_by_level()
    {
        using var scene = new HeadlessScene();
        SceneObject[] things = [new("A"), new("B"), new("C")];
        var growth = scene.Add(new CharacteristicsController
        {
            configData = [.. things.Select(static thing => new CharacteristicsController.ConfigData([thing]))],
        });
        growth.SetEnableCharacteristics(2);
        Assert.Equal([true, true, false], things.Select(static thing => thing.Active));
    }
}
