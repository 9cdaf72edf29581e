using System.Numerics;
using net;
using ResDef;

namespace Q9Game;

/// <summary>A piece of scenery or a building: one of the two rows is set.</summary>
public sealed record JiangHuInfo(JiangHuResourceConfig? m_resCfg, JiangHuBuildingConfig? m_buildingCfg);

/// <summary>The loaded map, and the local player's data on it.</summary>
public sealed class JiangHuDataMgr
{
    private JiangHuMapConfig m_jiangHuMapCfg = new();
    private CSNotifyMapBianShenData m_bianShen = new();

    public JiangHuPlayerData SelfPlayerData { get; private set; } = new(new());

    public Vector2 FloorSize => new(m_jiangHuMapCfg.FloorWidth, m_jiangHuMapCfg.FloorHeight);

    private static JiangHuConfigMgr Configs => JiangHuConfigMgr.Instance;

    public JiangHuMapConfig GetMapConfig() => m_jiangHuMapCfg;

    /// <summary>Id of the loaded map; 0 for none.</summary>
    public uint GetMapGID() => m_jiangHuMapCfg.MapID;

    /// <summary>Scenery and buildings of a layer, from the back to the front.</summary>
    public IEnumerable<JiangHuInfo> GetLayerInfos(uint layer)
    {
        var scenery = Configs.GetJiangHuResourceCfgById(m_jiangHuMapCfg.ResourceID)
            .Where(cfg => cfg.Layer == layer)
            .Select(static cfg => new JiangHuInfo(cfg, null));
        var buildings = Configs.GetJiangHuBuildingConfigs()
            .Where(cfg => cfg.BuildingLayer == layer && cfg.HideBuilding != 1)
            .Select(static cfg => new JiangHuInfo(null, cfg));
        return scenery.Concat(buildings).OrderBy(static info => info.m_resCfg?.LayerSort ?? info.m_buildingCfg!.LayerSort);
    }

    /// <summary>Parallax factor of a layer relative to the floor; null if the table has none.</summary>
    public float? GetLayerSpeed(uint layer) => Configs.GetJiangHuLayerMoveCfgById(m_jiangHuMapCfg.ResourceID).Find(cfg => cfg.Layer == layer)?.Speed;

    public bool GetBuildingIsHide(FuncType systemId) => Configs.GetJiangHuBuildingCfgBySystemID(systemId) is null or { HideBuilding: 1 };

    public void OnLoadOffLineMap(PlayerData player)
    {
        m_jiangHuMapCfg = Configs.GetJiangHuMapCfgById((uint)Configs.GetFloatParam(JiangHuFuncID.JIANGHUMAPDEFAULTID)) ?? new();
        var record = new CSMapActorData();
        record.MoveData.MoveParam.NoneParam = new();
        record.RoleData.RoleID = player.roleid;
        record.RoleData.RoleName = player.roleName;
        record.RoleData.WorldID = (ushort)player.WorldID;
        record.RoleData.BodyType = (int)player.BodyType;
        record.RoleData.TitleID = player.TitleID;
        record.MoveData.CurrPos = JiangHuMapUtils.ToWire(new(m_jiangHuMapCfg.PosX, m_jiangHuMapCfg.PosY));
        SelfPlayerData = new(record);
    }

    public void OnLoadOwnerPlayerData(CSMapActorData record) => SelfPlayerData = new(record);

    public void RefreshBianShenData(CSNotifyMapBianShenData push) => m_bianShen = push;

    public CSJiangHuBianShenEntry? GetBianShenDataByType(uint type) =>
        m_bianShen.JiangHuBianShenList.FirstOrDefault(entry => entry.BianShenType == type);

    public void ClearData()
    {
        SelfPlayerData = new(new());
        m_bianShen = new();
    }
}
