using System.Net;

namespace Engine;

/// <summary>
/// An HTTP request that runs in the background: a routine can yield it, other code polls <see cref="IsDone"/>. An address with "file://" reads a
/// file; the rest of it is the path, without escapes.
/// </summary>
public sealed class WebRequest : IWait, IDisposable
{
    private const string c_fileScheme = "file://";
    private const int c_blockSize = 1 << 16;

    /// <summary>Largest answer in bytes, decompressed. Every file of the game is far smaller, and a few compressed bytes could fill the memory.</summary>
    private const int c_maxLength = 1 << 28;

    /// <summary>Requests that run at a time; the others wait. A web build asks for all its files at once, and each takes a connection.</summary>
    private const int c_maxRunning = 100;

    /// <summary>Longest wait for the connection, and between two blocks of the answer.</summary>
    private static readonly TimeSpan s_timeout = TimeSpan.FromSeconds(60);

    private static readonly Lazy<HttpClient> s_client = new(static () => new HttpClient(new SocketsHttpHandler
    {
        AutomaticDecompression = DecompressionMethods.All,
        ConnectTimeout = s_timeout,
        PooledConnectionLifetime = TimeSpan.FromMinutes(5),
    }) { Timeout = Timeout.InfiniteTimeSpan });

    private static readonly SemaphoreSlim s_free = new(c_maxRunning);

    private readonly CancellationTokenSource m_cancel = new();
    private readonly Task<byte[]> m_work;

    private WebRequest(string address, HttpMethod method, HttpContent? content)
    {
        Address = address;
        m_work = Task.Run(() => address.StartsWith(c_fileScheme, StringComparison.Ordinal)
            ? File.ReadAllBytesAsync(PathOf(address), m_cancel.Token)
            : Fetch(new HttpRequestMessage(method, address) { Content = content })).TrackAsBackgroundWork();
    }

    /// <summary>The player's language, such as "en", sent with each request.</summary>
    public static string Language { get; set; } = "";

    public string Address { get; }

    public bool IsDone => m_work.IsCompleted;

    /// <summary>The error message; empty while the request runs and when it succeeded. An error status of the server is an error.</summary>
    public string Error => !IsDone || m_work.IsCompletedSuccessfully ? "" : m_work.Exception?.InnerException?.Message ?? "cancelled";

    public byte[] Bytes => m_work.IsCompletedSuccessfully ? m_work.Result : [];

    public string Text => new DataAsset("", Bytes).Text;

    /// <summary>Bytes received so far.</summary>
    public long Received { get; private set; }

    public static WebRequest Get(string address) => new(address, HttpMethod.Get, null);

    public static WebRequest Post(string address, string text) => new(address, HttpMethod.Post, new StringContent(text));

    public static WebRequest Post(string address, byte[] bytes) => new(address, HttpMethod.Post, new ByteArrayContent(bytes));

    /// <summary>Sends the fields of a form.</summary>
    public static WebRequest Post(string address, IEnumerable<KeyValuePair<string, string>> fields) =>
        new(address, HttpMethod.Post, new FormUrlEncodedContent(fields));

    /// <summary>Sends a file as the only field of a form.</summary>
    /// <param name="kind">Such as "image/png".</param>
    public static WebRequest Upload(string address, string field, string fileName, string kind, byte[] file)
    {
        var content = new ByteArrayContent(file);
        content.Headers.ContentType = new(kind);
        return new(address, HttpMethod.Post, new MultipartFormDataContent { { content, field, fileName } });
    }

    /// <summary>Cancels the request.</summary>
    public void Dispose() => m_cancel.Cancel();

    private static string PathOf(string address)
    {
        var path = address[c_fileScheme.Length..].TrimStart('/');
        return OperatingSystem.IsWindows() ? path : "/" + path;
    }

    private async Task<byte[]> Fetch(HttpRequestMessage request)
    {
        await s_free.WaitAsync(m_cancel.Token);
        try
        {
            return await Receive(request);
        }
        finally
        {
            s_free.Release();
        }
    }

    private async Task<byte[]> Receive(HttpRequestMessage request)
    {
        using var silence = CancellationTokenSource.CreateLinkedTokenSource(m_cancel.Token);
        silence.CancelAfter(s_timeout);
        if (Language.Length > 0)
            request.Headers.AcceptLanguage.Add(new(Language));

        try
        {
            using var response = await s_client.Value.SendAsync(request, HttpCompletionOption.ResponseHeadersRead, silence.Token);
            if (!response.IsSuccessStatusCode)
                throw new HttpRequestException($"{(int)response.StatusCode} {response.ReasonPhrase}");

            using var content = new MemoryStream();
            await using var stream = await response.Content.ReadAsStreamAsync(silence.Token);
            var block = new byte[c_blockSize];
            while (true)
            {
                var count = await stream.ReadAsync(block, silence.Token);
                if (count == 0)
                    return content.ToArray();

                if (content.Length + count > c_maxLength)
                    throw new InvalidDataException("the answer is too long");

                content.Write(block, 0, count);
                Received = content.Length;
                silence.CancelAfter(s_timeout);
            }
        }
        catch (OperationCanceledException) when (!m_cancel.IsCancellationRequested)
        {
            throw new TimeoutException("the server doesn't answer");
        }
    }
}
