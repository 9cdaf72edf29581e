using ResDef;

namespace Q9Game;

/// <summary>The languages that the game knows.</summary>
public sealed class LanguageConfigMgr : Singleton<LanguageConfigMgr>
{
    private readonly ResDictionary<uint, LanguageConfig> m_dicLanguageCfg = new(cfg => cfg.LanguageID);

    public string GetLanguageText(uint id) => m_dicLanguageCfg.Data.GetValueOrDefault(id)?.Text ?? "";

    public string GetLanguageSignName(uint id) => m_dicLanguageCfg.Data.GetValueOrDefault(id)?.SignName ?? "";

    /// <summary>-1 for an unknown sign.</summary>
    public int GetLanguageIdBySign(string sign) => (int)(m_dicLanguageCfg.RawList.Find(cfg => cfg.SignName == sign)?.LanguageID ?? uint.MaxValue);

    /// <summary>What is offered before the server has sent its own list.</summary>
    public List<uint> GetSupportLanguageList() => [.. m_dicLanguageCfg.RawList.Where(cfg => cfg.IsSupport == 1).Select(cfg => cfg.LanguageID)];
}
