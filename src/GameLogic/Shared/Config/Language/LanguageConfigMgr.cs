using ResDef;

namespace Q9Game;

/// <summary>Table of the game's languages.</summary>
public sealed class LanguageConfigMgr : Singleton<LanguageConfigMgr>
{
    private readonly ResDictionary<uint, LanguageConfig> m_dicLanguageCfg = new(cfg => cfg.LanguageID);

    public string GetLanguageText(uint id) => m_dicLanguageCfg.Data.GetValueOrDefault(id)?.Text ?? "";

    public string GetLanguageSignName(uint id) => m_dicLanguageCfg.Data.GetValueOrDefault(id)?.SignName ?? "";

    /// <summary>Finds a language by its sign; -1 if there is none.</summary>
    public int GetLanguageIdBySign(string sign) => (int)(m_dicLanguageCfg.RawList.Find(cfg => cfg.SignName == sign)?.LanguageID ?? uint.MaxValue);

    /// <summary>The languages that are offered until the server has sent its own list.</summary>
    public List<uint> GetSupportLanguageList() => [.. m_dicLanguageCfg.RawList.Where(cfg => cfg.IsSupport == 1).Select(cfg => cfg.LanguageID)];
}
