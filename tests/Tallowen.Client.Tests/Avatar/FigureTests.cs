namespace Tallowen.Client.Tests.Avatar;

public sealed class FigureTests
{
    [Fact]
    public void The_next_recipe_changes_only_what_is_different()
    {
        using var scene = new HeadlessScene();
        var figure = Build(scene);
        figure.Build(Recipe(hat: "Hat_Bowl"));
        SceneObject? head = Model(figure, CharacterElementType.Head), hat = Model(figure, CharacterElementType.Hat);

        figure.Build(Recipe(hat: ""));

        Assert.Same(head, Model(figure, CharacterElementType.Head));
        Assert.True(hat!.IsDestroyed);
        Assert.Null(Model(figure, CharacterElementType.Hat));
    }

    [Fact]
    public void Head_body_and_feet_become_one_and_part_again_with_the_next_recipe()
    {
        using var scene = new HeadlessScene();
        var figure = Build(scene);
        figure.Build(Recipe(hat: "Hat_Bowl"));
        figure.Combine();

        Assert.Single(Skinned(figure));
        Assert.NotNull(Model(figure, CharacterElementType.Hat));

        figure.Build(Recipe(hat: "Hat_Bowl"));

        Assert.False(figure.IsCombined);
        Assert.Equal(3, Skinned(figure).Count);
    }

    [Fact]
    public void Without_a_part_that_is_missing_the_figure_still_stands()
    {
        using var scene = new HeadlessScene();
        var figure = Build(scene);
        scene.Expect("There is no part Head/Head_Nobody");

        figure.Build(Recipe(head: "Head_Nobody"));

        Assert.Equal(2, Skinned(figure).Count);
    }

    [Fact]
    public void The_last_of_several_requests_is_seen()
    {
        using var scene = new HeadlessScene();
        var figure = Build(scene);
        figure.StartRoutine(figure.BuildAsync(Recipe(hat: "Hat_Bowl")));
        figure.StartRoutine(figure.BuildAsync(Recipe(hat: "Hat_Crown")));
        scene.Frames(5);

        Assert.Equal("Hat_Crown", Model(figure, CharacterElementType.Hat)!.Name);
    }

    private static CharacterBuilder Build(HeadlessScene scene) =>
        scene.Add(FigureRig.Build("Figure", isFemale: false, CharacterBuilder.BuilderAnimatorType.MainMenu, StageAnimator.Hero, Layers.Stage))
            .Get<CharacterBuilder>()!;

    private static CharacterConfig Recipe(string hat = "", string head = "Head_PAV")
    {
        var recipe = new CharacterConfig();
        recipe.Add(CharacterElementType.Head, head);
        recipe.Add(CharacterElementType.Body, "Body_PAV");
        recipe.Add(CharacterElementType.Feet, "Feet_PAV");
        recipe.Add(CharacterElementType.Hat, hat);
        return recipe;
    }

    private static SceneObject? Model(CharacterBuilder figure, CharacterElementType type) => figure.GetInstance(type)?.model;

    private static List<SkinnedPart> Skinned(CharacterBuilder figure)
    {
        var found = new List<SkinnedPart>();
        figure.Owner.GetAllBelow(found);
        return found;
    }
}
