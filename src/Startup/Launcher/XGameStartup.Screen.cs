/*
 * Keeps the launcher's status line and bar current while files are checked and downloaded. A
 * download calls BeginDownload for the start time and the timer, and reports its sizes through
 * ShowDownInfo; from then on Update drives the timer, which rewrites the status text through
 * SetDonwInfo. Hiding the figures stops the timer, clears the counters and, after a finished
 * download, keeps size and duration for DescribeDownload. Work without a progress value uses the
 * dots of StartTickTitle instead.
 */
using System.Collections;
using System.Globalization;
using Engine;
using ZorGame;

namespace Q9Game;

/// <summary>The launcher's status text, progress bar and download figures.</summary>
public sealed partial class XGameStartup
{
    private const float c_kiloByte = 1024, c_megaByte = 1024 * 1024;

    private Routine? m_tickRefreshCort;
    private BTimerTick? m_downTick;

    /// <summary>Bytes to download, downloaded bytes, and those of them that came over the network, from which the speed is calculated.</summary>
    private float m_totaldownSize, m_curdownSize, m_curspeeddownSize;

    /// <summary>Real time when the download began; 0: not yet.</summary>
    private float m_downBeginTime;

    /// <summary>Size and duration of the last finished download, for the report.</summary>
    private (float Size, float Seconds) m_lastDownload;

    public void ShowText(string? title) => m_title.Text = title ?? "";

    public void SetProgress(uint curValue, uint maxValue, bool isPercentage = false)
    {
        m_process.Min = 0;
        m_process.Max = maxValue;
        m_process.Value = curValue;
        ShowProgressBar(true);
    }

    public void ShowProgressBar(bool show) => m_process.SceneObject.SetActive(show);

    /// <inheritdoc/>
    public void ShowDownInfo(float downzise, float totalsize, bool show, float speendown, bool init = false)
    {
        // The two sizes arrive differently: downzise is the amount so far and replaces the old
        // value, speendown is an increment and is added up. An init call with 0 followed by 300
        // and 200 gives 500 network bytes. The total is taken from the init call only.
        if (show)
        {
            m_curspeeddownSize = init ? speendown : m_curspeeddownSize + speendown;
            m_totaldownSize = init ? totalsize : m_totaldownSize;
            m_curdownSize = downzise;
            SetDonwInfo();
            return;
        }

        // Must run before the reset below, which clears both values. With init, as in RetryAfter,
        // the download was interrupted, so the previous record stays.
        if (!init)
            m_lastDownload = (m_totaldownSize, Clock.RealTime - m_downBeginTime);

        m_downBeginTime = m_curspeeddownSize = m_curdownSize = m_totaldownSize = 0;
        m_downTick = null;
    }

    public void BeginDownload()
    {
        // A repeated call during a download keeps the first begin time, so the average speed stays
        // right.
        if (m_downTick is not null)
            return;

        m_downBeginTime = Clock.RealTime;
        SetDonwInfo();
        m_downTick = new BTimerTick(1, SetDonwInfo);
    }

    /// <summary>
    /// Three decimals in megabytes: 1572864 gives "1.500M".
    /// </summary>
    public static string GetDataSize(long size) => Format("0.000", size / c_megaByte, "M");

    /// <summary>
    /// The limits themselves belong to the smaller unit: 1024 gives "1024B", 2048 gives "2.00KB".
    /// </summary>
    public static string GetDownDataSize(long size) =>
        size > c_megaByte ? Format("0.00", size / c_megaByte, "M") : size > c_kiloByte ? Format("0.00", size / c_kiloByte, "KB") : $"{size}B";

    protected override void Update() => m_downTick?.OnUpdate();

    private static string Format(string format, float value, string unit) => value.ToString(format, CultureInfo.InvariantCulture) + unit;

    private void SetDonwInfo()
    {
        // Without a begin time the duration is 0, which also makes the speed 0 instead of dividing
        // by it. The speed is the average since the beginning: 3 MB over the network in 2 seconds
        // show as "1.50M". The cast cuts the percentage off, so 999 of 1000 bytes show as 99.
        var seconds = m_downBeginTime > 0 ? Clock.RealTime - m_downBeginTime : 0;
        var speed = App.HasNetwork && seconds > 0 ? m_curspeeddownSize / seconds : 0;
        var percent = m_totaldownSize > 0 ? (int)(m_curdownSize / m_totaldownSize * 100) : 0;
        var done = GetDataSize((long)m_curdownSize);
        var total = GetDataSize((long)m_totaldownSize);
        ShowText(Texts.GetText(StartupTextDefine.ID_STARTUP_TXT_DOWNINFO, done, total, percent, GetDownDataSize((long)speed)));
    }

    /// <summary>Shows a text with changing dots during work without a progress value.</summary>
    private void StartTickTitle(string titlePrefix)
    {
        // Two routines at once would overwrite each other's title.
        StopTickTitle();
        m_tickRefreshCort = StartRoutine(TickRefreshTitle(titlePrefix));
    }

    private void StopTickTitle()
    {
        m_tickRefreshCort?.Stop();
        m_tickRefreshCort = null;
    }

    private IEnumerator TickRefreshTitle(string titlePrefix)
    {
        // The number of dots runs 1, 2, 3, 0 and then starts over.
        for (var dots = 1; ; dots = (dots + 1) % 4)
        {
            yield return Wait.Seconds(0.5f);
            // Ends without touching the title, so a text shown for the error isn't replaced by
            // dots.
            if (Versions.haveErr)
                yield break;

            ShowText(titlePrefix + new string('.', dots));
        }
    }

    private Dictionary<string, string> DescribeDownload(AssetVerInfo info)
    {
        var (size, seconds) = m_lastDownload;
        return new Dictionary<string, string>
        {
            ["updateurl"] = info.m_assetUrl,
            ["updateversion"] = info.m_version,
            ["fastestspeed"] = Versions.m_fastestSpeed.ToString(CultureInfo.InvariantCulture),
            ["slowestspeed"] = Versions.m_slowestSpeed.ToString(CultureInfo.InvariantCulture),
            ["totaldownsize"] = GetDataSize((long)size),
            ["downloadspeed"] = seconds > 0 ? GetDownDataSize((long)(size / seconds)) : "",
            ["costtotaltime"] = seconds.ToString(CultureInfo.InvariantCulture),
        };
    }
}
