using net;

namespace Q9Game;

/// <summary>The languages that the server offers.</summary>
public sealed class LanguageDataMgr : BaseLogicSys<LanguageDataMgr>
{
    private readonly List<uint> m_supportLanguageList = [];

    public void UpdateSupportLanguageList(CSLanguageConfigNotify res)
    {
        m_supportLanguageList.Clear();
        m_supportLanguageList.AddRange(res.LanguageCfgList.Take(res.LanguageCfgLen).Select(entry => entry.LanguageID));
    }

    public List<uint> GetSupportLanguageList() => m_supportLanguageList;

    /// <summary>Keeps the choice for the next start, which comes at once where the game can start itself anew.</summary>
    public void UpdateLanguage(int languageId)
    {
        LocalizationManager.Instance.ChangeLanguageType((LocalizationManager.ResLanguageType)languageId);
        if (DPlatform.IsAndroidPlatform()) DZorLib.RestartApp();
        else UISys.Mgr.ShowTipMsg(TextDefine.LabelId21180449);
    }

    /// <summary>The login screen offers what the tables do.</summary>
    public override void OnRoleLogout() => m_supportLanguageList.Clear();
}
