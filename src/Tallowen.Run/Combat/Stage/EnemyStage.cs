namespace Tallowen.Run.Combat.Stage;

/// <summary>A free road on which one kind of enemy comes again and again: a key chooses the kind, at the start the seed does.</summary>
public sealed class EnemyStage() : EmptyStreet(pieces: 400)
{
    public override string Name => nameof(EnemyStage);

    public override IEnumerable<SceneObject> Build()
    {
        foreach (var root in base.Build()) yield return root;
        yield return new("Stage")
        {
            Components = [new Canvas(), new EnemyCall()],
            Children = [new Label("Help") { Text = EnemyCall.Help, Size = 26, Align = TextAlign.Left, Place = Place.At(0, 0.5f, 40, 0, 400, 900) }.Build()],
        };
    }
}
