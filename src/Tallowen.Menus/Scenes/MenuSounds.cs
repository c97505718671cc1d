namespace Tallowen.Menus.Scenes;

/// <summary>The music of the teahouse, and the sounds of its buttons.</summary>
public sealed class MenuSounds : IMenuPart
{
    public IEnumerable<SceneObject> Build() => [GameSounds.Build(AudioName.Main_BGM)];
}
