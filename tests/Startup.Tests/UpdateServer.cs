using System.Net;
using System.Text;

namespace Startup.Tests;

/// <summary>A local web server that answers version checks and serves a folder of files.</summary>
public sealed class UpdateServer : IDisposable
{
    private readonly HttpListener m_listener;
    private readonly string m_folder;

    public UpdateServer(string folder)
    {
        m_folder = folder;
        m_listener = LocalWeb.Listen(out var port);
        Address = $"http://127.0.0.1:{port}";
        _ = Serve();
    }

    public string Address { get; }

    /// <summary>JSON fields for the reply to the version check, which tell the client what to do.</summary>
    public string Answer { get; set; } = "\"update\":0";

    /// <summary>Modifies files before they are sent. Null means that the file doesn't exist.</summary>
    public Func<string, byte[], byte[]?> Change { get; set; } = static (_, bytes) => bytes;

    public List<string> Asked { get; } = [];

    public void Dispose() => m_listener.Close();

    private async Task Serve()
    {
        while (m_listener.IsListening)
        {
            HttpListenerContext context;
            try
            {
                context = await m_listener.GetContextAsync();
            }
            catch (Exception e) when (e is HttpListenerException or ObjectDisposedException)
            {
                return;
            }

            var path = context.Request.Url!.AbsolutePath[1..];
            lock (Asked)
                Asked.Add(path);

            var file = Path.Combine(m_folder, path);
            var bytes = path == "version" ? Encoding.UTF8.GetBytes($$"""{"version":"2","asseturl":"{{Address}}",{{Answer}}}""")
                : File.Exists(file) ? Change(path, await File.ReadAllBytesAsync(file)) : null;
            context.Response.StatusCode = bytes is null ? 404 : 200;
            context.Response.Close(bytes ?? [], false);
        }
    }
}
