namespace Tallowen.Menus.Story;

/// <summary>Hands each episode's widget on a map the episode that it stands for.</summary>
public sealed class CanvasPrinterController : Component
{
    public required CanvasPrinter canvasPrinter;

    /// <summary>The chapter's place in the player's list of chapters.</summary>
    public required int chapterIndex;
    public bool enableDebug;

    private static readonly Log Log = new(typeof(CanvasPrinterController));

    private readonly Dictionary<string, NodeMetadata.Metadata> metadataDictionary = [];

    protected override void OnCreate()
    {
        foreach (var node in canvasPrinter.data.nodeList)
        {
            if (node.Metadata.Length == 0 || metadataDictionary.ContainsKey(node.Metadata)) continue;
            if (NodeMetadata.Read(node.Metadata, Log) is { } read) metadataDictionary.Add(node.Metadata, read);
        }

        canvasPrinter.ObjectCreated += Bind;
        canvasPrinter.ObjectDestroyed += Release;
    }

    private void Bind(in CanvasPrinter.ObjectEventArgs made)
    {
        if (!metadataDictionary.TryGetValue(made.Node.Metadata, out var metadata)) return;
        if (enableDebug) Log.Info($"OnGameObjectCreated. metadata={made.Node.Metadata}");
        if (metadata.data is not NodeMetadata.LevelData { index: var index } || made.Instance.Get<DataContext>() is not { } context) return;
        var levels = GameStateManager.Instance.PageNodeList[chapterIndex].NestLevelChapterData.levelIDs;
        if (index < levels.Count) context.Source = GameStateManager.Instance.LevelNodeDic.GetValueOrDefault(levels[index]);
        else Log.Error($"don't have node index: {index}");
    }

    private void Release(in CanvasPrinter.ObjectEventArgs gone)
    {
        if (gone.Instance.Get<DataContext>() is { } context) context.Source = null;
        if (enableDebug) Log.Info("OnGameObjectDestroyed.");
    }
}
