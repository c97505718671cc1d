namespace Tallowen.Engine.Testing;

/// <content>Uses widgets by their names, as a player does.</content>
public partial class HeadlessScene
{
    /// <summary>Presses the middle of each visible widget, one after the other; fails with the name of what covers it.</summary>
    public void Click(params ReadOnlySpan<string> names)
    {
        foreach (var name in names)
        {
            var widget = Visible(name);
            var middle = VisibleArea(widget).Center;
            var hit = PointerSystem.Instance.HitAt(middle)?.Owner;
            if (hit is null) throw new InvalidOperationException($"{widget.Path} takes no clicks");
            if (!IsPartOf(hit, widget)) throw new InvalidOperationException($"{widget.Path} is covered by {hit.Path}");
            if (Scene.Find<PointerInput>() is null) throw new InvalidOperationException($"{widget.Path} can't be clicked: all input is locked");
            if (hit.GetAbove<Selectable>() is { CanUse: false }) throw new InvalidOperationException($"{widget.Path} is switched off");
            Tap(middle.X, middle.Y);
        }
    }

    /// <summary>The text that a visible widget shows, its own or the first below it.</summary>
    public string See(string name)
    {
        var widget = Visible(name);
        var label = FirstActive<TextGraphic>(widget) ?? throw new InvalidOperationException($"{widget.Path} shows no text");
        return label.Text ?? "";
    }

    public bool IsVisible(string name) => Scene.Named(name)?.Rect is not null;

    /// <summary>Where a widget can be pressed now; null when it isn't there, is covered or switched off.</summary>
    public static Vector2? PlaceToTap(string name) => PlaceToTap(Scene.Named(name));

    public static Vector2? PlaceToTap(SceneObject? widget)
    {
        if (widget?.Rect is not { } rect || Scene.Find<PointerInput>() is null) return null;
        var hit = PointerSystem.Instance.HitAt(rect.Area.Center)?.Owner;
        return hit is not null && IsPartOf(hit, rect.Owner) && hit.GetAbove<Selectable>() is not { CanUse: false } ? rect.Area.Center : null;
    }

    public static bool IsPartOf(SceneObject part, SceneObject whole)
    {
        for (var at = part; at is not null; at = at.Parent)
            if (at == whole) return true;
        return false;
    }

    private static SceneObject Visible(string name)
    {
        var widget = Scene.Named(name) ?? throw new InvalidOperationException($"{name} is not to be seen");
        return widget.Rect is null ? throw new InvalidOperationException($"{widget.Path} is no widget") : widget;
    }

    /// <summary>What the masks above leave of it.</summary>
    private static Area VisibleArea(SceneObject widget)
    {
        var area = widget.Rect!.Area;
        for (var at = widget.Parent; at is not null; at = at.Parent)
            if (at.Get<Mask>() is { Enabled: true } && at.Rect is { } rect) area = area.Cut(rect.Area);
        return area.Width > 0 && area.Height > 0 ? area : throw new InvalidOperationException($"{widget.Path} is scrolled out of sight");
    }

    private static T? FirstActive<T>(SceneObject at)
        where T : class
    {
        if (!at.Active) return null;
        if (at.Get<T>() is { } own) return own;
        foreach (var child in at.Children)
            if (FirstActive<T>(child) is { } found) return found;
        return null;
    }
}
