/*
 * Keeps sources and data contexts by name and sets the Source of each context when a source of its
 * name comes or goes. AddSource and AddDataContext may be called in either order, since each looks
 * for what the other has stored. Widgets that name a source themselves share one context per name,
 * made by ContextOf. If that source is missing, Await notes the widget, and Step, called once a
 * frame, logs an error when the wait has been too long.
 */
namespace Tallowen.Engine.Binding;

/// <summary>Brings view models and screens together by name: whichever comes first waits for the other.</summary>
public sealed class BindingManager
{
    /// <summary>Frames that a widget may be seen before its source comes.</summary>
    private const int Patience = 3;

    private readonly Dictionary<string, List<IDataContext>> dataContextDictionary = [];
    /// <summary>
    /// Compared by reference, so two contexts that call themselves equal still count as two. The
    /// same holds for sources below.
    /// </summary>
    private readonly Dictionary<IDataContext, string> dataContextNameDictionary = new(ReferenceEqualityComparer.Instance);
    private readonly Dictionary<string, object> sourceDictionary = [];
    private readonly Dictionary<object, string> sourceNameDictionary = new(ReferenceEqualityComparer.Instance);
    private readonly Dictionary<string, IDataContext> namedContexts = [];
    /// <summary>
    /// Entries are appended with the current frame, so the oldest stands first and Step need look
    /// no further than that.
    /// </summary>
    private readonly List<(string Name, Binder Binder, long Since)> waiting = [];

    public static BindingManager Instance => RunningGame.Get<BindingManager>();

    public void AddSource(object source, string name)
    {
        if (name is null) throw new ArgumentNullException(nameof(name), "name is null");
        if (source is null) throw new ArgumentNullException(nameof(source), "source is null");
        // The first source of a name wins. The refused one isn't stored, so a later RemoveSource
        // for it does nothing.
        if (sourceDictionary.ContainsKey(name))
        {
            BindingLog.Warning($"Source {name} is already added.", source);
            return;
        }

        // An object can have only one name: Add throws if it is registered under another, before
        // sourceDictionary is touched.
        sourceNameDictionary.Add(source, name);
        sourceDictionary.Add(name, source);
        SetSource(name, source);
    }

    /// <summary>Its data contexts stay and wait for the next source of that name.</summary>
    public void RemoveSource(object source)
    {
        ArgumentNullException.ThrowIfNull(source);
        if (!sourceNameDictionary.Remove(source, out var name)) return;
        sourceDictionary.Remove(name);
        SetSource(name, null);
    }

    /// <summary>Lets every binding of the source read anew.</summary>
    public void RefreshSource(object source)
    {
        ArgumentNullException.ThrowIfNull(source);
        if (!sourceNameDictionary.TryGetValue(source, out var name)) return;
        // The object stays the same, so the null in between is what makes the second assignment a
        // change. GetSource finds the source all the while.
        SetSource(name, null);
        SetSource(name, source);
    }

    public object? GetSource(string name) => sourceDictionary.GetValueOrDefault(name);

    public void AddDataContext(IDataContext dataContext, string sourceName)
    {
        if (dataContext is null) throw new ArgumentNullException(nameof(dataContext), "dataContext is null");
        if (sourceName is null) throw new ArgumentNullException(nameof(sourceName), "sourceName is null");
        if (!dataContextNameDictionary.TryAdd(dataContext, sourceName))
        {
            BindingLog.Error($"DataContext {dataContext} is already registered.", dataContext);
            return;
        }

        if (!dataContextDictionary.TryGetValue(sourceName, out var contexts)) dataContextDictionary[sourceName] = contexts = [];
        contexts.Add(dataContext);
        // Without a source yet, the context waits until AddSource reaches it through SetSource.
        if (sourceDictionary.TryGetValue(sourceName, out var source)) dataContext.Source = source;
    }

    public void RemoveDataContext(IDataContext? dataContext)
    {
        if (dataContext is null) return;
        if (!dataContextNameDictionary.Remove(dataContext, out var name) || !dataContextDictionary.TryGetValue(name, out var contexts))
        {
            BindingLog.Error($"DataContext {dataContext} is unregistered.", dataContext);
            return;
        }

        contexts.Remove(dataContext);
        if (contexts.Count == 0) dataContextDictionary.Remove(name);
        dataContext.Source = null;
    }

    public void Clear()
    {
        // Goes first, because SetSource looks up the contexts in the dictionaries that are emptied
        // below. The keys are copied since code that runs on the change may add or remove
        // contexts.
        foreach (var name in dataContextDictionary.Keys.ToArray()) SetSource(name, null);
        sourceDictionary.Clear();
        sourceNameDictionary.Clear();
        dataContextDictionary.Clear();
        dataContextNameDictionary.Clear();
        namedContexts.Clear();
        waiting.Clear();
    }

    /// <summary>Collects the bindings of all widgets that name this source themselves, wherever they stand.</summary>
    internal IDataContext ContextOf(string sourceName)
    {
        if (namedContexts.TryGetValue(sourceName, out var context)) return context;
        namedContexts.Add(sourceName, context = new DataContext());
        // Sets the context's Source at once if the name is registered, so Binder.Add sees it bound
        // and doesn't call Await.
        AddDataContext(context, sourceName);
        return context;
    }

    /// <summary>Notes a widget whose source isn't there yet.</summary>
    internal void Await(string sourceName, Binder binder) => waiting.Add((sourceName, binder, Clock.Frame));

    /// <summary>Once a frame: a visible widget that still shows nothing is a fault of whoever wrote it.</summary>
    internal void Step()
    {
        // With a patience of 3, a widget noted in frame 10 is checked in frame 13.
        while (waiting.Count > 0 && waiting[0].Since + Patience <= Clock.Frame)
        {
            var (name, binder, _) = waiting[0];
            // Removed before the check, since CheckFound may take further entries out of the list.
            waiting.RemoveAt(0);
            CheckFound(name, binder);
        }
    }

    private void CheckFound(string name, Binder binder)
    {
        // Each entry is checked once; a binder that is inactive at this moment isn't looked at
        // again.
        if (!binder.IsActive || sourceDictionary.ContainsKey(name)) return;
        BindingLog.Error($"{binder.Owner.Path} waits for {name}, but nothing is registered by that name", binder);
        // One error per name is enough, so the others that wait for it now are dropped.
        waiting.RemoveAll(other => other.Name == name);
    }

    private void SetSource(string name, object? source)
    {
        // Contexts that leave while the loop runs are skipped by the look into
        // dataContextNameDictionary; otherwise they would get a source after RemoveDataContext had
        // cleared it.
        if (!dataContextDictionary.TryGetValue(name, out var contexts)) return;
        // A copy, since screens may come and go while others are bound.
        foreach (var dataContext in contexts.ToArray())
            if (dataContextNameDictionary.ContainsKey(dataContext)) dataContext.Source = source;
    }
}
