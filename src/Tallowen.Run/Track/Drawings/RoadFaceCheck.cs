using Tallowen.Data.Tables.Checks;

namespace Tallowen.Run.Track.Drawings;

/// <summary>Each episode has a face of its own, and all that it names exists.</summary>
public sealed class RoadFaceCheck : IContentCheck
{
    public IEnumerable<ContentProblem> Problems(GameDataSet data)
    {
        var library = ChunkLibrary.Instance;
        var file = Path.Combine(ChunkLibrary.Folder, RoadFace.File);
        var content = new JsonContent(Path.Combine(DataManager.Instance.ContentFolder, file));
        var episodes = library.Drawings.Where(static drawing => drawing.IsInEpisode);
        foreach (var scene in episodes.Select(static drawing => drawing.Group).Distinct())
            if (!library.Faces.ContainsKey(scene)) yield return Problem(scene, "has no face");
        foreach (var (scene, face) in library.Faces)
        {
            var place = Places.Of(library.StyleOf(scene));
            foreach (var name in new[] { face.Hour, face.Until })
                if (name.Length > 0 && Hour.All.All(hour => hour.Name != name)) yield return Problem(scene, $"there is no hour {name}");
            foreach (var name in new[] { face.Weather, face.Then })
                if (name.Length > 0 && ScreenEffects.All.All(effect => effect.Path != name)) yield return Problem(scene, $"there is no weather {name}");
            if (!place.Sights.ContainsKey(face.Sight)) yield return Problem(scene, $"{place.Style} has no sight {face.Sight}");
            if (face.Streets.Any(street => street < 1 || street > place.Scenery.Length))
                yield return Problem(scene, $"the streets of {place.Style} are 1 to {place.Scenery.Length}");
        }

        ContentProblem Problem(string scene, string text) => new($"{scene}: {text}") { File = file, Line = content.LineOf(scene) };
    }
}
