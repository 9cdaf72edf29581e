using Engine;

namespace Q9Game;

/// <summary>Warns the player when the practice server can't write the save file, and reports when it can again.</summary>
public sealed class SaveWatch : Component
{
    private bool m_isBehind;

    private static StartupTextConfigMgr Texts => StartupTextConfigMgr.Instance;

    /// <summary>Returns a text for the player that says why the folder can't be written.</summary>
    public static string ExplainWriteError(string folder)
    {
        var reason = SafeFile.IsDiskFull(folder) ? StartupTextDefine.ID_STARTUP_DISK_FULL : StartupTextDefine.ID_STARTUP_FOLDER_LOCKED;
        return Texts.GetText(reason, StartupTextConfigMgr.DescribeFolder(folder));
    }

    protected override void Update()
    {
        if (LocalPracticeServer.SaveFileTask is not { IsCompletedSuccessfully: true, Result: var save } || save.HasUnsavedChanges == m_isBehind)
            return;

        m_isBehind = !m_isBehind;
        if (m_isBehind)
            ShowWarning(save.Folder);
        else
            UISys.Mgr.ShowTipMsg(Texts.GetText(StartupTextDefine.ID_STARTUP_SAVED_AGAIN));
    }

    private static void ShowWarning(string folder)
    {
        // The notice covers the field.
        BattleSys.Instance.TryShowPauseUI();
        var text = Texts.GetText(StartupTextDefine.ID_STARTUP_UNSAVED, ExplainWriteError(folder));
        GameEvent.Get<IConfirmUI>().ShowTipTitleConfirmUI(ButtonTipTitleConfirmUIParam.Notice(text));
    }
}
