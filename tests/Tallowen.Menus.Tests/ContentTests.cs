using System.Reflection;
using Tallowen.Data.Tables.Checks;

namespace Tallowen.Menus.Tests;

public sealed class ContentTests
{
    private static readonly Assembly[] House = [typeof(Places).Assembly, typeof(GameDataManager).Assembly, typeof(RunScene).Assembly, typeof(Opening).Assembly];

    [Fact]
    public void Scenes_templates_and_pictures_of_tables_are_free_of_faults()
    {
        var content = Path.Combine(Repository(), "content");
        Assert.Empty(new ContentCheck(content).Run(House));
    }

    private static string Repository()
    {
        var folder = AppContext.BaseDirectory;
        while (!File.Exists(Path.Combine(folder, "Tallowen.slnx"))) folder = Path.GetDirectoryName(folder)!;
        return folder;
    }
}
