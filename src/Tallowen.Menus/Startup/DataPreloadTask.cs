using System.Text;

namespace Tallowen.Menus.Startup;

/// <summary>Puts the tables of the content bundles in the place of those that came with the game.</summary>
public sealed class DataPreloadTask : Component, ITask
{
    private static readonly Log Log = new(typeof(DataPreloadTask));

    public string messageBoxName = ScreenStates.GeneralTextMessagebox;

    /// <summary>The tables to replace; null takes all that the bundles bring.</summary>
    public List<DataItem>? dataList;

    public float Progress { get; private set; }

    public bool IsDone { get; private set; }

    public void StartTask() => StartRoutine(LoadAll());

    private static IEnumerable<DataItem> Brought() =>
        from asset in BundleLoader.Instance.Assets
        where asset.Bundle.StartsWith("data/", StringComparison.Ordinal)
        select new DataItem($"{char.ToUpperInvariant(asset.Bundle[5])}{asset.Bundle[6..]}/{asset.Asset}", asset.Entry.Type);

    /// <summary>Only tables of the game: a bundle can't name any other class.</summary>
    private static Type? TypeOf(string name) =>
        name.EndsWith("Container", StringComparison.Ordinal)
        && typeof(GameDataSet).Assembly.GetType($"{typeof(GameDataSet).Namespace}.{name}") is { IsClass: true, IsAbstract: false } type ? type : null;

    private IEnumerator<Wait> LoadAll()
    {
        var items = dataList ?? [.. Brought()];
        for (var i = 0; i < items.Count; i++)
        {
            yield return Wait.For(StartRoutine(Load(items[i])));
            Progress = (float)i / items.Count;
            yield return Wait.Frame;
        }

        Progress = 1;
        IsDone = true;
    }

    private IEnumerator<Wait> Load(DataItem item)
    {
        var path = $"{DataManager.BaseDirectory}/{item.Path}";
        var (bundle, asset) = (Path.GetDirectoryName(path)!.Replace('\\', '/').ToLowerInvariant(), Path.GetFileName(path));
        var loader = BundleLoader.Instance;
        var request = loader.LoadText(bundle, asset);
        if (request is not null) yield return Wait.For(request);
        if (request?.Text is not { } text || !loader.IsGenuine(bundle, asset, text) || TypeOf(item.TypeName) is not { } type || !TryTake(item.Path, type, text))
            Refuse(item);
    }

    private static bool TryTake(string path, Type type, string text)
    {
        try
        {
            var table = Encoding.UTF8.GetBytes(text);
            GameDataSet.Try(path, type, table);
            DataManager.Instance.PreLoad(path, type, table);
            return true;
        }
        catch (Exception fault)
        {
            Log.Warning(fault.Message);
            return false;
        }
    }

    private void Refuse(DataItem item)
    {
        Log.Error($"Failed to load data {item.Path}");
        LastNotice.Show(messageBoxName, "数据错误", "游戏资源读取错误！", $"{item.Path} of the bundles can't be used", canGoOn: true);
    }

    /// <summary>A table, such as "Client/SceneLoadTipsItemData", and the name of its class.</summary>
    public sealed record DataItem(string Path, string TypeName);
}
