using System.Collections;
using PracticeServer;

namespace Q9Game;

/// <summary>Waits for the game's own server, and tells the player what was wrong with his save.</summary>
public sealed partial class XGameStartup
{
    /// <summary>The player knows what was wrong with this one: a launch that begins again doesn't repeat it.</summary>
    private static SaveFile? s_explainedSave;

    /// <summary>The launch goes on when its own server has the save file, and the player knows what was wrong with that.</summary>
    private IEnumerator AwaitSave()
    {
        OwnServer.Start();
        if (OwnServer.Starting is not { } starting)
        {
            StartCheckVersion();
            yield break;
        }

        while (!starting.IsCompleted) yield return null;
        switch (starting.Exception?.InnerException)
        {
            case null:
                ExplainDamage(starting.Result.Game.Save);
                break;
            case SaveInUseException:
                TellOfOtherGame();
                break;
            case IOException or UnauthorizedAccessException when OwnServer.Opening is { IsFaulted: true }:
                AskForRoom(OwnServer.Folder);
                break;
            case var other:
                AskToRetry(Texts.GetText(StartupTextDefine.ID_STARTUP_ENTER_GAME_FAILED, other.Message));
                break;
        }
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
        ShowConfirm(Texts.GetText(text, OwnServer.Folder), save.Damage == SaveDamage.Lost, GoOn, DPlatform.QuitGame);

        void GoOn()
        {
            s_explainedSave = save;
            StartCheckVersion();
        }
    }

    private void TellOfOtherGame() => ShowConfirm(Texts.GetText(StartupTextDefine.ID_STARTUP_RUNS_ALREADY), false, DPlatform.QuitGame);

    private void AskForRoom(string folder) => AskToRetry(SaveWatch.Explain(folder));

    private void AskToRetry(string reason) =>
        ShowConfirm(Texts.GetText(StartupTextDefine.ID_STARTUP_TRY_AGAIN, reason), true, RetryUpdate, DPlatform.QuitGame);
}
