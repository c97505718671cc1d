using System.Security.Cryptography;
using System.Text;
using Tallowen.Core.Json;

namespace Tallowen.Menus.Startup;

/// <summary>Reads content bundles from a folder or a server: a manifest says which file holds each asset, and what it must contain.</summary>
public sealed class BundleLoader
{
    private const string ManifestName = "manifest.json";
    private const int MostBytes = 4 * 1024 * 1024;

    private static readonly Log Log = new(typeof(BundleLoader));

    private Dictionary<string, Dictionary<string, BundleEntry>>? manifest;

    public static BundleLoader Instance => RunningGame.Get<BundleLoader>();

    /// <summary>A folder or an address.</summary>
    public string BaseAddress { get; set; } = "";

    public bool HasManifest => manifest is not null;

    /// <summary>All assets by bundle and name, such as "data/client" and "TutorialItemData".</summary>
    public IEnumerable<(string Bundle, string Asset, BundleEntry Entry)> Assets =>
        from bundle in manifest ?? []
        from asset in bundle.Value
        select (bundle.Key, asset.Key, asset.Value);

    public void Reset() => (manifest, BaseAddress) = (null, "");

    /// <summary>Loads the manifest; wait for it, then ask <see cref="HasManifest"/>.</summary>
    public IEnumerator<Wait> Initialize()
    {
        manifest = null;
        var request = Get(ManifestName);
        yield return Wait.For(request);
        if (request.Text is not { } text) yield break;
        try
        {
            manifest = JsonExtension.FromJson<Dictionary<string, Dictionary<string, BundleEntry>>>(text);
        }
        catch (Newtonsoft.Json.JsonException fault)
        {
            Log.Warning($"{BaseAddress}{ManifestName} can't be read: {fault.Message}");
        }
    }

    /// <summary>The text of an asset on its way; null when no bundle has it.</summary>
    public WebRequest? LoadText(string bundle, string asset) =>
        manifest?.GetValueOrDefault(bundle)?.GetValueOrDefault(asset) is { } entry && IsInside(entry.File) ? Get(entry.File) : null;

    /// <summary>Whether a text is what the manifest promised.</summary>
    public bool IsGenuine(string bundle, string asset, string text) =>
        manifest?.GetValueOrDefault(bundle)?.GetValueOrDefault(asset) is { } entry
        && string.Equals(entry.Sha256, Convert.ToHexString(SHA256.HashData(Encoding.UTF8.GetBytes(text))), StringComparison.OrdinalIgnoreCase);

    private static bool IsInside(string file) => file.Length > 0 && !Path.IsPathRooted(file) && !file.Contains("..", StringComparison.Ordinal);

    private WebRequest Get(string file) =>
        Uri.TryCreate(BaseAddress, UriKind.Absolute, out var address) && !address.IsFile ? Web.GetText(BaseAddress + file, MostBytes) : Web.ReadFile(Path.Combine(BaseAddress, file));
}
