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

    /// <summary>The login screen offers what the tables do.</summary>
    public override void OnRoleLogout() => m_supportLanguageList.Clear();
}
