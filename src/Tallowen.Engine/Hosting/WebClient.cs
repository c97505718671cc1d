using System.Text;

namespace Tallowen.Engine.Hosting;

/// <summary>Does the work of <see cref="Web"/> on a worker.</summary>
internal static class WebClient
{
    public static WebRequest Start(string url, int mostBytes, TimeSpan patience)
    {
        var request = new WebRequest();
        if (!Uri.TryCreate(url, UriKind.Absolute, out var address) || !(address.Scheme == "https" || (address.Scheme == "http" && address.IsLoopback)))
        {
            request.End(null, $"Not a safe address: {url}");
            return request;
        }

        var arrivals = Arrivals.Instance;
        _ = Task.Run(async () =>
        {
            var (text, error, isTimedOut) = await Get(address, mostBytes, patience);
            arrivals.Post(() => request.End(text, error, isTimedOut));
        });
        return request;
    }

    /// <summary>In the next frame, whatever the speed of the machine.</summary>
    public static WebRequest Read(string path)
    {
        var request = new WebRequest();
        Arrivals.Instance.Post(() =>
        {
            try
            {
                request.End(File.ReadAllText(path), null);
            }
            catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
            {
                request.End(null, exception.Message);
            }
        });
        return request;
    }

    private static async Task<(string? Text, string? Error, bool IsTimedOut)> Get(Uri address, int mostBytes, TimeSpan patience)
    {
        try
        {
            using var handler = new HttpClientHandler { AllowAutoRedirect = false };
            using var client = new HttpClient(handler) { Timeout = patience, MaxResponseContentBufferSize = mostBytes };
            return (Encoding.UTF8.GetString(await client.GetByteArrayAsync(address)), null, false);
        }
        catch (Exception exception) when (exception is HttpRequestException or TaskCanceledException or InvalidOperationException)
        {
            return (null, exception.Message, exception is TaskCanceledException);
        }
    }
}
