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
    /// <param name="wayLength">Metres to the goal; 0 without one.</param>
    public static SceneObject Build(string style, IReadOnlyDictionary<string, RoadFace[]> faces, float wayLength = 0) => new("Ambient")
    {
        Components =
        [
            new AmbientManager
            {
                defaultStyle = style,
                wayLength = wayLength,
                ambientSetting =
                [
                    .. from place in Places.All
                       from face in faces.GetValueOrDefault(place.Style, [RoadFace.Usual])
                       from setting in SettingsOf(place, face)
                       select setting,
                ],
            },
        ],
    };

    private static IEnumerable<AmbientSettingItem> SettingsOf(Landscape place, RoadFace face)
    {
        var (weather, arena) = (ScreenEffects.WeatherOf(face, place.Style), Places.ArenaOf(place.Style));
        yield return new()
        {
            style = place.Style, air = face.AirOf(place), laterAir = face.LaterAirOf(place), sceneEffectName = weather, laterEffectName = face.Then,
        };

        // A boss brings his own light; season and weather stay.
        var season = face.AirOf(place);
        yield return new()
        {
            style = arena.Style, air = arena.Air with { Dyed = season.Dyed, Dye = season.Dye, DyeOnRoad = season.DyeOnRoad },
            sceneEffectName = face.Then.Length > 0 ? face.Then : weather,
        };
    }
}
