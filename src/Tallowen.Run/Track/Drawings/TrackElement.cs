namespace Tallowen.Run.Track.Drawings;

/// <summary>A kind of thing that can stand on the road.</summary>
/// <param name="Name">As drawings call it.</param>
/// <param name="Passage">How to get past.</param>
/// <param name="HalfLength">Metres before and behind its middle that it takes up.</param>
/// <param name="Templates">One a style, or a single one for all.</param>
/// <param name="Copies">How many are ready when a run begins.</param>
/// <param name="Kind">Who brings it on the road.</param>
/// <param name="Arc">How coins on the same lane lead over it.</param>
/// <param name="TriggerDistance">Metres before the runner at which it goes off.</param>
/// <param name="Hole">Metres of road that are missing in its middle.</param>
/// <param name="IsWide">It lies over the whole road, whatever lane it is drawn on.</param>
/// <param name="FillsStretch">Several characters in a row are one, as long as they are.</param>
/// <param name="Lift">Metres above the ground.</param>
/// <param name="Top">Metres above the road at which he can run along on it, and where coins lie; 0 for what he jumps over.</param>
/// <param name="Part">It is built into the piece instead of appearing on it.</param>
public sealed record TrackElement(
    string Name, Passage Passage, float HalfLength, Template[] Templates, CoinArc? Arc = null,
    int Copies = 14, GameElementPoint.PointType Kind = GameElementPoint.PointType.NormalElement,
    float TriggerDistance = 0, float Hole = 0, bool IsWide = false, bool FillsStretch = false,
    float Lift = 0, float Top = 0, Func<DrawnThing, string, SceneObject>? Part = null)
{
    public Template Of(string style) =>
        Templates.Length == 1 ? Templates[0] : Templates.First(template => template.Path.EndsWith(style, StringComparison.Ordinal));
}
