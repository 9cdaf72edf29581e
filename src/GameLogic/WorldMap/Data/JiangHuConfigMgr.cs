/*
 * Gives access to the world map's tables by ID. What a missing row yields depends on the lookup:
 * null for a single row, an empty list for grouped rows and 0 for a parameter.
 */
using ResDef;

namespace Q9Game;

/// <summary>Tables of the world map: floor, scenery, buildings and NPCs.</summary>
public sealed class JiangHuConfigMgr : Singleton<JiangHuConfigMgr>
{
    private readonly ResDictionary<uint, JiangHuMapConfig> m_dictJiangHuMapCfg = new(static cfg => cfg.MapID);
    /// <summary>
    /// Several rows can share a ResourceID: three rows with ID 5 come back as one list of three.
    /// </summary>
    private readonly ResDictionaryList<uint, JiangHuResourceConfig> m_dictJiangHuResourceCfg = new(static cfg => cfg.ResourceID);
    private readonly ResList<JiangHuBuildingConfig> m_jiangHuBuildingCfgList = new();
    private readonly ResDictionary<uint, JiangHuParamConfig> m_jiangHuParamCfg = new(static cfg => cfg.FuncID);
    private readonly ResDictionaryList<uint, JiangHuLayerMoveConfig> m_dictJiangHuLayerMoveCfg = new(static cfg => cfg.ResourceID);
    private readonly ResDictionary<uint, JiangHuNpcConfig> m_dictJiangHuNpcCfg = new(static cfg => cfg.NPCID);

    public JiangHuMapConfig? GetJiangHuMapCfgById(uint id) => m_dictJiangHuMapCfg.Data.GetValueOrDefault(id);

    public List<JiangHuResourceConfig> GetJiangHuResourceCfgById(uint resourceId) => m_dictJiangHuResourceCfg.Data.GetValueOrDefault(resourceId) ?? [];

    public List<JiangHuLayerMoveConfig> GetJiangHuLayerMoveCfgById(uint resourceId) => m_dictJiangHuLayerMoveCfg.Data.GetValueOrDefault(resourceId) ?? [];

    public JiangHuNpcConfig? GetJiangHuNpcCfgByID(uint npcId) => m_dictJiangHuNpcCfg.Data.GetValueOrDefault(npcId);

    /// <summary>
    /// Hands out the list in Data and not a copy, so a caller that sorts or removes rows would
    /// change what the two lookups below search.
    /// </summary>
    public List<JiangHuBuildingConfig> GetJiangHuBuildingConfigs() => m_jiangHuBuildingCfgList.Data;

    public JiangHuBuildingConfig? GetJiangHuBuildingCfgBySystemID(FuncType systemId) => GetJiangHuBuildingConfigs().Find(cfg => cfg.SystemId == (uint)systemId);

    public JiangHuBuildingConfig? GetJiangHuBuildingCfgByBuildingID(uint buildingId) => GetJiangHuBuildingConfigs().Find(cfg => cfg.BuildingID == buildingId);

    /// <summary>
    /// Callers can't tell a missing row from a stored 0. JiangHuRankItem, for example, would place
    /// its statue at 0, 0 if both its rows were absent.
    /// </summary>
    public float GetFloatParam(JiangHuFuncID funcId) => m_jiangHuParamCfg.Data.GetValueOrDefault((uint)funcId)?.FuncParam ?? 0;
}
