namespace Tallowen.Engine.Widgets;

/// <summary>A screen of the game, found by its name.</summary>
public abstract class ScreenDefinition
{
    private static readonly Lazy<Dictionary<string, ScreenDefinition>> All = new(
        static () => Catalogue.InstancesByName<ScreenDefinition, string>(static screen => screen.Name));

    public abstract string Name { get; }

    /// <summary>Describes the screen anew each time it is made.</summary>
    public abstract Widget Build();

    /// <summary>The screen of this name, or null.</summary>
    public static ScreenDefinition? Named(string name) => All.Value.GetValueOrDefault(name);

    /// <summary>Makes the screen below a canvas or a part of one; it has this definition's name.</summary>
    public SceneObject Make(SceneObject parent, bool active = true)
    {
        var made = Build().Build();
        made.Name = Name;
        made.Active = active;
        made.Add(new ScreenRoot { definition = this });
        return parent.Hang(made);
    }
}
