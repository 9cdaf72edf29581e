using System.Net;

namespace Engine;

/// <summary>
/// One question to a server and its answer. It runs beside the game: a routine yields it, others look each frame whether it
/// is done. Addresses that begin with "file://" read a file; what follows is its path as it is, with nothing escaped.
/// </summary>
public sealed class WebRequest : IWait, IDisposable
{
    private const string FileScheme = "file://";
    private const int BlockSize = 1 << 16;

    /// <summary>Bytes of an answer, unpacked. Every file of the game is far smaller, and a few packed bytes could fill the memory.</summary>
    private const int MaxLength = 1 << 28;

    /// <summary>A line that stays silent for this long is dead.</summary>
    private static readonly TimeSpan s_longestSilence = TimeSpan.FromSeconds(60);

    private static readonly Lazy<HttpClient> s_client = new(static () => new HttpClient(new SocketsHttpHandler
    {
        AutomaticDecompression = DecompressionMethods.All,
        ConnectTimeout = s_longestSilence,
        PooledConnectionLifetime = TimeSpan.FromMinutes(5),
    }) { Timeout = Timeout.InfiniteTimeSpan });

    private readonly CancellationTokenSource m_cancel = new();
    private readonly Task<byte[]> m_work;

    private WebRequest(string address, HttpMethod method, HttpContent? content)
    {
        Address = address;
        m_work = Task.Run(() => address.StartsWith(FileScheme, StringComparison.Ordinal)
            ? File.ReadAllBytesAsync(PathOf(address), m_cancel.Token)
            : Fetch(new HttpRequestMessage(method, address) { Content = content })).TrackAsBackgroundWork();
    }

    /// <summary>What the player reads, such as "en": a server may answer in it.</summary>
    public static string Language { get; set; } = "";

    public string Address { get; }

    public bool IsDone => m_work.IsCompleted;

    /// <summary>Why there is no answer; empty while it is awaited and when it has come. An error status of the server counts.</summary>
    public string Error => !IsDone || m_work.IsCompletedSuccessfully ? "" : m_work.Exception?.InnerException?.Message ?? "cancelled";

    public byte[] Bytes => m_work.IsCompletedSuccessfully ? m_work.Result : [];

    public string Text => new DataAsset("", Bytes).Text;

    /// <summary>Bytes that have come so far.</summary>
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

    /// <summary>Gives up what still runs.</summary>
    public void Dispose() => m_cancel.Cancel();

    private static string PathOf(string address)
    {
        var path = address[FileScheme.Length..].TrimStart('/');
        return OperatingSystem.IsWindows() ? path : "/" + path;
    }

    private async Task<byte[]> Fetch(HttpRequestMessage request)
    {
        using var silence = CancellationTokenSource.CreateLinkedTokenSource(m_cancel.Token);
        silence.CancelAfter(s_longestSilence);
        if (Language.Length > 0) request.Headers.AcceptLanguage.Add(new(Language));
        try
        {
            using var response = await s_client.Value.SendAsync(request, HttpCompletionOption.ResponseHeadersRead, silence.Token);
            if (!response.IsSuccessStatusCode)
            {
                throw new HttpRequestException($"{(int)response.StatusCode} {response.ReasonPhrase}");
            }

            using var content = new MemoryStream();
            await using var stream = await response.Content.ReadAsStreamAsync(silence.Token);
            var block = new byte[BlockSize];
            for (int count; (count = await stream.ReadAsync(block, silence.Token)) > 0; Received = content.Length)
            {
                if (content.Length + count > MaxLength)
                {
                    throw new InvalidDataException("the answer is too long");
                }

                content.Write(block, 0, count);
                silence.CancelAfter(s_longestSilence);
            }

            return content.ToArray();
        }
        catch (OperationCanceledException) when (!m_cancel.IsCancellationRequested)
        {
            throw new TimeoutException("the server doesn't answer");
        }
    }
}
