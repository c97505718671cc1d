namespace Tallowen.App.Tests;

public sealed class SourceTests
{
    private const int Longest = 160;

    [Fact]
    public void No_line_of_code_is_wider_than_a_window()
    {
        var root = new DirectoryInfo(AppContext.BaseDirectory);
        while (!File.Exists(Path.Combine(root.FullName, "Tallowen.slnx"))) root = root.Parent!;

        var wide =
            from folder in new[] { "src", "tools", "tests" }
            from file in Directory.EnumerateFiles(Path.Combine(root.FullName, folder), "*.cs", SearchOption.AllDirectories)
            where !file.Contains($"{Path.DirectorySeparatorChar}obj{Path.DirectorySeparatorChar}")
            from line in File.ReadLines(file).Index()
            where line.Item.Length > Longest
            select $"{Path.GetRelativePath(root.FullName, file)}:{line.Index + 1}";

        Assert.Equal([], wide);
    }
}
