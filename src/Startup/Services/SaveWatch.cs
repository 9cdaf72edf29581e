using Engine;

namespace Q9Game;

/// <summary>Tells the player when the game's own server can't save any more, and when it can again.</summary>
public sealed class SaveWatch : Component
{
    private bool m_isBehind;

    private static StartupTextConfigMgr Texts => StartupTextConfigMgr.Instance;

    /// <summary>Why nothing can be written there, in the player's words.</summary>
    public static string Explain(string folder) =>
        Texts.GetText(SafeFile.IsDiskFull(folder) ? StartupTextDefine.ID_STARTUP_DISK_FULL : StartupTextDefine.ID_STARTUP_FOLDER_LOCKED, folder);

    protected override void Update()
    {
        if (OwnServer.Opening is not { IsCompletedSuccessfully: true, Result: var save } || save.HasUnsavedChanges == m_isBehind) return;
        m_isBehind = !m_isBehind;
        if (m_isBehind) Warn(save.Folder);
        else UISys.Mgr.ShowTipMsg(Texts.GetText(StartupTextDefine.ID_STARTUP_SAVED_AGAIN));
    }

    private static void Warn(string folder)
    {
        var text = Texts.GetText(StartupTextDefine.ID_STARTUP_UNSAVED, Explain(folder));
        GameEvent.Get<IConfirmUI>().ShowTipTitleConfirmUI(ButtonTipTitleConfirmUIParam.Notice(text));
    }
}
