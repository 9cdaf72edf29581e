/*
 * Looks up the parameters and divisions of matched battles by id and gives a fallback where a row
 * is missing.
 */
using ResDef;

namespace Q9Game;

/// <summary>The tables of matched battles.</summary>
public sealed class PvpConfigMgr : Singleton<PvpConfigMgr>
{
    private readonly ResDictionary<int, PvpParamConfig> m_pvpParams = new(static cfg => cfg.PvpFuncID);
    private readonly ResDictionary<int, PvpDivisionConfig> m_pvpDivisions = new(static cfg => cfg.DivisionID);

    public int GetPvpIntParam(PvpFuncID funcId) => (int)(m_pvpParams.Data.GetValueOrDefault((int)funcId)?.FuncVal ?? 0);

    /// <summary>What lies above the highest division counts as that.</summary>
    public PvpDivisionConfig? GetPvpDivisionCfgById(int id) =>
        m_pvpDivisions.RawList.MaxBy(static cfg => cfg.DivisionID) is { } top && top.DivisionID < id ? top : m_pvpDivisions.Data.GetValueOrDefault(id);

    /// <summary>
    /// If the highest division is 30, id 35 gets the name of 30. An id below 30 without a row gets
    /// the text for no rank.
    /// </summary>
    public string GetDivisionName(int id) => GetPvpDivisionCfgById(id)?.Name ?? G.R(TextDefine.ID_LABEL_SETTING_NO_RANK);
}
