namespace Tallowen.Run.Trials;

/// <summary>A long street on which every skill can be tried out on a few targets.</summary>
public sealed class SkillStage : SceneDefinition
{
    public override string Name => nameof(SkillStage);

    public override IEnumerable<SceneObject> Build()
    {
        GameDataSet.Instance.Init();
        yield return new("Flow") { Components = [new TimeController(), new LevelStateMachine()] };
        yield return new("Run") { Components = [new GameData { tutorialMode = true, DataSource = Sheet() }] };
        yield return RunControls.Build();
        yield return GameSounds.Build(AudioName.Level_BGM, Places.IceWorld.Style);
        yield return GameEffects.BuildPool();
        yield return GameAmbience.Build(Places.IceWorld.Style);
        var road = StraightRoad.Build(6000, Places.IceWorld);
        yield return road;
        yield return HeroRunner.Build(StraightRoad.MiddleOf(road));
        var camera = HeroRunner.BuildCamera();
        yield return camera;
        yield return RoadBend.Build(camera);
        yield return new("Targets") { Components = [new SkillTargets()] };
        var help = new Label("Help") { Text = SkillStageKeys.Help, Size = 26, Align = TextAlign.Left, Place = Place.At(0, 0.5f, 40, 0, 460, 900) }.Build();
        yield return new("Keys") { Components = [new Canvas(), new SkillStageKeys()], Children = [help] };
        yield return SkillCutIn.Build(help);
    }

    private static GameDataSourceModel Sheet()
    {
        var sheet = GameDataSourceModel.ForRun();
        sheet.SetDefaultScale();
        (sheet.Hp, sheet.AttackPoint) = (3, 10);
        return sheet;
    }
}
