namespace Tallowen.Run.Boss.Stage;

/// <summary>A fight in which 甲不离 only sends what can be sent back.</summary>
public sealed class ReturnStage() : BossStage(EnemyType.FireBoss, "BossReturns")
{
    public override IEnumerable<SceneObject> Build()
    {
        foreach (var root in base.Build()) yield return root;
        yield return new("Stage")
        {
            Components = [new Canvas(), new ReturnCall()],
            Children = [new Label("Help") { Text = ReturnCall.Help, Size = 30, Align = TextAlign.Left, Place = Place.At(0, 0.5f, 40, 0, 500, 300) }.Build()],
        };
    }
}
