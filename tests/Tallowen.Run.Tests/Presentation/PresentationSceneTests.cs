namespace Tallowen.Run.Tests.Presentation;

public sealed class PresentationSceneTests
{
    [Fact]
    public void Every_key_of_every_page_works_without_an_error()
    {
        using var scene = new HeadlessScene();
        Scene.Load("Presentation");
        scene.Frames(3);
        for (var page = 0; page < 4; page++)
        {
            for (var key = Key.A; key <= Key.Digit9; key++) scene.Press(key);
            scene.Seconds(1);
            scene.Press(Key.Tab);
        }

        scene.Seconds(3);
    }

    [Fact]
    public void A_run_has_the_weather_of_its_place_from_the_start()
    {
        using var scene = new HeadlessScene();
        Scene.Load("ForestScene");
        scene.Frames(3);
        Assert.NotNull(Scene.Named(ScreenEffects.FallingLeaves.Name));
    }
}
