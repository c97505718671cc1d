/*
 * Checks that Catalogue gathers badges from static fields, both single ones and arrays, and
 * reports two that share a name.
 */
using Tallowen.Engine.Testing;

namespace Tallowen.Engine.Tests.Resourcing;

public sealed class CatalogueTests
{
    public static readonly Badge First = new("Gold"), Silver = new("Silver");
    public static readonly Badge[] Others = [new("Gold"), Silver];

    /// <summary>
    /// The first Gold is kept and the other reported by field. Silver is one instance in two
    /// fields, so it appears once and is not named in the message.
    /// </summary>
    [Fact]
    public void Two_things_of_one_name_are_an_error_that_names_both()
    {
        using var scene = new HeadlessScene();
        scene.Expect("Two Badges are called Gold: CatalogueTests.First and CatalogueTests.Others");
        Assert.Equal([First, Silver], Catalogue.ByName<Badge, string>(static badge => badge.Name).Values);
    }

    public sealed record Badge(string Name);
}
