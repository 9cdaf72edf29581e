/*
 * Makes the launch wait until the practice server has the save file open, so that problems with it
 * are explained before the game starts. WaitForSaveFile takes one of three paths: an external
 * server is asked for its services, a launch without a server task goes straight on, and a local
 * server is polled until its task ends. Success and harmless cases lead to StartCheckVersion;
 * failures end in a dialog that retries through RetryUpdate or quits.
 */
using System.Collections;
using Engine;
using PracticeServer;

namespace Q9Game;

/// <summary>Waits for the practice server and explains problems with the save file.</summary>
public sealed partial class XGameStartup
{
    /// <summary>The damaged save file that was already explained to the player. A repeated launch doesn't explain it again.</summary>
    private static SaveFile? s_explainedSave;

    /// <summary>Waits until the practice server has opened the save file, explains its errors, then continues the launch.</summary>
    private IEnumerator WaitForSaveFile()
    {
        LocalPracticeServer.Start();
        if (LocalPracticeServer.ExternalAddress is { } server)
        {
            yield return FetchServices(server);
            yield break;
        }

        if (LocalPracticeServer.ServerTask is not { } starting)
        {
            StartCheckVersion();
            yield break;
        }

        // Polls once per frame instead of blocking, so the window keeps drawing while the server
        // starts.
        while (!starting.IsCompleted)
            yield return null;

        // A faulted task wraps its error in an AggregateException, so the inner exception is the
        // one to tell apart.
        switch (starting.Exception?.InnerException)
        {
            case null:
                ExplainDamage(starting.Result.Game.Save);
                break;
            case SaveInUseException:
                ShowAlreadyRunning();
                break;
            // A file error counts as a save folder problem only if opening the save file itself
            // failed; otherwise it gets the general message below.
            case IOException or UnauthorizedAccessException when LocalPracticeServer.SaveFileTask is { IsFaulted: true }:
                ShowWriteError(LocalPracticeServer.Folder);
                break;
            case var other:
                AskToRetry(Texts.GetText(StartupTextDefine.ID_STARTUP_ENTER_GAME_FAILED, other.Message));
                break;
        }
    }

    /// <summary>Asks a practice server in another process where its services are, then continues the launch.</summary>
    private IEnumerator FetchServices(string server)
    {
        using var request = WebRequest.Get($"{server}/platform?name={Uri.EscapeDataString(BaseConfigInfo.PlatformName)}");
        yield return request;
        if (request.Error is { Length: > 0 } error)
        {
            AskToRetry(Texts.GetText(StartupTextDefine.ID_STARTUP_ENTER_GAME_FAILED, error));
            yield break;
        }

        var services = request.Text;
        // The text is read into a local first because the request is disposed when this routine
        // ends, while the delegate lives on.
        PlatformConfigMgr.LocalServerConfig = _ => services;
        StartCheckVersion();
    }

    private void ExplainDamage(SaveFile save)
    {
        if (save.Damage == SaveDamage.None || save == s_explainedSave)
        {
            StartCheckVersion();
            return;
        }

        var text = save.Damage switch
        {
            SaveDamage.Restored => StartupTextDefine.ID_STARTUP_SAVE_RESTORED,
            SaveDamage.Trimmed => StartupTextDefine.ID_STARTUP_SAVE_TRIMMED,
            _ => StartupTextDefine.ID_STARTUP_SAVE_LOST,
        };
        var folder = StartupTextConfigMgr.DescribeFolder(LocalPracticeServer.Folder);
        // Only a lost save offers Cancel, which quits; for the other kinds the player can just
        // confirm.
        ShowConfirm(Texts.GetText(text, folder), save.Damage == SaveDamage.Lost, GoOn, DPlatform.QuitGame);

        void GoOn()
        {
            // Set on confirmation, not on display, so an unconfirmed explanation appears again at
            // the next attempt.
            s_explainedSave = save;
            StartCheckVersion();
        }
    }

    private void ShowAlreadyRunning() => ShowConfirm(Texts.GetText(StartupTextDefine.ID_STARTUP_RUNS_ALREADY), false, DPlatform.QuitGame);

    private void ShowWriteError(string folder) => AskToRetry(SaveWatch.ExplainWriteError(folder));

    private void AskToRetry(string reason) =>
        ShowConfirm(Texts.GetText(StartupTextDefine.ID_STARTUP_TRY_AGAIN, reason), true, RetryUpdate, DPlatform.QuitGame);
}
