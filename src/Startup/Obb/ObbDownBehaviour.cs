/*
 * Starts the expansion file's download and polls its state once per frame. ShowState picks the
 * message, the button and the progress for each state, and its result decides whether polling goes
 * on. A button runs its action and then restarts the polling, which may have ended. On completion
 * the release scene is loaded, whose entry component is the launcher.
 */
using System.Collections;
using Engine;
using ZorGame;
using static Q9Game.ObbDownloadState;

namespace Q9Game;

/// <summary>Download screen for the expansion file. Restarts the launcher when the download is complete.</summary>
public sealed class ObbDownBehaviour : DownloadUIBase
{
    private const string c_routine = "CortShowDownloadStatus";
    /// <summary>Ids of texts.</summary>
    private const int c_nothingToDo = 1038, c_detail = 1039, c_start = 1040, c_retry = 1041, c_resume = 1042, c_pause = 1043;

    /// <summary>
    /// The same object that ObbMgr queries, so the launcher sees the state reached here.
    /// </summary>
    private readonly IObbInterface m_obbImp = ObbMgr.Instance.GetObbInterface();

    private static StartupTextConfigMgr Texts => StartupTextConfigMgr.Instance;

    protected override void Start()
    {
        if (m_obbImp.StartDownLoadObb() == 0)
            ShowText(Texts.GetText(c_nothingToDo));
        else
            StartShowStatus();
    }

    private void StartShowStatus()
    {
        // Stopping the routine by name keeps a single poll running, however often a button is
        // pressed.
        StopRoutine(c_routine);
        StartRoutine(CortShowDownloadStatus(), c_routine);
    }

    private IEnumerator CortShowDownloadStatus()
    {
        do
            yield return null;
        while (ShowState(m_obbImp.GetState()));
    }

    /// <returns>Whether the state can change by itself.</returns>
    private bool ShowState(ObbDownloadState state)
    {
        // While downloading, ShowProgress writes the message. Setting the state's text too would
        // change the message twice per frame and reopen one that the player has closed.
        if (state != STATE_DOWNLOADING)
            ShowText(m_obbImp.GetStateString(state));

        switch (state)
        {
            case STATE_IDLE:
                // Polling ends in this state, so only the button sets it going again.
                ShowButton(c_start, () => m_obbImp.StartDownLoadObb());
                return false;
            case STATE_FETCHING_URL or STATE_CONNECTING:
                ShowButton(c_pause, m_obbImp.PauseDownload);
                return true;
            case STATE_DOWNLOADING:
                ShowProgress(true);
                ShowButton(c_pause, m_obbImp.PauseDownload);
                return true;
            case STATE_COMPLETED:
                ShowProgress(false);
                Scene.Load("SceneRelease");
                return false;
            case STATE_PAUSED_NETWORK_UNAVAILABLE or STATE_PAUSED_BY_REQUEST or STATE_PAUSED_ROAMING:
                // Resumes without mobile data; just the states below that ask for permission pass
                // true, with the button press as consent.
                ShowButton(c_resume, () => m_obbImp.ContinueDownLoadObb(false));
                return true;
            case STATE_PAUSED_WIFI_DISABLED_NEED_CELLULAR_PERMISSION or STATE_PAUSED_NEED_CELLULAR_PERMISSION:
                ShowButton(c_resume, () => m_obbImp.ContinueDownLoadObb(true));
                return true;
            // The range covers the values 16 to 19, from a failed address lookup to the general
            // failure.
            case STATE_PAUSED_NETWORK_SETUP_FAILURE or STATE_PAUSED_SDCARD_UNAVAILABLE or (>= STATE_FAILED_FETCHING_URL and <= STATE_FAILED):
                ShowButton(c_retry, () => m_obbImp.ContinueDownLoadObb(false));
                return true;
            // States without a case of their own, such as STATE_PAUSED_NEED_WIFI, also get a retry
            // button.
            default:
                BLogger.Warning("invvalid obb download state: {0}", state);
                ShowButton(c_retry, () => m_obbImp.ContinueDownLoadObb(false));
                return true;
        }
    }

    private void ShowButton(int textId, Action action) => ShowCtrlBtn(Texts.GetText(textId), () =>
    {
        action();
        StartShowStatus();
    });

    private void ShowProgress(bool showDetail)
    {
        if (m_obbImp.GetProgress() is not { } progress)
            return;

        m_process.SceneObject.SetActive(true);
        // The cast comes before the division, which would otherwise give 0 until the end: 4000000
        // of 10000000 bytes give 0.4 and "40%". An unknown total shows as 0.
        m_process.Value = progress.mOverallTotal >= 1 ? (float)progress.mOverallProgress / progress.mOverallTotal : 0;
        m_title.Text = $"{(int)(m_process.Value * 100)}%";
        // A completed download keeps the state's text as its message.
        if (!showDetail)
            return;

        var done = GetDataSizeDisp(progress.mOverallProgress);
        var total = GetDataSizeDisp(progress.mOverallTotal);
        ShowText(Texts.GetText(c_detail, done, total, progress.mCurrentSpeed));
    }
}
