/*
 * Holds the state of one fashion and answers what can be done with it. It starts out unowned with
 * the star-less config; UpdateInfo then copies the server's entry and marks it owned. The checks
 * for activation and stars read these fields and the tables.
 */
using net;
using ResDef;

namespace Q9Game;

/// <summary>A fashion of a player, owned or not.</summary>
public sealed class FashionInfo(uint fashionId)
{
    public readonly uint m_fashionId = fashionId;
    public FashionConfigData? m_fashionCfgData = new(fashionId);
    public bool m_isWearing, m_isActive;
    public uint m_fashionStar;

    /// <summary>Server seconds; 0 for one that stays.</summary>
    public uint m_fashionEndTime;

    public FashionType FashionType => m_fashionCfgData?.FashionType ?? FashionType.FashionTypeNone;

    public FashionActiveType ActiveType => m_fashionCfgData?.FashionActiveType ?? FashionActiveType.ActiveNone;

    /// <summary>Hidden ones show once they are in reach.</summary>
    public bool IsListed => m_fashionCfgData is not { ShowType: not 0 } || m_isActive || HasItems(ActiveType == FashionActiveType.GoodActiveType);

    public void UpdateInfo(CSFashionEntry entry)
    {
        m_isActive = true;
        m_isWearing = entry.IsWear != 0;
        m_fashionStar = entry.StarLevel;
        m_fashionEndTime = entry.EndTime;
        // The config is built anew because it depends on the star, so the star must be set first.
        m_fashionCfgData = new(m_fashionId, m_fashionStar);
    }

    /// <summary>Whether the player has one of the item that brings it.</summary>
    public bool CanActive() => !m_isActive && HasItems(all: false);

    public bool IsCanUpStarType() => m_fashionCfgData is not null && ActiveType is not (FashionActiveType.UnrealActiveType or FashionActiveType.PvpAwardType);

    /// <summary>
    /// At the top when the present star names no item to consume, or when the table has no row for
    /// the next one: at star 3, a missing row for 4 is enough.
    /// </summary>
    public bool IsMaxStar() => m_fashionCfgData?.FashionUpQualityConfig is not { ConsumeItemID: not 0 }
        || ItemConfigMgr.Instance.GetFashionUpQualityConfig(m_fashionId, m_fashionStar + 1) is null;

    public bool CheckUpStarCost(bool showTips)
    {
        if (m_fashionCfgData?.UpQualityCosts is not { } costs) return false;
        // The costs are alternatives, so meeting one will do, and an empty list costs nothing.
        // Missing cost data was already refused above.
        if (costs.Length == 0 || costs.Any(static cost => cost.IsMet)) return true;
        if (showTips) UISys.Mgr.ShowTipMsg(TextDefine.ID_TIPS_FASHION_NO_ITEM_UP_STAR);
        return false;
    }

    public bool IsCanUpStar() => IsCanUpStarType() && m_isActive && !IsMaxStar() && CheckUpStarCost(false);

    /// <param name="all">As many as it takes, not just one.</param>
    private bool HasItems(bool all) =>
        m_fashionCfgData?.ActiveItem is { ItemId: not 0 } item && PlayerFashionData.CheckCanActiveFashion(item.ItemId, all ? item.Need : 1);
}
