/*
 * Finds rows of the thief tables by a linear search. An unknown place or thief gives null, which
 * callers must handle.
 */
using ResDef;

namespace Q9Game;

/// <summary>Tables of the thieves and their places on the world map.</summary>
public sealed class JiangHuThiefConfigMgr : Singleton<JiangHuThiefConfigMgr>
{
    private readonly ResList<JiangHuThiefPosConfig> m_jiangHuThiefPosCfgList = new();
    private readonly ResList<JiangHuThiefBaseConfig> m_jiangHuThiefBaseCfgList = new();
    private readonly ResList<JiangHuThiefParamConfig> m_jiangHuThiefParamCfg = new();

    public JiangHuThiefPosConfig? GetJiangHuThiefPosCfgByID(uint posID) => m_jiangHuThiefPosCfgList.Data.Find(cfg => cfg.PosID == posID);

    public JiangHuThiefBaseConfig? GetJiangHuThiefBaseCfgByID(uint thiefID) => m_jiangHuThiefBaseCfgList.Data.Find(cfg => cfg.ThiefID == thiefID);

    /// <summary>
    /// The last row wins if an ID occurs twice, while the lookups above take the first. A missing
    /// row gives 0, the same as a stored 0.
    /// </summary>
    public float GetFloatParam(JiangHuThiefParam id) => m_jiangHuThiefParamCfg.Data.FindLast(cfg => cfg.FuncID == (uint)id)?.FuncParam ?? 0;
}
