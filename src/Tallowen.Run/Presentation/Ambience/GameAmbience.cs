using Tallowen.Engine;
using Tallowen.Engine.Drawing;

namespace Tallowen.Run.Presentation.Ambience;

/// <summary>Builds what a level scene needs to lead through the places of the game.</summary>
public static class GameAmbience
{
    /// <summary>Light and air of the menu's stage.</summary>
    public static readonly Air Stage = new()
    {
        SkyTop = Color.Hex("#5B49B8"), Fog = Color.Hex("#F7C8B4"), FogNear = 40, FogFar = 140,
        Light = Engine.Art.Light.Show with { ToSun = Vector3.Normalize(new Vector3(0.45f, 0.7f, -0.62f)) },
    };

    /// <summary>The manager with every place, beginning in one of them.</summary>
    /// <param name="style">Where the run begins.</param>
    /// <param name="faces">How each place looks, the first time and later; the others look as usual.</param>
    public static SceneObject Build(string style, IReadOnlyDictionary<string, RoadFace[]> faces) => new("Ambient")
    {
        Components =
        [
            new AmbientManager
            {
                defaultStyle = style,
                ambientSetting = [
                    .. from place in Places.All
                       from face in faces.GetValueOrDefault(place.Style, [RoadFace.Usual])
                       select new AmbientSettingItem { style = place.Style, air = place.AirAt(face.Hour, face.Season), sceneEffectName = face.WeatherOf(place.Style) },

                    // A boss brings his own light, and the weather stays.
                    .. Places.All.Select(place => (Place: place, Arena: Places.ArenaOf(place.Style)))
                        .Select(pair => new AmbientSettingItem { style = pair.Arena.Style, air = pair.Arena.Air, sceneEffectName = RoadFace.First(faces, pair.Place.Style).WeatherOf(pair.Place.Style) }),
                ],
            },
        ],
    };
}
