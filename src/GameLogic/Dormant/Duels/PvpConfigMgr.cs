using ResDef;

namespace Q9Game;

/// <summary>The tables of matchmade battles.</summary>
public sealed class PvpConfigMgr : Singleton<PvpConfigMgr>
{
    private readonly ResDictionary<int, PvpParamConfig> m_pvpParams = new(static cfg => cfg.PvpFuncID);
    private readonly ResDictionary<int, PvpDivisionConfig> m_pvpDivisions = new(static cfg => cfg.DivisionID);
    private readonly ResDictionary<int, PvpLevelUpConfig> m_dictPvpLevelUpCfgs = new(static cfg => cfg.Lv);

    public int GetPvpIntParam(PvpFuncID funcId) => (int)(m_pvpParams.Data.GetValueOrDefault((int)funcId)?.FuncVal ?? 0);

    /// <summary>Returns a division. Ids above the highest division return that one.</summary>
    public PvpDivisionConfig? GetPvpDivisionCfgById(int id) =>
        GetMaxDivisionCfg() is { } top && top.DivisionID < id ? top : m_pvpDivisions.Data.GetValueOrDefault(id);

    /// <summary>Returns the divisions, lowest first.</summary>
    public List<PvpDivisionConfig> GetPvpDivisionList() => [.. m_pvpDivisions.RawList.OrderBy(static cfg => cfg.DivisionID)];

    public PvpDivisionConfig? GetMaxDivisionCfg() => GetPvpDivisionList().LastOrDefault();

    public PvpLevelUpConfig? GetPvpLevelUpCfg(int level) => m_dictPvpLevelUpCfgs.Data.GetValueOrDefault(level);

    /// <returns>The row if this is the highest level, otherwise null.</returns>
    public PvpLevelUpConfig? GetPvpMaxLevelUpCfg(int level) =>
        m_dictPvpLevelUpCfgs.RawList.MaxBy(static cfg => cfg.Lv) is { } top && top.Lv == level ? top : null;

    public string GetDivisionName(int id) => GetPvpDivisionCfgById(id)?.Name ?? G.R(TextDefine.ID_LABEL_SETTING_NO_RANK);
}
