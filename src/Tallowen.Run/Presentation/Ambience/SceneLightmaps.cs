namespace Tallowen.Run.Presentation.Ambience;

/// <summary>The pictures of baked light that the pieces of track in play share, each of them once.</summary>
public sealed class SceneLightmaps
{
    public static SceneLightmaps Instance => RunningGame.Get<SceneLightmaps>();

    public List<Texture> Textures { get; } = [];

    /// <summary>The place of a picture in the list, where it is put if it is new.</summary>
    public int IndexOf(Texture texture)
    {
        var index = Textures.IndexOf(texture);
        if (index >= 0) return index;
        Textures.Add(texture);
        return Textures.Count - 1;
    }
}
