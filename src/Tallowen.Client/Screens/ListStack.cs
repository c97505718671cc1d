namespace Tallowen.Client.Screens;

/// <summary>A stack that can also lose an entry from its middle.</summary>
public sealed class ListStack<T>
{
    private readonly List<T> contentList = [];

    public int Count => contentList.Count;

    public bool Contains(T item) => contentList.Contains(item);

    public void Push(T item) => contentList.Add(item);

    /// <summary>The top, or nothing when it is empty.</summary>
    public T? Peek() => contentList.Count > 0 ? contentList[^1] : default;

    public T? Pop()
    {
        var top = Peek();
        if (contentList.Count > 0) contentList.RemoveAt(contentList.Count - 1);
        return top;
    }

    public void Remove(T item) => contentList.Remove(item);

    public void Clear() => contentList.Clear();

    /// <summary>The live list, the bottom first.</summary>
    public List<T> ToList() => contentList;
}
