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
    private WebRequest? last;

    public static BundleLoader Instance => RunningGame.Get<BundleLoader>();

    /// <summary>A folder or an address.</summary>
    public string BaseAddress { get; set; } = "";

    /// <summary>Seconds that a server may be silent, once for all files.</summary>
    public float Patience { get; set; } = 10;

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
            var read = JsonExtension.FromJson<Dictionary<string, Dictionary<string, BundleEntry>>>(text);
            if (read is not null && IsWhole(read)) manifest = read;
            else Log.Warning($"{BaseAddress}{ManifestName} has holes and can't be used");
        }
        catch (Newtonsoft.Json.JsonException fault)
        {
            Log.Warning($"{BaseAddress}{ManifestName} can't be read: {fault.Message}");
        }
    }

    /// <summary>The text of an asset on its way; null when no bundle has it, or the server has fallen silent.</summary>
    public WebRequest? LoadText(string bundle, string asset) =>
        last is not { IsTimedOut: true } && manifest?.GetValueOrDefault(bundle)?.GetValueOrDefault(asset) is { } entry && IsInside(entry.File)
            ? Get(entry.File)
            : null;

    /// <summary>Whether a text is what the manifest promised.</summary>
    public bool IsGenuine(string bundle, string asset, string text) =>
        manifest?.GetValueOrDefault(bundle)?.GetValueOrDefault(asset) is { } entry
        && string.Equals(entry.Sha256, Convert.ToHexString(SHA256.HashData(Encoding.UTF8.GetBytes(text))), StringComparison.OrdinalIgnoreCase);

    private static bool IsWhole(Dictionary<string, Dictionary<string, BundleEntry>> bundles) => bundles.All(static bundle =>
        !bundle.Key.EndsWith('/') && bundle.Value?.Values.All(static entry => entry is { File.Length: > 0, Sha256.Length: > 0, Type.Length: > 0 }) == true);

    private static bool IsInside(string file) => file.Length > 0 && !Path.IsPathRooted(file) && !file.Contains("..", StringComparison.Ordinal);

    private WebRequest Get(string file) => last = Uri.TryCreate(BaseAddress, UriKind.Absolute, out var address) && !address.IsFile
        ? Web.GetText(BaseAddress + file, MostBytes, Patience)
        : Web.ReadFile(Path.Combine(BaseAddress, file));
}
