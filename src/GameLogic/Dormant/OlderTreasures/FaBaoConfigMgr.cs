using ResDef;

namespace Q9Game;

/// <summary>Those tables of the old treasure system that are still used.</summary>
public sealed class FaBaoConfigMgr : Singleton<FaBaoConfigMgr>
{
    private const uint c_firstType = 1;

    private readonly ResDictionary<uint, FaBaoBaseConfig> m_faBaoBaseCfgDic = new(static cfg => cfg.FaBaoType);
    private readonly ResDictionary<int, FaBaoSpiritConfig> m_faBaoHunLingCfgDic = new(static cfg => cfg.ID);

    public FaBaoBaseConfig? GetFaBaoBaseConfig(uint faBaoType) => m_faBaoBaseCfgDic.Data.GetValueOrDefault(faBaoType);

    /// <summary>Returns the treasure that this item activates, or the first one if there is none.</summary>
    public FaBaoBaseConfig? GetFBBaseCfgByActItemID(uint actItemID) =>
        m_faBaoBaseCfgDic.RawList.Find(cfg => cfg.ActivateItemID == actItemID) ?? GetFaBaoBaseConfig(c_firstType);

    public FaBaoSpiritConfig? GetFaBaoHunLingConfig(int faBaoHunLingID) => m_faBaoHunLingCfgDic.Data.GetValueOrDefault(faBaoHunLingID);
}
