using ResDef;

namespace Q9Game;

/// <summary>The bonds between fashions that concern the player.</summary>
public sealed partial class ItemConfigMgr
{
    /// <summary>Whether a bond is listed. A hidden one is listed once the player owns one of its fashions.</summary>
    public static bool CheckFashionYuanFenDisplay(FashionYuanfenConfig cfg)
    {
        if (cfg.IsHide == 0)
            return true;

        var fashions = DataCenterSys.Instance.m_curPlayerData?.FashionData;
        return fashions is not null && cfg.UpNeedDemand.Any(demand => fashions.CheckFashionActive(demand.FashionID));
    }

    /// <summary>The bonds that include a fashion, without hidden ones.</summary>
    public List<uint> GetContainFashionYuanFenList(uint fashionID)
    {
        var bonds = m_dictFashionYuanFenCfg.RawList.Where(cfg => cfg.UpNeedDemand.Any(demand => demand.FashionID == fashionID));
        return [.. bonds.Where(CheckFashionYuanFenDisplay).Select(static cfg => cfg.YuanfenID).Distinct()];
    }

    /// <summary>The bonds with a fashion that the player has or could get. Null if nobody is logged in.</summary>
    public List<uint>? GetYuanFenIDList()
    {
        if (DataCenterSys.Instance.m_curPlayerData is not { } player)
            return null;

        return [.. m_dictFashionYuanFenCfg.Data.Keys.Where(IsBondInReach)];

        bool IsBondInReach(uint id) =>
            GetNextYuanfen(player.FashionData, id)?.UpNeedDemand.Any(demand => IsInReach(player, demand.FashionID)) ?? false;
    }

    /// <summary>The bond at the next level, or at the player's level if that is the last.</summary>
    private FashionYuanfenConfig? GetNextYuanfen(PlayerFashionData fashions, uint id)
    {
        var level = fashions.GetFashionYuanFenLv((int)id);
        return (level < byte.MaxValue ? GetFashionYuanfenConfig(id, (byte)(level + 1)) : null) ?? GetFashionYuanfenConfig(id, level);
    }

    private static bool IsInReach(PlayerData player, uint fashionID)
    {
        if (fashionID == 0 || player.FashionData.GetFashionInfoByFashionId(fashionID) is not { m_fashionCfgData: { } fashion } info)
            return false;

        return fashion.ShowType == 0
            || fashion.ActiveData is not { } active
            || player.GetItemNum((uint)active.ConditionParam1) > 0
            || info.m_isActive || info.m_isWearing || info.CanActive();
    }
}
