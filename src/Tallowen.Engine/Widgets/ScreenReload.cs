using System.Reflection.Metadata;

[assembly: MetadataUpdateHandler(typeof(ScreenReload))]

namespace Tallowen.Engine.Widgets;

/// <summary>Rebuilds the open screens when their code has changed under <c>dotnet watch</c>.</summary>
internal static class ScreenReload
{
    public static void UpdateApplication(Type[]? changed) => Arrivals.Instance.Post(static () =>
    {
        var screens = new List<ScreenRoot>();
        Scene.FindAll(screens);
        foreach (var screen in screens) screen.Rebuild();
    });
}
