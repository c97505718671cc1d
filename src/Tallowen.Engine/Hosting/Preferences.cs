namespace Tallowen.Engine.Hosting;

/// <summary>Small settings of this machine: whole numbers and texts by key.</summary>
public static class Preferences
{
    private static PreferenceStore Store => RunningGame.Get<PreferenceStore>();

    /// <summary>0 when absent.</summary>
    public static int GetInt(string key) => int.TryParse(Store.Get(key), out var number) ? number : 0;

    /// <summary>"" when absent.</summary>
    public static string GetText(string key) => Store.Get(key);

    public static bool Has(string key) => Store.Has(key);

    public static void Set(string key, int value) => Store.Set(key, value.ToString());

    public static void Set(string key, string value) => Store.Set(key, value);

    public static void Remove(string key) => Store.Remove(key);

    public static void Save() => Store.Save();
}
