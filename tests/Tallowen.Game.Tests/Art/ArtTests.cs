using System.Text.Json;
using Tallowen.Engine.Art;
using Tallowen.Game.Art;

namespace Tallowen.Game.Tests.Art;

public sealed class ArtTests
{
    [Fact]
    public void Every_model_can_be_made_and_is_light_enough_for_a_run()
    {
        _ = Places.All;
        Assert.All(Model.Names, name =>
        {
            var model = Model.Named(name)!.Make();
            Assert.All(model.Mesh.Positions.Concat(model.Mesh.Normals), v => Assert.True(float.IsFinite(v.LengthSquared())));
            Assert.InRange(model.Mesh.TriangleCount, 1, name.Contains("_Scenery") ? 17000 : 6500);
        });
    }

    [Fact]
    public void Nothing_hangs_into_the_road()
    {
        foreach (var piece in Places.All.SelectMany(place => place.Scenery))
        {
            var inside = piece.Make().Mesh.Positions.Where(p => MathF.Abs(p.X) < 3.75f && p.Y is > 0.1f and < 5.3f);
            Assert.False(inside.Any(), $"{piece}: {inside.FirstOrDefault()}");
        }
    }

    [Fact]
    public void Every_picture_and_model_that_tables_name_exists()
    {
        _ = Places.All;
        List<string> missing = [];
        foreach (var file in Directory.EnumerateFiles(Path.Combine(Repository(), "content", "tables"), "*.json", SearchOption.AllDirectories))
        {
            using var table = JsonDocument.Parse(File.ReadAllText(file));
            Search(table.RootElement, "");
        }

        Assert.Empty(missing.Distinct());

        void Search(JsonElement element, string name)
        {
            if (element.ValueKind == JsonValueKind.Object)
                foreach (var field in element.EnumerateObject()) Search(field.Value, field.Name);
            else if (element.ValueKind == JsonValueKind.Array)
                foreach (var item in element.EnumerateArray()) Search(item, name);
            else if (element.ValueKind == JsonValueKind.String && element.GetString() is { Length: > 0 } text)
            {
                var known = name.Contains("Icon") || name == "IconBGName" ? Painting.Named(text) != null
                    : name is not ("AssetName" or "FemaleAsset" or "AssetData" or "HeadAssetName" or "ShoesAssetName") || Model.Named(text) != null;
                if (!known) missing.Add($"{name} {text}");
            }
        }
    }

    private static string Repository()
    {
        var folder = AppContext.BaseDirectory;
        while (!File.Exists(Path.Combine(folder, "Tallowen.slnx"))) folder = Path.GetDirectoryName(folder)!;
        return folder;
    }
}
