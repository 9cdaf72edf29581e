using ResDef;

namespace Q9Game;

/// <summary>What is still read of the tables of the older treasures.</summary>
public sealed class FaBaoConfigMgr : Singleton<FaBaoConfigMgr>
{
    private const uint c_firstType = 1;

    private readonly ResDictionary<uint, FaBaoBaseConfig> m_faBaoBaseCfgDic = new(static cfg => cfg.FaBaoType);
    private readonly ResDictionary<int, FaBaoSpiritConfig> m_faBaoHunLingCfgDic = new(static cfg => cfg.ID);

    public FaBaoBaseConfig? GetFaBaoBaseConfig(uint faBaoType) => m_faBaoBaseCfgDic.Data.GetValueOrDefault(faBaoType);

    /// <summary>The first treasure stands in where the item activates none.</summary>
    public FaBaoBaseConfig? GetFBBaseCfgByActItemID(uint actItemID) =>
        m_faBaoBaseCfgDic.RawList.Find(cfg => cfg.ActivateItemID == actItemID) ?? GetFaBaoBaseConfig(c_firstType);

    public FaBaoSpiritConfig? GetFaBaoHunLingConfig(int faBaoHunLingID) => m_faBaoHunLingCfgDic.Data.GetValueOrDefault(faBaoHunLingID);
}
