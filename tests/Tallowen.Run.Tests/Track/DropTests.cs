namespace Tallowen.Run.Tests.Track;

public sealed class DropTests
{
    [Fact]
    public void As_many_fall_as_the_table_says()
    {
        using var run = HeadlessRun.On();
        var sometimes = new DropController
        {
            randomDrops = [new(CollectableTemplates.Bone, 3, 2, Probability: 0.5f), new(CollectableTemplates.Bone, 9, 0, Weight: 0)],
        };
        run.Add(new SceneObject("Chest") { Position = new(0, 1, 900), Components = [sometimes] });
        var counts = new int[20];
        var fallen = new List<DogFood>();
        for (var i = 0; i < 2000; i++)
        {
            sometimes.Drop();
            fallen.Clear();
            Scene.FindAll(fallen);
            counts[fallen.Count]++;
            foreach (var bone in fallen) bone.Kill();
        }

        Assert.InRange(counts[0], 900, 1100);
        Assert.All(counts[1..5], static count => Assert.InRange(count, 180, 320));
        Assert.All(counts[5..], static count => Assert.Equal(0, count));
    }

    [Fact]
    public void Crates_of_an_episode_hold_as_many_bones_as_its_table_says()
    {
        using var game = new HeadlessScene();
        GameStateManager.Instance.SelectedLevelNode = new LevelNodeInfo(new LevelData { dogFoodProbability = 1, dogFoodRange = new(2, 3) });
        Scene.Load("Story01");
        game.Frames(2);
        var crate = GameElementController.Instance!.GetFreeObject(TrackElements.Crate.Templates[0])!;
        game.Frames(1);
        crate.Get<IDamageable>()!.Damage(new DamageArgs());
        var fallen = new List<DogFood>();
        Scene.FindAll(fallen);
        Assert.Equal(2, fallen.Count);
    }

    [Fact]
    public void What_falls_hops_towards_the_runner_on_the_road_and_can_be_taken()
    {
        using var run = HeadlessRun.On();
        var chest = new DropController { drops = [new(CollectableTemplates.Bone, 4)], enableClosePlayer = true };
        run.Add(new SceneObject("Chest") { Position = run.Runner.Owner.WorldPosition + new Vector3(-2.5f, 1, 36), Components = [chest] });
        chest.Drop();
        run.Seconds(1.8f);
        var bones = new List<ItemDropping>();
        Scene.FindAll(bones);
        Assert.Equal(4, bones.Count);
        Assert.All(bones, static bone => Assert.InRange(bone.Owner.WorldPosition.Y, bone.floor, 4));
        run.Seconds(3);
        Assert.Equal(4, GameData.Instance!.DogFoodCount);
        Assert.Null(Scene.Find<ItemDropping>());
    }
}
