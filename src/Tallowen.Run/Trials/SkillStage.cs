/*
 * Passes on the roots of the empty street and adds what is needed to try skills: a second figure
 * for the hero, a row of targets, and the keys with their help text. The hero is changed while his
 * root passes through, before the caller receives it. Targets and keys are separate roots that
 * find the hero through PlayerController.Instance.
 */
namespace Tallowen.Run.Trials;

/// <summary>A run over a free street on which every skill can be tried out on a few targets.</summary>
public sealed class SkillStage() : EmptyStreet(pieces: 120)
{
    public override string Name => nameof(SkillStage);

    protected override string Title => "绝活";

    public override IEnumerable<SceneObject> Build()
    {
        foreach (var root in base.Build())
        {
            // Roots without a PlayerController, or with no customization set on it, pass through
            // unchanged.
            if (root.Get<PlayerController>() is { customization: { } looks }) DressForFury(looks);
            yield return root;
        }

        yield return new("Targets") { Components = [new SkillTargets()] };
        yield return new("Keys")
        {
            Components = [new Canvas { depth = 11 }, new SkillStageKeys()],
            Children =
            [
                new Label("Help") { Text = SkillStageKeys.Help, Size = 24, Align = TextAlign.Left, Place = Place.At(0, 0.5f, 40, -60, 460, 800) }.Build(),
            ],
        };
    }

    /// <summary>No hero of the game has a second figure, so he borrows one.</summary>
    private static void DressForFury(CustomizationController looks)
    {
        // One animator serves twice: it sits on the second body and is handed to the switcher.
        // "Attack" leads from Run to Strike, and the end of Strike leads back.
        var moves = new Animator
        {
            controller = new AnimatorController(new AnimatorLayer("Body", new AnimatorState("Run", Moves.Run), new AnimatorState("Strike", Moves.Smash))
                .On("Attack", "Strike", fade: 0.05f).AtEnd("Strike", "Run", 0.1f)),
        };
        var body = new SceneObject("Fury")
        {
            Active = false,
            Scale = new(2),
            Components = [new Skeleton { rig = Bosses.Bones }, moves],
            Children = [new SceneObject("Model") { Components = [new SkinnedPart { model = Bosses.Barbarian, rig = Bosses.Bones }] }],
        };
        looks.Body.Add(new FurySkillModelSwitcher { skillModel = body, skillAnimator = moves, mainModelRender = looks.Body.Find("Combined") });
        looks.Body.Hang(body);
    }
}
