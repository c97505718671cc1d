namespace Tallowen.Developer.Inspector;

/// <summary>Something to look at in a scene that has nothing else.</summary>
public sealed class TestViewModel : BindableComponent
{
}
