using Engine;
using net;

namespace Q9Game;

/// <summary>The languages that the server offers.</summary>
public sealed class LanguageDataMgr : BaseLogicSys<LanguageDataMgr>
{
    private readonly List<uint> m_supportLanguageList = [];

    public void UpdateSupportLanguageList(CSLanguageConfigNotify res)
    {
        m_supportLanguageList.Clear();
        m_supportLanguageList.AddRange(res.LanguageCfgList.Select(entry => entry.LanguageID));
    }

    public List<uint> GetSupportLanguageList() => m_supportLanguageList;

    /// <summary>Saves the language for the next start. On Android the game restarts at once.</summary>
    public void UpdateLanguage(int languageId)
    {
        try
        {
            LocalizationManager.Instance.ChangeLanguageType((LocalizationManager.ResLanguageType)languageId);
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            var reason = SafeFile.IsDiskFull(App.SaveFolder) ? StartupTextDefine.ID_STARTUP_DISK_FULL : StartupTextDefine.ID_STARTUP_FOLDER_LOCKED;
            var text = StartupTextConfigMgr.Instance.GetText(reason, StartupTextConfigMgr.DescribeFolder(App.SaveFolder));
            GameEvent.Get<IConfirmUI>().ShowTipTitleConfirmUI(ButtonTipTitleConfirmUIParam.Notice(text));
            return;
        }

        if (DPlatform.IsAndroidPlatform())
            DZorLib.RestartApp();
        else
            UISys.Mgr.ShowTipMsg(TextDefine.ID_TIPS_LANGUAGE_THERE_NEXT_START);
    }

    /// <summary>Clears the server's list, so that the login screen offers the languages in the table.</summary>
    public override void OnRoleLogout() => m_supportLanguageList.Clear();
}
