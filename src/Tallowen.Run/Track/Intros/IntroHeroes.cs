using Tallowen.Engine.Art;

namespace Tallowen.Run.Track.Intros;

/// <summary>The heroes as they act before a level, each by the name of his outfit.</summary>
public static class IntroHeroes
{
    public static readonly Template[] All =
    [
        Hero(Heroes.HeadPav, Heroes.BodyPav, Heroes.FeetPav),
        Hero(Heroes.HeadRen, Heroes.BodyRen, Heroes.FeetRen),
        Hero(Heroes.HeadOb, Heroes.BodyOb, Heroes.FeetOb),
        Hero(Heroes.HeadMil, Heroes.BodyMil, Heroes.FeetMil), Hero(Heroes.HeadTud, Heroes.BodyTud, Heroes.FeetTud),
    ];

    private static Template Hero(
        Model head, Model body, Model feet) => new(SequenceAnimatorController.CharacterTemplatePath + body.Name, () => new SceneObject(body.Name)
    {
        Layer = Layers.Player,
        Components = [new Skeleton { rig = Person.Bones }, new Animator { controller = RunnerAnimator.Controller }],
        Children = [.. new[] { head, body, feet }.Select(static part => new SceneObject(part.Name)
        {
            Layer = Layers.Player, Components = [new SkinnedPart { model = part, rig = Person.Bones }],
        })],
    });

    /// <summary>The player's own hero with all that he wears.</summary>
    public static SceneObject Dressed(CharacterConfig recipe, SceneObject parent)
    {
        var hero = parent.Hang(FigureRig.Build("Hero", isFemale: false, CharacterBuilder.BuilderAnimatorType.InGame, RunnerAnimator.Controller, Layers.Player));
        hero.Get<CharacterBuilder>()!.Build(recipe);
        return hero;
    }
}
