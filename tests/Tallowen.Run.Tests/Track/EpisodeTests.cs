namespace Tallowen.Run.Tests.Track;

public sealed class EpisodeTests
{
    [Fact]
    public void Each_row_of_the_levels_is_a_scene_of_the_game_that_holds_it()
    {
        RunningGame.Start();
        GameDataSet.Instance.InitOnce();
        GameDataSet.Instance.levelDataDictionary.Add(99, new() { LevelID = 99, SceneName = "Epilogue" });
        Assert.IsType<StoryScene>(SceneDefinition.Named("Epilogue"));

        RunningGame.Start();
        Assert.Null(SceneDefinition.Named("Epilogue"));
        Assert.IsType<StoryScene>(SceneDefinition.Named("Story01"));
    }

    [Fact]
    public void A_level_without_a_road_or_a_scene_of_its_own_is_told_with_its_row()
    {
        var data = new GameDataSet();
        string[] scenes = ["Story01", "Story0z", "Story01"];
        for (var id = 1; id <= scenes.Length; id++) data.levelDataDictionary.Add(id, new() { LevelID = id, SceneName = scenes[id - 1] });
        var found = new EpisodeCheck().Problems(data).ToList();
        Assert.Equal([data.levelDataDictionary[2], data.levelDataDictionary[3]], found.Select(static problem => problem.Row));
        Assert.Contains("Story0z.json is missing", found[0].Text);
    }
}
