/*
 * Runs the launch as a chain of engine routines. GameStartup installs the packed files and any
 * downloaded update; later the version check decides between entering the game, updating its files
 * and sending the player to a new program. Steps leave their errors in shared objects such as
 * Versions and AssetBundlePrepare, so each result must be checked before the next step. A failed
 * step shows a message, a retry or a quit, and its routine goes no further. The install lock keeps
 * two processes from changing the same files at once.
 */
using System.Collections;
using Engine;
using PracticeServer;
using ZorGame;

namespace Q9Game;

/// <summary>The steps of the launch: installation, version check, update.</summary>
public sealed partial class XGameStartup
{
    private IEnumerator GameStartup()
    {
        ShowProgressBar(false);
        ShowText(Texts.GetText(StartupTextDefine.ID_STARTUP_GAME_ETNERING));
        m_labelVersion.Text = "";
        yield return AssetBundlePrepare.Instance.CheckNeedPrepare();
        // When the split package still has to be downloaded, another scene takes over and this
        // launch ends here.
        if (BaseConfigInfo.enableObbSplitMode && ObbMgr.Instance.IsNeedDownloadObb())
        {
            Scene.Load("Scene_obbdownload");
            yield break;
        }

        // A second process must not install files that the first one is reading.
        while (AssetBundlePrepare.Instance.m_isNeedPrepare && LocalPracticeServer.SaveFileTask is { IsCompleted: false })
            yield return null;

        // A failed task counts as completed, so the loop above lets it through to this check.
        // Exception is null while the task runs or after it has succeeded.
        if (LocalPracticeServer.SaveFileTask?.Exception?.InnerException is SaveInUseException)
        {
            ShowAlreadyRunning();
            yield break;
        }

        yield return Prepare();
        if (AssetBundlePrepare.Instance.IsHaveErr())
        {
            // A refused write gets its own message with the data folder; other failures show their
            // error text and quit.
            if (AssetBundlePrepare.Instance.IsWriteRefused)
                ShowWriteError(DataDir);
            else
                QuitAfter(StartupTextDefine.ID_STARTUP_PREPARE_FAILED, AssetBundlePrepare.Instance.m_error);

            yield break;
        }

        // The lock is needed only if an installation is pending. It is tried once a frame, so the
        // window stays responsive while another process holds it.
        while (AssetVersionMgr.IsInstalling && !InstallLock.TryAcquire())
            yield return null;

        yield return Versions.InstallDownloaded(this);
        InstallLock.Release();
        // A failed installation can be tried again, but version data that can't be read ends the
        // launch.
        if (Versions.haveErr)
        {
            RetryAfter(StartupTextDefine.ID_STARTUP_ASSET_UPDATE_FAILED, Versions.m_error);
        }
        else if (!Versions.ReadBaseInfo())
        {
            QuitAfter(StartupTextDefine.ID_STARTUP_ASSETVER_INIT_FAILED, Versions.m_error);
        }
        else
        {
            DCrashReport.Init(BaseConfigInfo.PlatformName, Versions.assetVersion);
            ShowVersion();
            yield return WaitForSaveFile();
        }
    }

    private IEnumerator Prepare()
    {
        var watch = new BTickWatcher();
        var prepare = AssetBundlePrepare.Instance;
        // Read before the preparation runs, so that a start event is followed by its end or
        // failure event even if the flags change meanwhile.
        var isNeeded = !prepare.IsHaveErr() && prepare.m_isNeedPrepare;
        if (isNeeded)
            ReportTwice("event_start_unpack");

        // Called even when nothing needs unpacking; only the events depend on isNeeded.
        yield return prepare.StartPrepareAb(this);
        ShowProgressBar(false);
        if (!isNeeded)
            yield break;

        if (prepare.IsHaveErr())
            EventLogReport.Instance.ReportEvent("event_fail_unpack", prepare.m_error);
        else
            ReportTwice("event_end_unpack", watch);
    }

    /// <summary>Checks the version. Without an update service in the configuration, the practice server is asked.</summary>
    private void StartCheckVersion()
    {
        if (BaseConfigInfo.VerCheckUrl.Length == 0 && LocalPracticeServer.Address is { } address)
            BaseConfigInfo.VerCheckUrl = address + "/version";

        // In web mode no version is checked; the list of files is fetched instead.
        StartRoutine(GameCoreConfig.RunWebGLMode ? DownloadFileList() : CheckVersion());
    }

    private IEnumerator CheckVersion()
    {
        ReportTwice("event_start_check_ver");
        StartTickTitle(Texts.GetText(StartupTextDefine.ID_STARTUP_CHECK_UPDATE));
        yield return AssetUpdater.Instance.CheckUpdate(false, this);
        StopTickTitle();
        ReportTwice("event_end_check_ver");
        // CheckUpdate leaves its result in m_svrVerInfo. Null counts as a failed check and offers
        // a retry, although the end event has been sent by then.
        if (AssetUpdater.Instance.m_svrVerInfo is { } info)
        {
            yield return HandleVersionInfo(info);
            yield break;
        }

        EventLogReport.Instance.ReportEvent("event_fail_check_ver");
        RetryAfter(StartupTextDefine.ID_STARTUP_CHECK_VERSION_FAILED, Versions.m_error);
    }

    private IEnumerator HandleVersionInfo(AssetVerInfo info)
    {
        // The server's update type decides how the launch goes on: straight into the game, through
        // a file update, or out to a new program.
        switch (info.m_updateType)
        {
            case AssetUpdateType.UPDATE_NONE:
                EventLogReport.Instance.ReportEvent("event_enter_game_dir");
                StartEnterGameScene();
                break;
            case AssetUpdateType.UPDATE_ASSET:
                EventLogReport.Instance.ReportEvent("event_start_check_update_content");
                yield return CompareFiles(info);
                // Also deals with a comparison that failed, so no check is needed between the two
                // calls.
                AskForDownload();
                break;
            // Must stand before the plain case, which would otherwise take these as well. A help
            // address selects the dialog with a help button.
            case AssetUpdateType.UPDATE_PROGRAME when info.m_help.Length > 0:
                ShowConfirmIos(info.m_err, OnUpdateConfirmOK, () => App.OpenUrl(info.m_help));
                break;
            case AssetUpdateType.UPDATE_PROGRAME:
                ShowConfirm(info.m_err, true, OnUpdateConfirmOK, OnUpdateConfirmCancel);
                break;
            case AssetUpdateType.UPDATE_ERROR:
                EventLogReport.Instance.ReportEvent("event_check_update_content_fail");
                ShowText(info.m_err);
                break;
            default:
                // A type without its own case ends the launch with a text that shows its value.
                ShowText(Texts.GetText(StartupTextDefine.ID_STARTUP_CHECK_UPDATE_JSON_DETAIL, info.m_updateType));
                break;
        }
    }

    /// <summary>Compares the files with the server's. Holds the install lock until the end of the update.</summary>
    private IEnumerator CompareFiles(AssetVerInfo info)
    {
        StartTickTitle(Texts.GetText(StartupTextDefine.ID_STARTUP_CHECK_UPDATE_CONTENT));
        while (!InstallLock.TryAcquire())
            yield return null;

        // Another process may have updated them while it held the lock.
        Versions.ReadBaseInfo();
        Versions.LoadLocalAllAssetMd5();
        // Comes after the local version data and checksums have been read again, as the comparison
        // uses them. Errors aren't handled here: they stay in Versions.haveErr, which both callers
        // look at next.
        yield return Versions.DownloadLatestIndex(info.m_assetUrl);
        yield return Versions.BeginUpdateIndex(info.m_assetUrl);
        StopTickTitle();
    }

    /// <summary>Starts the update. Unless the device is on a local network, the player is asked first.</summary>
    private void AskForDownload()
    {
        if (Versions.haveErr)
        {
            EventLogReport.Instance.ReportEvent("event_check_update_content_fail");
            RetryAfter(StartupTextDefine.ID_STARTUP_CHECK_UPDATE_CONTENT_FAILED, Versions.m_error);
        }
        else if (App.Network == NetworkKind.Local)
        {
            OnUpdateConfirmOK();
        }
        else
        {
            EventLogReport.Instance.ReportEvent("event_end_check_update_content");
            var count = Versions.GetUpdateFileCount();
            var size = GetDataSize(Versions.GetToUpdateSize());
            var question = Texts.GetText(StartupTextDefine.ID_STARTUP_ASSET_UPDATE_INFO, count, size);
            ShowConfirm(question, true, OnUpdateConfirmOK, OnUpdateConfirmCancel);
        }
    }

    private void OnUpdateConfirmOK()
    {
        // Set by now, because CheckVersion goes on to the dialogs only with a result.
        var info = AssetUpdater.Instance.m_svrVerInfo!;
        SDKCallback.OnUpgrade();
        // The same handler serves both kinds of update: files are downloaded here, while a new
        // program is fetched from its own address.
        if (info.m_updateType is AssetUpdateType.UPDATE_ASSET or AssetUpdateType.UPDATE_REPAIR_CLIENT)
            StartRoutine(ContinueDownloadAb(info));
        else
            ReleaseUtil.StartManualDownLoadProg(info.m_progUrl);
    }

    private static void OnUpdateConfirmCancel()
    {
        EventLogReport.Instance.ReportEvent("event_cancel_update");
        DPlatform.QuitGame();
    }

    private IEnumerator ContinueDownloadAb(AssetVerInfo svrVerInfo)
    {
        var watch = new BTickWatcher();
        ReportTwice("event_start_update_ab");
        ShowText(Texts.GetText(StartupTextDefine.ID_STARTUP_ASSET_UPDATE));
        yield return Versions.BeginUpdateAsset(svrVerInfo.m_assetUrl, this);
        // Released before the result is checked, so that a failed update frees the lock for other
        // processes too.
        InstallLock.Release();
        if (Versions.haveErr)
        {
            EventLogReport.Instance.ReportEvent("event_fail_update_ab", Versions.m_error);
            RetryAfter(StartupTextDefine.ID_STARTUP_ASSET_UPDATE_FAILED, Versions.m_error);
            yield break;
        }

        EventLogReport.Instance.ReportEvent("event_end_update_ab", watch.ElapseTime(), null, DescribeDownload(svrVerInfo));
        EventLogReport.Instance.ReportEvent("event_end_update_ab_01", watch.ElapseTime(), isFirstReport: false);
        // Three ways out: a restart after a trial update, the game's scene, or quitting when the
        // new version data can't be read.
        if (XGameStartParamData.fromGrayUpdate)
        {
            // The game has already run in this process, so its bundles are open and its tables loaded.
            ShowConfirm(Texts.GetText(StartupTextDefine.ID_STARTUP_UPDATE_NEED_RESTART), false, DZorLib.RestartApp);
        }
        else if (Versions.ReadBaseInfo())
        {
            StartEnterGameScene();
        }
        else
        {
            QuitAfter(StartupTextDefine.ID_STARTUP_ASSETVER_INIT_FAILED, Versions.m_error);
        }

        SDKCallback.OnUpgradeSuc();
    }

    /// <summary>Updates to the trial version that the player has chosen on the login screen.</summary>
    private IEnumerator CrtUpdateFromGrayUpdate(AssetVerInfo verInfo)
    {
        yield return null;
        // A trial version that needs more than new files is fetched as a program, and nothing is
        // compared.
        if (verInfo.m_updateType != AssetUpdateType.UPDATE_ASSET)
        {
            ReleaseUtil.StartManualDownLoadProg(verInfo.m_progUrl);
            yield break;
        }

        // Goes from the comparison straight to the download, without AskForDownload, so the player
        // sees no question about the size or the network.
        yield return CompareFiles(verInfo);
        if (Versions.haveErr)
        {
            EventLogReport.Instance.ReportEvent("event_fail_update_ab", Versions.m_error);
            RetryAfter(StartupTextDefine.ID_STARTUP_ASSET_UPDATE_FAILED, Versions.m_error);
            yield break;
        }

        yield return ContinueDownloadAb(verInfo);
    }
}
