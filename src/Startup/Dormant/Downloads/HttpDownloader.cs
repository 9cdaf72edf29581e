/*
 * Fetches a file into a ".part" file beside its target and moves it into place once the checker
 * accepts it. StartDownload runs the transfer on a pool task, DownloadFile moves the bytes, and
 * DownloadAndCheck turns the outcome, exceptions included, into a status for the callback. A
 * stopped or broken transfer leaves its partial file, from which the next attempt resumes.
 */
using System.Diagnostics;
using System.Net;
using System.Net.Http.Headers;

namespace Q9Game;

/// <summary>Downloads a file by HTTP. Resumes the partial file of an earlier attempt.</summary>
public sealed class HttpDownloader : IDownloadUnit
{
    private const int c_blockSize = 1 << 20;
    private const string c_partEnding = ".part";

    private static readonly TimeSpan s_timeOut = TimeSpan.FromSeconds(60);
    /// <summary>
    /// No overall limit, because a large file may take long; DownloadFile limits the silence
    /// between blocks instead.
    /// </summary>
    private static readonly HttpClient s_client = new() { Timeout = Timeout.InfiniteTimeSpan };

    private volatile DownloadInfo? m_info;
    private CancellationTokenSource m_cancel = new();

    public DownloadInfo? GetInfo() => m_info;

    public void StartDownload(DownloadInfo info, Action<DownloadInfo> callback)
    {
        m_info = info;
        m_cancel = new CancellationTokenSource();
        info.status = DownloadStatus.STATUS_RUNNING;
        var cancel = m_cancel.Token;
        Task.Run(async () =>
        {
            var status = await DownloadAndCheck(info, cancel);

            // Another unit may retry the same file and change its record while this one is still asked for the result.
            m_info = info.CopyWithStatus(status);
            // Set before the callback, whose receiver reads the result from this record.
            info.status = status;
            callback(info);
        });
    }

    public void StopDownload() => m_cancel.Cancel();

    private static async Task<DownloadStatus> DownloadAndCheck(DownloadInfo info, CancellationToken cancel)
    {
        try
        {
            await DownloadFile(info, cancel);
            if (info.checker is null || info.checker(info.localFilePath + c_partEnding))
            {
                File.Move(info.localFilePath + c_partEnding, info.localFilePath, overwrite: true);
                return DownloadStatus.STATUS_SUCCESSFUL;
            }

            // Otherwise the next attempt would resume after the damaged bytes.
            File.Delete(info.localFilePath + c_partEnding);
            info.error = "the file is damaged";
            return DownloadStatus.STATUS_FAILED;
        }
        catch (OperationCanceledException) when (cancel.IsCancellationRequested)
        {
            // Needs the caller's token to be cancelled. A timeout cancels only the linked token,
            // so it lands in the next catch and counts as a failure.
            return DownloadStatus.STATUS_STOPPED;
        }
        catch (Exception e)
        {
            info.error = e.Message;
            return DownloadStatus.STATUS_FAILED;
        }
    }

    private static async Task DownloadFile(DownloadInfo info, CancellationToken cancel)
    {
        var part = new FileInfo(info.localFilePath + c_partEnding);
        using var silence = CancellationTokenSource.CreateLinkedTokenSource(cancel);
        silence.CancelAfter(s_timeOut);
        using var request = new HttpRequestMessage(HttpMethod.Get, info.urlPath);
        if (part.Exists)
            request.Headers.Range = new RangeHeaderValue(part.Length, null);

        using var response = await s_client.SendAsync(request, HttpCompletionOption.ResponseHeadersRead, silence.Token);

        // The partial file is at least as long as the whole one. The next attempt begins anew.
        if (response.StatusCode == HttpStatusCode.RequestedRangeNotSatisfiable)
            part.Delete();

        response.EnsureSuccessStatusCode();
        part.Directory!.Create();
        // Status 206 means the server honours the range: with 300 bytes on disk, the body starts
        // at byte 300 and is appended. Any other success sends the whole file, so the old part is
        // overwritten.
        await using var file = part.Open(response.StatusCode == HttpStatusCode.PartialContent ? FileMode.Append : FileMode.Create);
        await using var content = await response.Content.ReadAsStreamAsync(silence.Token);
        var watch = Stopwatch.StartNew();
        var block = new byte[c_blockSize];
        long received = 0;
        for (int count; (count = await content.ReadAsync(block, silence.Token)) > 0;)
        {
            await file.WriteAsync(block.AsMemory(0, count), silence.Token);
            // Restarts the 60 seconds after each block, so a slow transfer survives and a stalled
            // one ends.
            silence.CancelAfter(s_timeOut);
            received += count;
            info.downloadedSize = (int)file.Length;
            // Counts this attempt's bytes alone, while downloadedSize includes the resumed part: 3
            // MB on disk plus 1 MB in 2 seconds gives 4 MB and 0.5 MB a second. The minimum avoids
            // dividing by zero.
            info.speed = (int)(received / Math.Max(0.001, watch.Elapsed.TotalSeconds));
        }
    }
}
