using System.Collections;
using PracticeServer.Saving;

namespace Q9Game;

public sealed partial class XGameStartup
{
    /// <summary>The game begins when its own server has the save file, and the player knows what was wrong with that.</summary>
    private IEnumerator EnterWithSave()
    {
        OwnServer.Start();
        if (OwnServer.Opening is not { } opening)
        {
            StartEnterGameScene();
            yield break;
        }

        while (!opening.IsCompleted) yield return null;
        switch (opening.Exception?.InnerException)
        {
            case null:
                TellDamage(opening.Result.Damage);
                break;
            case SaveInUseException:
                TellOfOtherGame();
                break;
            case IOException or UnauthorizedAccessException:
                AskForRoom(OwnServer.Folder);
                break;
            case var other:
                QuitAfter(StartupTextDefine.ID_STARTUP_ENTER_GAME_FAILED, other.Message);
                break;
        }
    }

    private void TellDamage(SaveDamage damage)
    {
        if (damage == SaveDamage.None)
        {
            StartEnterGameScene();
            return;
        }

        var text = damage switch
        {
            SaveDamage.Restored => StartupTextDefine.ID_STARTUP_SAVE_RESTORED,
            SaveDamage.Trimmed => StartupTextDefine.ID_STARTUP_SAVE_TRIMMED,
            _ => StartupTextDefine.ID_STARTUP_SAVE_LOST,
        };
        ShowConfirm(Texts.GetText(text, OwnServer.Folder), damage == SaveDamage.Lost, StartEnterGameScene, DPlatform.QuitGame);
    }

    private void TellOfOtherGame() => ShowConfirm(Texts.GetText(StartupTextDefine.ID_STARTUP_RUNS_ALREADY), false, DPlatform.QuitGame);

    private void AskForRoom(string folder) =>
        ShowConfirm(Texts.GetText(StartupTextDefine.ID_STARTUP_TRY_AGAIN, SaveWatch.Explain(folder)), true, RetryUpdate, DPlatform.QuitGame);
}
