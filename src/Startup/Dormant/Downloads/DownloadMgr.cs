using System.Collections.Concurrent;
using Engine;
using ZorGame;

namespace Q9Game;

/// <summary>
/// Downloads files in the background, several at a time, by priority. Failed downloads are retried up to a limit.
/// <see cref="Update"/> reports the results on the calling thread.
/// </summary>
public sealed class DownloadMgr
{
    /// <summary>Seconds of real time before a retry.</summary>
    private const float c_retryDelay = 0.5f;

    private readonly Dictionary<string, DownloadInfo> m_dicInfo = [];

    /// <summary>Waiting downloads, the next one first.</summary>
    private readonly List<DownloadInfo> m_listWaiting = [];

    private readonly IDownloadUnit[] m_arrDownloadUnit;
    private readonly int m_maxRetryCount;
    private readonly Action<string, bool>? m_completeCallback;

    /// <summary>Finished transfers, which the units report from other threads.</summary>
    private readonly ConcurrentQueue<(IDownloadUnit Unit, DownloadInfo Info)> m_ended = new();

    /// <summary>Units whose transfer is running, or whose result isn't handled yet, because a failed file is retried before the next one.</summary>
    private readonly HashSet<IDownloadUnit> m_busy = [];

    private float m_retryTime;

    /// <param name="completeCallback">Called with the path of each file, and whether it was downloaded.</param>
    public DownloadMgr(int onceDownloadCount, int maxRetryCount, Action<string, bool>? completeCallback)
        : this([.. Enumerable.Range(0, onceDownloadCount).Select(static _ => new HttpDownloader())], maxRetryCount, completeCallback)
    {
    }

    public DownloadMgr(IDownloadUnit[] units, int maxRetryCount, Action<string, bool>? completeCallback)
    {
        m_arrDownloadUnit = units;
        m_maxRetryCount = maxRetryCount;
        m_completeCallback = completeCallback;
    }

    public bool isPause { get; private set; } = true;

    public void AddDownload(string urlPath, string localFilePath, int contentSize, int priority, Func<string, bool>? checker)
    {
        var info = new DownloadInfo(urlPath, localFilePath, contentSize, priority, checker);
        if (m_dicInfo.TryAdd(localFilePath, info))
            m_listWaiting.Add(info);
        else
            BLogger.Warning("AddDownload Duplicate : {0}", localFilePath);
    }

    public void UpdatePriority(string localFilePath, int priority)
    {
        if (!m_dicInfo.TryGetValue(localFilePath, out var info))
            return;

        info.priority = priority;
        SortByPriority();
    }

    public void SortByPriority() => m_listWaiting.Sort(static (a, b) => a.priority.CompareTo(b.priority));

    public void StartDownload()
    {
        isPause = false;
        HandleFinishedTransfers();
        ContinueDownload();
    }

    /// <summary>Stops all transfers. Those that have finished before are still reported.</summary>
    public void StopDownload()
    {
        isPause = true;
        foreach (var unit in m_arrDownloadUnit)
            unit.StopDownload();

        HandleFinishedTransfers();
    }

    public void ClearAll()
    {
        StopDownload();
        m_dicInfo.Clear();
        m_listWaiting.Clear();
    }

    /// <summary>Called once per frame.</summary>
    public void Update()
    {
        if (isPause)
            return;

        HandleFinishedTransfers();
        if (Clock.RealTime >= m_retryTime)
            ContinueDownload();
    }

    public int GetDownloadSpeed() => m_arrDownloadUnit.Sum(static u => u.GetInfo() is { status: DownloadStatus.STATUS_RUNNING } info ? info.speed : 0);

    public int GetDownloadingSize() => m_arrDownloadUnit.Sum(static u =>
        u.GetInfo() is { status: DownloadStatus.STATUS_RUNNING or DownloadStatus.STATUS_STOPPED } info ? info.downloadedSize : 0);

    private void ContinueDownload()
    {
        foreach (var unit in m_arrDownloadUnit)
        {
            if (m_listWaiting.Count == 0)
                return;

            if (!m_busy.Add(unit))
                continue;

            var info = m_listWaiting[0];
            m_listWaiting.RemoveAt(0);
            BLogger.Info("BackgroundDownload Start : \n {0} \n {1}", info.urlPath, info.localFilePath);
            unit.StartDownload(info, ended => m_ended.Enqueue((unit, ended)));
        }
    }

    private void HandleFinishedTransfers()
    {
        while (m_ended.TryDequeue(out var end))
        {
            var (unit, info) = end;
            m_busy.Remove(unit);
            if (!ReferenceEquals(m_dicInfo.GetValueOrDefault(info.localFilePath), info))
                continue;

            switch (info.status)
            {
                case DownloadStatus.STATUS_SUCCESSFUL:
                    m_completeCallback?.Invoke(info.localFilePath, true);
                    break;
                case DownloadStatus.STATUS_STOPPED:
                    m_listWaiting.Insert(0, info);
                    break;
                default:
                    Retry(info);
                    break;
            }
        }
    }

    private void Retry(DownloadInfo info)
    {
        info.retryCount++;
        BLogger.Warning(
            "BackgroundDownload Error : {0} \n {1} \n {2} \n retryCount = {3}, delay: {4}",
            info.error, info.urlPath, info.localFilePath, info.retryCount, c_retryDelay);
        if (info.retryCount > m_maxRetryCount)
        {
            m_completeCallback?.Invoke(info.localFilePath, false);
            return;
        }

        m_listWaiting.Insert(0, info);
        m_retryTime = Clock.RealTime + c_retryDelay;
    }
}
