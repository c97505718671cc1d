/*
 * Prints a table of distances with one block for each style of place: first a row in the place's
 * own air, then one for each episode of that style in the air of its face.
 */
namespace Tallowen.Tools;

/// <summary>Measures whether heroes, coins and warnings can be told from the road in the light of each episode.</summary>
public sealed class ContrastCommand : IToolCommand
{
    public string Name => "contrast";

    public string Usage => "how far heroes, a coin and red marks stand out from the road of each episode; a star is less than in the place's usual light";

    public int Run(string[] arguments)
    {
        var library = ChunkLibrary.Instance;
        Console.WriteLine($"{"",-12}{string.Concat(Contrast.Things.Select(static thing => $"{thing.Replace("Body_", ""),10}"))}");
        foreach (var volume in library.Faces.GroupBy(face => library.StyleOf(face.Key)))
        {
            var place = Places.Of(volume.Key);
            var contrast = new Contrast(place);
            var usual = contrast.On(place.Air);
            Write(volume.Key, usual);
            foreach (var (scene, face) in volume) Write(scene, contrast.On(face.AirOf(place)));

            // A fall of more than 0.5 earns the star: from 40 to 39 does, to 39.5 does not. Nine
            // places for the number and one for the mark match the ten of the heading.
            void Write(string name, float[] distances) =>
                Console.WriteLine($"{name,-12}{string.Concat(distances.Zip(usual, static (now, before) => $"{now,9:0}{(now < before - 0.5f ? '*' : ' ')}"))}");
        }

        return 0;
    }
}
